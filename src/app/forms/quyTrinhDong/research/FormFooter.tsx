import type { FormState } from '@/common/components/fields/formState';
import type { ResearchType } from '@/network/records/forms';

import { fixedField, isPlaced } from './fixedFields';
import { MemberFields } from './MemberFields';

/** The members of a research work, unless its type puts them elsewhere. */
export function FormFooter({ control, loaiHinh }: { control: FormState; loaiHinh?: ResearchType }) {
  if (isPlaced(loaiHinh, 'DANH_SACH_THANH_VIEN')) return null;
  const label = fixedField(loaiHinh, 'DANH_SACH_THANH_VIEN')?.label;
  return <MemberFields control={control} loaiHinh={loaiHinh} label={label} required />;
}
