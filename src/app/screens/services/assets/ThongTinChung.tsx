/*
 * Shows the general facts of one asset: a card with the main ones, then folded sections for
 * attributes, money and dates, wear and depreciation. Nearly everything is read straight from the
 * record passed in. Only the condition of use needs a call, because the record holds just its code
 * and the name stands in a separate list. The helpers turn values that say nothing into
 * `undefined`, which lets the rows put one common text in their place.
 */
import { View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { useLoad } from '@/common/components/load/useLoad';
import { FoldedSection } from '@/common/components/rows/FoldedSection';
import { type LabelRow, LabelRows } from '@/common/components/rows/LabelRows';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import { knownVND } from '@/core/utils/numbers';
import { tick } from '@/core/utils/text';
import { rowsOf } from '@/network/calls/answers';
import { getListTinhTrangSuDung } from '@/network/calls/assets';
import type { AssetAttribute, AssetRecord } from '@/network/records/assets';

/**
 * 45 becomes "45%", while 0 and a missing part both become `undefined`, so "0%" is never shown.
 */
const percent = (part?: number) => (part ? `${part}%` : undefined);

/**
 * The order of the checks matters: a list is joined first, ['A', 'B'] giving "A, B", then `true`
 * becomes "Có". Other values pass as they are, except that `false`, 0 and an empty text end as
 * `undefined` and so look like an attribute without a value.
 */
const attributeText = (value: AssetAttribute) =>
  Array.isArray(value) ? value.join(', ') : value === true ? 'Có' : value || undefined;

/** What is known of an asset. Amounts, parts and a year of 0 count as not known. */
export function ThongTinChung({ item }: { item: AssetRecord }) {
  // The list of conditions doesn't depend on the asset, hence the empty dependencies: another
  // `item` only needs another search in the same list.
  const conditions = useLoad(() => rowsOf(getListTinhTrangSuDung()), []);
  // Stays `undefined` while the list is loading, after a failure, and for a code that isn't in the
  // list. The row below tells the first two apart by `isLoading` and `hasFailed`; the last one is
  // shown as a missing value.
  const condition = conditions.data?.find(({ ma }) => ma === item.maTinhTrangSuDung);
  return (
    <PageScroll contentContainerStyle={{ paddingTop: 0 }}>
      <Card>
        <Rows
          rows={[
            { label: 'Tên tài sản', value: item.ten },
            { label: 'Số hiệu TSCĐ', value: item.soHieuTSCD },
            { label: 'Loại tài sản', value: item.loaiTaiSan?.ten },
            { label: 'Trạng thái mượn', value: item.trangThaiMuon },
            {
              label: 'Tình trạng sử dụng',
              loading: conditions.isLoading,
              // After a failed call the condition may well be known to the gateway, so the row offers another try.
              ...(conditions.hasFailed
                ? { value: translate('tavlo:Try_again'), onPress: () => void conditions.reload() }
                : { value: condition?.tinhTrangSuDung }),
            },
            { label: 'Phòng sử dụng', value: item.maPhongDangSuDung },
            { label: 'Ảnh minh họa', value: item.anhMinhHoaUrl && 'Xem chi tiết', link: item.anhMinhHoaUrl },
          ]}
        />
      </Card>
      <View>
        {sectionsOf(item).map(([title, rows]) => (
          <FoldedSection key={title} title={title}>
            {rows.length ? <Rows rows={rows} /> : <ItemTrong isSmall />}
          </FoldedSection>
        ))}
      </View>
    </PageScroll>
  );
}

/**
 * Gives the card and the sections the same words for a missing value.
 */
const Rows = ({ rows }: { rows: LabelRow[] }) => <LabelRows missing={translate('tavlo:Chua_cap_nhat')} rows={rows} />;

/**
 * The titles also serve as React keys, so no two sections may share one. Which attributes the
 * first section has is set by the asset's type, and their values are looked up in the asset itself
 * by `keyThuocTinh`. A type without attributes, or no type at all, leaves that section empty, and
 * the page then draws the empty notice in it. The other sections have fixed rows.
 */
const sectionsOf = (item: AssetRecord): [title: string, rows: LabelRow[]][] => [
  [
    'Thuộc tính tài sản',
    (item.loaiTaiSan?.danhSachThuocTinhLoaiTaiSan ?? []).map(({ tenThuocTinh, keyThuocTinh }) => ({
      label: tenThuocTinh,
      value: attributeText(item.thongTinTaiSan?.[keyThuocTinh]),
    })),
  ],
  [
    'Thông tin về số tiền và thời gian',
    [
      { label: 'Ngày bắt đầu sử dụng', value: formatDate(item.ngayBatDauSuDung) },
      { label: 'Ngày thanh lý', value: formatDate(item.ngayThanhLy) },
      { label: 'Năm đưa vào sử dụng', value: item.namDuaVaoSuDung || undefined },
      { label: 'Số tiền mua tài sản', value: knownVND(item.soTienMuaTaiSan) },
      { label: 'Nguyên giá đầu kỳ', value: knownVND(item.nguyenGiaDauKy) },
      { label: 'Nguyên giá cuối kỳ', value: knownVND(item.nguyenGiaCuoiKy) },
      { label: 'Luỹ kế khấu hao đầu kỳ', value: knownVND(item.luyKeKhauHaoDauKy) },
      { label: 'Luỹ kế khấu hao cuối kỳ', value: knownVND(item.luyKeKhauHaoCuoiKy) },
      { label: 'Giá trị còn lại đầu kỳ', value: knownVND(item.giaTriConLaiDauKy) },
      { label: 'Giá trị còn lại cuối kỳ', value: knownVND(item.giaTriConLaiCuoiKy) },
    ],
  ],
  [
    'Thông tin hao mòn',
    [
      { label: 'Phần trăm đã hao mòn', value: percent(item.phanTramDaHaoMon) },
      { label: 'Đã hết hao mòn', value: tick(item.daHaoMonHet) },
    ],
  ],
  [
    'Thông tin khấu hao',
    [
      { label: 'Phần trăm đã khấu hao', value: percent(item.phanTramDaKhauHao) },
      { label: 'Đã hết khấu hao', value: tick(item.daKhauHaoHet) },
    ],
  ],
];
