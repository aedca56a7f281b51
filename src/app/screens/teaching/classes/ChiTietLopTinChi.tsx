/*
 * Shows one credit class and leads on to its sessions, students, grades, documents and, for
 * students, the evaluation of lecturers. The outer component finds the class, either from the
 * route or by loading it, and renders `Hub` once there is something to show. `Hub` then loads
 * lecturers, attendance and the evaluation round separately, so a slow or failed part doesn't hold
 * up the others. Pulling down reloads all four.
 */
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';

import { PullToReload } from '@/common/components/load/PullToReload';
import { StandIn } from '@/common/components/load/StandIn';
import { type Load, useLoad } from '@/common/components/load/useLoad';
import { FunctionRow } from '@/common/components/menu/FunctionRow';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { ABSENCES, LOAI_LOP } from '@/core/constants/classes';
import { type TextKey, translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';
import { recordOf, rowsOf } from '@/network/calls/answers';
import { getDanhSachBuoiHocSV, getListNhanSu, getLopTCByIdGV, getLopTCByIdSV } from '@/network/calls/classes';
import { getDotDGGVV2 } from '@/network/calls/lecturerEvaluation';
import type { AttendanceState, CreditClass } from '@/network/records/classes';
import { Skeleton } from '@/platform/kit/Skeleton';

import { ClassNoticesButton } from './ClassNoticesButton';
import { HeaderQLDT } from './HeaderQLDT';
import { LecturerEvaluationLauncher } from './LecturerEvaluationLauncher';
import { ABSENCE_RATE, ThongKeDiemDanh } from './ThongKeDiemDanh';
import { TienTrinhMonHoc } from './TienTrinhMonHoc';

/** One credit class: how far it is, who teaches it, and the way to all else about it. */
export default function ChiTietLopTinChi({ route: { params } }: ScreenProps<'CHITIETLOPTINCHI'>) {
  // The id given in the route wins, and that of `item` is used when there is none. A list can thus
  // pass the whole record, and a notification just the id.
  const { item, idLopTinChi = item?._id ?? '', idKyHoc } = params;
  const { isStaff } = useAccount();
  useEffect(() => trackEvent(MixPanelEvent.XEM_LOP_TIN_CHI), []);
  // Staff and students read the class through different calls, so the role is a dependency as well
  // as the id.
  const record = useLoad(
    () => recordOf((isStaff ? getLopTCByIdGV : getLopTCByIdSV)(idLopTinChi)),
    [isStaff, idLopTinChi],
  );
  // What the list knew of the class shows at once.
  const infoClass = record.data ?? item;
  return (
    <ScreenFrame
      title={translate('tavlo:Lop_tin_chi')}
      right={infoClass && <ClassNoticesButton loaiLop={LOAI_LOP.LOP_TC} infoClass={infoClass} />}
    >
      {infoClass ? (
        <Hub infoClass={infoClass} record={record} semesterCode={idKyHoc ?? infoClass.hocKy?.ma} />
      ) : (
        <StandIn for={record} />
      )}
    </ScreenFrame>
  );
}

type Props = { infoClass: CreditClass; record: Load<CreditClass | null>; semesterCode?: string };

/**
 * A component of its own, because its loads need the id and name of a class, and hooks can't wait
 * behind a condition in the parent.
 */
function Hub({ infoClass, record, semesterCode }: Props) {
  const { _id, ten, hocPhan } = infoClass;
  const { isStaff } = useAccount();
  // Depends on the id and not on the record, so replacing the list's `item` with the loaded record
  // of the same class doesn't ask for the lecturers again.
  const lecturers = useLoad(() => rowsOf(getListNhanSu({ condition: { lopHocPhanId: _id } })), [_id]);
  // Sessions are asked for by the name of the class, not its id. Staff, or a class still without a
  // name, get an empty list and no request; once the full record brings a name, the load runs.
  const attendance = useLoad(async () => (isStaff || !ten ? [] : rowsOf(getDanhSachBuoiHocSV(ten))), [isStaff, ten]);
  // Null for staff or without a semester code, which leaves the evaluation entry disabled. The
  // code in the route comes before the one in the class record.
  const round = useLoad(
    async () => (isStaff || !semesterCode ? null : recordOf(getDotDGGVV2(semesterCode))),
    [isStaff, semesterCode],
  );
  // The three parts are started first and not awaited, so the returned promise follows the class
  // record alone. Only that one gets the caller's `how`; a part that fails is still seen in its
  // own place on the page.
  const reload: typeof record.reload = async (how) => {
    // One message is enough when nothing can be reached.
    for (const part of [lecturers, attendance, round]) void part.reload({ silent: true });
    await record.reload(how);
  };

  // The progress card passes no filter, the attendance card passes `ABSENCES`.
  const showSessions = (filter?: AttendanceState[]) =>
    navigateScreen(APP_SCREEN.THONGTINBUOIHOC, { infoClass, filter });
  return (
    <PageScroll refreshControl={<PullToReload of={{ ...record, reload }} />}>
      <HeaderQLDT title={hocPhan?.ten} soTinChi={hocPhan?.soTinChi} maLop={ten} lecturers={lecturers} />
      <Figures of={record} name={translate('tavlo:Tien_trinh_mon_hoc')} height={76}>
        {({ thoiKhoaBieuList }) =>
          thoiKhoaBieuList && <TienTrinhMonHoc sessions={thoiKhoaBieuList} onPress={() => showSessions()} />
        }
      </Figures>
      {!isStaff && (
        <Figures of={attendance} name={ABSENCE_RATE} height={101}>
          {(sessions) => <ThongKeDiemDanh sessions={sessions} onPress={() => showSessions(ABSENCES)} />}
        </Figures>
      )}
      <View>
        <Entry title="tavlo:Student_info" onPress={() => navigateScreen(APP_SCREEN.THONGTINCHUNGLTC, { infoClass })} />
        {!isStaff && <LecturerEvaluationLauncher infoClass={infoClass} lecturers={lecturers.data} round={round.data} />}
        <Entry
          title="tavlo:Grade"
          onPress={() => navigateScreen(isStaff ? APP_SCREEN.KETQUAHOCTAPSV : APP_SCREEN.KETQUAHOCTAP, { infoClass })}
        />
        <Entry
          title="tavlo:Course_document"
          onPress={() =>
            navigateScreen(APP_SCREEN.DECUONGHOCPHAN, { infoClass: { ...infoClass, stc: hocPhan?.soTinChi } })
          }
        />
      </View>
    </PageScroll>
  );
}

type FiguresProps<T> = {
  of: Load<T>;
  name: string;
  /** Of the card, which then doesn't move the page when it comes. */
  height: number;
  /**
   * Called only once there is data, so the callback needn't deal with null or undefined.
   */
  children: (data: NonNullable<T>) => ReactNode;
};

/** A card whose figures may still be on their way or missing. */
function Figures<T>({ of: { data, isLoading, hasFailed, reload }, name, height, children }: FiguresProps<T>) {
  // The order matters: figures that are there win over a failure or a load under way. An empty
  // list is truthy and counts as data.
  if (data) return children(data);
  if (hasFailed) return <NotLoaded what={name} onRetry={reload} />;
  // A load that has ended without data or failure, such as one that gave null, leaves `false` here
  // and so draws nothing.
  return isLoading && <Skeleton height={height} rounded="lg" />;
}

const Entry = ({ title, onPress }: { title: TextKey; onPress: () => void }) => (
  <FunctionRow content={translate(title)} icon={translate(title)} onPress={onPress} />
);
