/*
 * Draws a card for each row and one modal shared by them all. The pressed row is kept in state; it
 * fills the modal through `details` and also decides whether the modal is visible, so closing only
 * has to clear it.
 */
import { useState } from 'react';

import { ListCard, type ListCardProps } from '@/common/components/cards/ListCard';
import { type DetailRow, ModalChiTietNhanSu } from '@/common/components/rows/ModalChiTietNhanSu';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { translate } from '@/core/i18n/translate';

type Props<Row> = {
  rows: readonly Row[];
  card: (row: Row, index: number) => ListCardProps;
  details: (row: Row) => DetailRow[];
};

/** A short list within a page. A press on a card shows all of its record. */
export function CardsWithDetails<Row>({ rows, card, details }: Props<Row>) {
  const [shown, setShown] = useState<Row>();
  // This return must stay below `useState`, as hooks have to run on each render.
  if (!rows.length) return <ItemTrong />;
  return (
    <>
      {rows.map((row, i) => (
        <ListCard key={i} {...card(row, i)} onPress={() => setShown(row)} />
      ))}
      <ModalChiTietNhanSu
        data={shown ? details(shown) : []}
        missing={translate('tavlo:Chua_cap_nhat')}
        isVisible={!!shown}
        closeButton={() => setShown(undefined)}
      />
    </>
  );
}
