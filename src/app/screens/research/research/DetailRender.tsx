/*
 * Lays out a declaration for reading, in the order that its type prescribes. FilledForm draws the
 * type's own fields and calls placedAfter behind them, which adds the time or the members where
 * the type's settings want them. What isn't placed that way goes to a fixed spot: the time above
 * the form by RenderHeader, the members below it. Both sides have to agree on what is placed, or a
 * part would show twice or not at all.
 */
import { ItemLabel } from '@/common/components/rows/ItemLabel';
import { ELoaiTruongThongTinTinh } from '@/core/constants/formFields';
import { formatDate } from '@/core/utils/dateText';
import { FilledForm } from '@/forms/quyTrinhDong/FilledForm';
import { fixedField, isPlaced } from '@/forms/quyTrinhDong/research/fixedFields';
import { spanLabel, timeKindOf } from '@/forms/quyTrinhDong/research/timeKinds';
import type { FormFieldConfig, ResearchType } from '@/network/records/forms';
import type { ResearchDeclaration } from '@/network/records/research';

import { answersOf } from './declaration';
import { RenderTableThanhVien } from './RenderTableThanhVien';

type Props = { data: ResearchDeclaration; dataLoaiHinh: ResearchType };

/** When the work was done, what its form holds, and who did it, each where the type puts it. */
export function DetailRender({ data, dataLoaiHinh: type }: Props) {
  // FilledForm takes its values wrapped, so an answer { ma1: 'A' } becomes { ma1: { value: 'A' }
  // }.
  const values = Object.fromEntries(Object.entries(answersOf(type, data)).map(([ma, value]) => [ma, { value }]));
  // Picks the fixed parts that name this field as the one before them. A part whose
  // maTruongThongTinDungSau is 'ma1' comes right after the field with ma 'ma1', unless its display
  // is off.
  const placedAfter = ({ ma }: FormFieldConfig) =>
    type.danhSachCauHinhTruongThongTinTinh
      ?.filter(({ display, maTruongThongTinDungSau }) => display && maTruongThongTinDungSau === ma)
      .map(({ loaiTruongThongTinTinh, label }, i) => {
        if (loaiTruongThongTinTinh === ELoaiTruongThongTinTinh.MOC_THOI_GIAN) {
          return <TimePoint key={i} label={label} data={data} dataLoaiHinh={type} />;
        }
        // Of the other kinds just the member list is drawn here; for the rest this gives false,
        // which React renders as nothing.
        const isMemberList = loaiTruongThongTinTinh === ELoaiTruongThongTinTinh.DANH_SACH_THANH_VIEN;
        return isMemberList && <RenderTableThanhVien key={i} label={label} data={data} loaiHinh={type} />;
      });
  return (
    <>
      <RenderHeader data={data} dataLoaiHinh={type} />
      <FilledForm fields={type.cauHinhLoaiHinh} values={values} after={placedAfter} />
      {!isPlaced(type, 'DANH_SACH_THANH_VIEN') && (
        <RenderTableThanhVien label={fixedField(type, 'DANH_SACH_THANH_VIEN')?.label} data={data} loaiHinh={type} />
      )}
    </>
  );
}

/** The time, unless the type puts it among the other fields. */
function RenderHeader({ data, dataLoaiHinh: type }: Props) {
  const time = timeKindOf(type);
  if (!time) return null;
  if (!time.isRange) {
    return isPlaced(type, 'MOC_THOI_GIAN') ? null : (
      <TimePoint label={type.timelineLabel} data={data} dataLoaiHinh={type} />
    );
  }
  // A span is one row for both ends, so it is left out here when the type places them. An end
  // without a date shows as "--", as in "01/2024 - --" for a format of month and year.
  if (isPlaced(type, 'THOI_GIAN_BAT_DAU', 'THOI_GIAN_KET_THUC')) return null;
  const { start, end } = data.thongTinThoiGian ?? {};
  return (
    <ItemLabel
      multiLine
      label={spanLabel(type)}
      value={[start, end].map((date) => formatDate(date, time.format) ?? '--').join(' - ')}
    />
  );
}

const TimePoint = ({ label, data, dataLoaiHinh }: Props & { label?: string }) => (
  <ItemLabel
    label={label}
    value={formatDate(data.thongTinThoiGian?.timeline, timeKindOf(dataLoaiHinh)?.format) ?? '--'}
  />
);
