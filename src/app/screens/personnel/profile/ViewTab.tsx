/*
 * Draws one tab of the profile as a scrolling page: first the children, then a card for each
 * section that `sectionsOf` makes of the record, then the tab's tables. The tables get only the
 * record's `_id` and pass the rows of a chosen entry up through `onShowDetail`.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { BoxHSNS } from '@/common/components/rows/BoxHSNS';
import { LabelRows } from '@/common/components/rows/LabelRows';
import type { DetailRow } from '@/common/components/rows/ModalChiTietNhanSu';
import { PageScroll } from '@/common/components/screen/PageScroll';
import type { PersonnelRecord } from '@/core/store/types';
import { WIDTH } from '@/core/utils/sizing';

import { RecordTable } from '../records/RecordTable';
import { sectionsOf } from './details';
import type { ProfileTab } from './profileTab';

type Props = {
  tab: ProfileTab;
  /**
   * May be undefined; an empty record then takes its place, so the labels still appear, with "--"
   * for their values.
   */
  record?: PersonnelRecord;
  /**
   * Must stay the same function between renders, as a state setter does, since `memo` compares
   * props by identity.
   */
  onShowDetail: (rows: DetailRow[]) => void;
  /** Stands above the record's values. */
  children?: ReactNode;
};

/** Isn't drawn again when a modal opens over it. */
export const ViewTab = memo(({ tab, record = {}, onShowDetail, children }: Props) => (
  <PageScroll contentContainerStyle={styles.page}>
    {children}
    {sectionsOf(tab, record).map(({ title, rows }) => (
      <BoxHSNS key={title ?? ''} title={title}>
        <Card style={styles.card}>
          <LabelRows missing="--" rows={rows} />
        </Card>
      </BoxHSNS>
    ))}
    {tab.tables?.map((kind) => (
      <RecordTable key={kind} kind={kind} recordId={record._id} onShowDetail={onShowDetail} />
    ))}
  </PageScroll>
));

const styles = StyleSheet.create({ page: { gap: 0 }, card: { paddingVertical: WIDTH(4) } });
