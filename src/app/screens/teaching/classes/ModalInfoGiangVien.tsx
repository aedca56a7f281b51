/*
 * Fills the shared PersonModal with a lecturer's contact data. The name comes from the caller, so
 * it is there even when data is undefined.
 */
import { PersonModal } from '@/common/components/people/PersonModal';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import type { LecturerContact } from '@/network/records/classes';

type Props = {
  name: string;
  data?: LecturerContact;
  isVisible: boolean;
  closeButton: () => void;
};

const { giangVienNam, giangVienNu } = ThemeResources.images;

/** How to reach a lecturer. */
export function ModalInfoGiangVien({ name, data, ...modal }: Props) {
  // The photo under nhanSu wins over the one on the record itself. An empty address counts as
  // none, and gioiTinh then picks the picture: giangVienNam for 'Nam', giangVienNu for another or
  // a missing value.
  const photo = data?.nhanSu?.urlAnhDaiDien || data?.urlAnhDaiDien;
  return (
    <PersonModal
      {...modal}
      title={translate('tavlo:Infomation_lecturer')}
      name={name}
      photo={photo || (data?.gioiTinh === 'Nam' ? giangVienNam : giangVienNu)}
      missing="--"
      rows={[
        { label: translate('tavlo:Fullname'), value: name },
        { label: 'Mã cán bộ', value: data?.maCanBo },
        { label: translate('tavlo:Email'), value: data?.email },
      ]}
      phone={data?.sdtCaNhan ?? ''}
    />
  );
}
