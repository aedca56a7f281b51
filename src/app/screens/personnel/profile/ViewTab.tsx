import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { BoxHSNS } from '@/common/components/rows/BoxHSNS';
import { ItemLabel } from '@/common/components/rows/ItemLabel';
import type { DetailRow } from '@/common/components/rows/ModalChiTietNhanSu';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { WIDTH } from '@/core/utils/sizing';
import type { PersonnelRecord } from '@/core/store/types';

import { RecordTable } from '../records/RecordTable';
import { sectionsOf } from './details';
import type { ProfileTab } from './profileTab';

type Props = {
  tab: ProfileTab;
  record?: PersonnelRecord;
  onShowDetail: (rows: DetailRow[]) => void;
  /** Above the record's values. */
  children?: ReactNode;
};

export const ViewTab = ({ tab, record = {}, onShowDetail, children }: Props) => (
  <PageScroll contentContainerStyle={styles.page}>
    {children}
    {sectionsOf(tab, record).map(({ title, rows }) => (
      <BoxHSNS key={title ?? ''} title={title} visibleAdd={false}>
        <Card style={styles.card}>
          {rows.map(({ label, value, isLong }, i) => (
            <ItemLabel
              key={label}
              label={label}
              numberOfLines={0}
              value={value || '--'}
              multiLine={isLong}
              isLast={i === rows.length - 1}
            />
          ))}
        </Card>
      </BoxHSNS>
    ))}
    {tab.tables?.map((kind) => (
      <RecordTable key={kind} kind={kind} recordId={record._id} onShowDetail={onShowDetail} />
    ))}
  </PageScroll>
);

const styles = StyleSheet.create({ page: { gap: 0 }, card: { paddingVertical: WIDTH(4) } });
