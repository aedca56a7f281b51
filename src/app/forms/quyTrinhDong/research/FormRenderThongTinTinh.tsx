/*
 * Renders a fixed field by looking up the component for its kind and giving it the label from the
 * configuration.
 */
import type { FormState } from '@/common/components/fields/formState';
import { ELoaiTruongThongTinTinh } from '@/core/constants/formFields';
import type { ResearchType, StaticFieldConfig } from '@/network/records/forms';

import { MemberFields } from './MemberFields';
import { TimePoint } from './TimePoint';

type Props = { control: FormState; cauHinhTinh: StaticFieldConfig; loaiHinh?: ResearchType };

/**
 * A kind without an entry here, such as the start or end of a span, renders nothing.
 */
const parts = {
  [ELoaiTruongThongTinTinh.MOC_THOI_GIAN]: TimePoint,
  [ELoaiTruongThongTinTinh.DANH_SACH_THANH_VIEN]: MemberFields,
};

/** A fixed field that a research type puts among the others. */
export function FormRenderThongTinTinh({ cauHinhTinh, ...props }: Props) {
  // The cast only satisfies the index; the lookup may still give undefined.
  const Part = parts[cauHinhTinh.loaiTruongThongTinTinh as keyof typeof parts];
  return Part ? <Part {...props} label={cauHinhTinh.label} /> : null;
}
