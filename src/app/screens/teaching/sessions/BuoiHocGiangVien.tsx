import { useState } from 'react';

import { MenuComponent } from '@/common/components/modal/MenuComponent';
import { useUnsavedWork } from '@/common/components/save/unsavedWork';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { readDate } from '@/core/utils/dateText';
import { dayOf, today } from '@/core/utils/days';
import { showToastWarn } from '@/core/utils/interaction';
import { useIsInFront } from '@/platform/kit/useIsInFront';

import { DiemDanh } from './attendance/DiemDanh';
import { lateText } from './attendance/marks';
import { useAttendance } from './attendance/useAttendance';

/** A lecturer's session: attendance, and the ways to its make-up and its content. */
export default function BuoiHocGiangVien({ route: { params } }: ScreenProps<'BUOIHOCGIANGVIEN'>) {
  const { infoCard, title, infoClass, funGoBack } = params;
  const [session, setSession] = useState(infoCard);
  const search = useListSearch(translate('tavlo:Enter_student_name'));
  const isInFront = useIsInFront();
  const isScanned =
    isInFront && session.trangThaiDiemDanh === 'CHUA_DIEM_DANH' && dayOf(session.thoiGianBatDau) === today();
  const attendance = useAttendance(session._id, isScanned);
  const { lateCount } = attendance;

  const openMakeUp = () => {
    const start = readDate(session.thoiGianBatDau);
    if (start && start < new Date()) showToastWarn(translate('tavlo:Khong_the_dang_ky_day_bu'));
    else navigateScreen(APP_SCREEN.DANGKYDAYBU, { dataBuoiHoc: session, title });
  };
  const openContent = () =>
    navigateScreen(APP_SCREEN.NOIDUNGBUOIHOC, {
      dataBuoiHoc: session,
      funGoBack,
      onEdit: (content) => setSession({ ...session, ...content }),
    });
  useUnsavedWork(lateCount ? `${lateText(lateCount)} Vẫn rời đi?` : undefined);

  return (
    <ScreenFrame
      title={translate('tavlo:Detail_t')}
      search={search}
      right={
        <MenuComponent
          listFunction={[
            { title: translate('tavlo:Dang_ky_day_bu'), onPress: openMakeUp },
            { title: translate('tavlo:Noi_dung_chuan_bi'), onPress: openContent },
          ]}
        />
      }
    >
      <DiemDanh
        session={session}
        title={title}
        tenHocPhan={infoClass?.hocPhan?.ten}
        attendance={attendance}
        typed={search.typed}
        onEnded={funGoBack}
      />
    </ScreenFrame>
  );
}
