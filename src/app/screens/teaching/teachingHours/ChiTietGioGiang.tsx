/*
 * Shows one conversion period that the calling screen hands over whole in the route parameters, so
 * the screen doesn't request it again. The lecturer's own details come from the account in the
 * store, the figures from the period. Pressing a row of the course table puts that course into
 * state, which opens the sheet with its working; closing the sheet clears the state.
 */
import { useState } from 'react';

import { Card } from '@/common/components/cards/Card';
import { LabelRows } from '@/common/components/rows/LabelRows';
import { TextLabelTCNS } from '@/common/components/rows/TextLabelTCNS';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { type Column, Table } from '@/common/components/table/Table';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';
import { roundNumberWith2DigitsAfterComma } from '@/core/utils/numbers';
import type { ConvertedCourse, HourConversionPeriod } from '@/network/records/teachingHours';

import { ContentActionSheet } from './ContentActionSheet';
import { ListHeaderTable } from './ListHeaderTable';

/**
 * Merges this screen's parameters into the shared ScreenParams, which lets ScreenProps type
 * params.data for this route name.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    CHITIETGIOGIANG: { data: HourConversionPeriod };
  }
}

/** How a lecturer's teaching counts in a period. */
export default function ChiTietGioGiang({ route: { params } }: ScreenProps<'CHITIETGIOGIANG'>) {
  // danhSachHocPhan may be absent: the count above the table is then left out and the table gets
  // an empty list. A list that is there but empty still shows a count of 0.
  const { tenDotQuyDoi, dinhMuc, tongGioChuan, danhSachHocPhan } = params.data;
  const { account } = useAccount();
  // The opened course doubles as the open flag; undefined means the sheet is closed.
  const [opened, setOpened] = useState<ConvertedCourse>();
  return (
    <ScreenFrame title={translate('tavlo:Quy_doi_gio_giang')}>
      <PageScroll>
        <TextLabelTCNS label={tenDotQuyDoi} />
        <Card>
          <LabelRows
            missing="--"
            rows={[
              { label: 'Mã cán bộ', value: account?.maCanBo },
              { label: 'Chức danh', value: account?.donViViTri?.tenChucVu },
              { label: 'Đơn vị', value: account?.donViChinh?.ten },
              { label: 'Học vị', value: account?.hocVi },
              { label: 'Định mức', value: dinhMuc },
              { label: 'Tổng giờ chuẩn', value: roundNumberWith2DigitsAfterComma(tongGioChuan) },
              {
                label: 'Cách tính giờ',
                value: 'Số tiết giảng dạy * Hệ số ĐBCLGD * Tổng các hệ số có liên quan',
                textValue: { fontStyle: 'italic' },
                multiLine: true,
              },
            ]}
          />
        </Card>
        {danhSachHocPhan && <ListHeaderTable quantity={danhSachHocPhan.length} />}
        <Table isNumbered={false} columns={columns} rows={danhSachHocPhan ?? []} onPress={setOpened} />
      </PageScroll>
      <ContentActionSheet course={opened} onClose={() => setOpened(undefined)} />
    </ScreenFrame>
  );
}

/**
 * Built once outside the component, since no column depends on its state.
 */
const columns: Column<ConvertedCourse>[] = [
  { title: 'Mã HP', width: 89, cell: ({ ma }) => ma },
  { title: 'Tên HP', width: 177, cell: ({ ten }) => ten },
  { title: 'Tổng giờ', width: 77, cell: ({ tongGio }) => roundNumberWith2DigitsAfterComma(tongGio) },
];
