/*
 * Opens a syllabus from either of two kinds of route params and spreads it over five tabs. The
 * course record and the syllabus id are settled first, then handed to the tabs. The first tab is
 * shown even without an id, while the other four need one and fall back to an empty page.
 */
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarLong } from '@/common/components/tabs/TabbarLong';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';

import { DCHPGiangVien } from './DCHPGiangVien';
import { DeCuongDanhGiaKQHT } from './DeCuongDanhGiaKQHT';
import { DeCuongHocLieu } from './DeCuongHocLieu';
import { DeCuongLichTrinhCuThe } from './DeCuongLichTrinhCuThe';
import { DeCuongThongTinChung } from './DeCuongThongTinChung';

/** The syllabus of a course. */
export default function DeCuongHocPhan({ route: { params } }: ScreenProps<'DECUONGHOCPHAN'>) {
  const planned = 'dataTienTrinh' in params ? params.dataTienTrinh : undefined;
  // infoClass wins if both are given. The title still depends on dataTienTrinh alone, so a screen
  // opened with just infoClass has the general one.
  const record = 'infoClass' in params ? params.infoClass : params.dataTienTrinh;
  const name = planned?.hocPhan?.ten;
  // The first id that isn't empty counts, beginning with the current one of the course. `||`
  // passes over an empty string too, which `??` would keep.
  const id = record.hocPhan?.deCuongHienTaiId || record.deCuong?.deCuongId || planned?.lopHocPhan?.deCuong?.deCuongId;
  const none = <ItemTrong />;
  return (
    <ScreenFrame title={name || translate('tavlo:Course_document')}>
      <TabbarLong
        tabs={[
          {
            title: translate('tavlo:General_information'),
            page: <DeCuongThongTinChung course={record.hocPhan} deCuongId={id} />,
          },
          { title: translate('tavlo:Tom_tat_hoc_phan'), page: id ? <DeCuongLichTrinhCuThe deCuongId={id} /> : none },
          { title: translate('tavlo:Teacher'), page: id ? <DCHPGiangVien deCuongId={id} /> : none },
          { title: translate('tavlo:Courseware'), page: id ? <DeCuongHocLieu deCuongId={id} /> : none },
          { title: translate('tavlo:Evaluate_KQHT'), page: id ? <DeCuongDanhGiaKQHT deCuongId={id} /> : none },
        ]}
      />
    </ScreenFrame>
  );
}
