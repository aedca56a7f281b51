/*
 * Puts together all that is asked about the members of a work: their number, their list and, where
 * needed, the evidence. The parts share one form state and meet only there. The number typed in
 * the first part is read back here and decides whether the upload shows.
 */
import { type FormState, useField, useFormValue } from '@/common/components/fields/formState';
import { requiredRule } from '@/common/components/fields/rules';
import { UploadFileForm } from '@/common/components/fields/UploadFileForm';
import { translate } from '@/core/i18n/translate';
import type { ResearchType } from '@/network/records/forms';

import { asksForEvidence } from './fixedFields';
import { InputQuantityMember } from './InputQuantityMember';
import { TableThanhVien } from './TableThanhVien';

type Props = {
  control: FormState;
  loaiHinh?: ResearchType;
  label?: string;
  /** At least one member. */
  required?: boolean;
};

/** How many took part in a research work, who they are, and the evidence of how they share its hours. */
export function MemberFields(props: Props) {
  const { control, loaiHinh } = props;
  // Subscribes to the number, so the upload comes and goes while the user types: not for '1', but
  // for '2' unless the type hides it.
  const count = useFormValue(control, 'soLuongThanhVien');
  return (
    <>
      <InputQuantityMember control={control} />
      <MemberList {...props} />
      {asksForEvidence(loaiHinh, count) && (
        <UploadFileForm control={control} name="danhSachMinhChung" label="Minh chứng chia giờ" required />
      )}
    </>
  );
}

/**
 * FormFooter passes required, while FormRenderThongTinTinh doesn't.
 */
function MemberList({ control, loaiHinh, label, required }: Props) {
  const { value, error, onChange } = useField(control, 'danhSachThanhVien', requiredRule(required));
  return (
    <TableThanhVien
      label={label || translate('tavlo:List_member')}
      required={required}
      loaiHinh={loaiHinh}
      defaultValue={value}
      error={error}
      onChange={onChange}
    />
  );
}
