import { PersonModal } from '@/common/components/people/PersonModal';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { tenGiangVien } from '@/core/utils/person';
import type { LecturerContact } from '@/network/records/classes';

type Props = {
  data?: LecturerContact;
  /** Goes before the name that the record holds. */
  tenNhanSu?: string;
  isVisible: boolean;
  closeButton: () => void;
};

const { giangVienNam, giangVienNu } = ThemeResources.images;

/** How to reach a lecturer. */
export function ModalInfoGiangVien({ data, tenNhanSu, ...modal }: Props) {
  const name = tenNhanSu || tenGiangVien(data);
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
