import { ChoiceFilter } from '@/common/components/filters/ChoiceFilter';
import { useChoice } from '@/common/components/filters/useChoice';
import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { LOAI_LOP } from '@/core/constants/classes';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { useOnClose } from '@/core/utils/hooks';
import { recordIfAny, recordOf, rowsOf } from '@/network/calls/answers';
import { getListSVLopHC, svGetLopHC } from '@/network/calls/classes';
import type { AdminClass } from '@/network/records/classes';

import { ClassNoticesButton } from '../classes/ClassNoticesButton';
import { ListStudent } from '../roster/ListStudent';
import { studentsOf } from '../roster/studentsOf';
import { ItemThongTinLopHC } from './ItemThongTinLopHC';
import { ModalInfoSinhVienLHC } from './ModalInfoSinhVienLHC';

/** The administrative class of a student, with adviser and classmates. */
export default function LopHanhChinhSV({ route: { params } }: ScreenProps<'LOPHANHCHINHSV'>) {
  const { funGoBack } = params;
  useOnClose(funGoBack);

  const classes = useChoice(() => rowsOf(recordIfAny(svGetLopHC({ page: 1, limit: 10 }))), {
    label: 'ten',
    value: '_id',
  });
  const { chosen } = classes;
  // oxlint-disable-next-line react/exhaustive-deps -- `reload` asks for both, so a class that was merely read again is no reason
  const classmates = useLoad(() => loadStudents(chosen), [chosen?._id, chosen?.sinhVienList], { after: classes });
  const reload: typeof classmates.reload = async (how) => {
    // With new classes the list would start at its top.
    if (how?.silent) return classmates.reload(how);
    // After a failure the classmates come by themselves once the classes are there.
    await Promise.all([classes.reload(), !classes.hasFailed && classmates.reload()]);
  };
  return (
    <ScreenFrame
      title={translate('tavlo:Lop_hanh_chinh')}
      right={chosen && <ClassNoticesButton loaiLop={LOAI_LOP.LOP_HC} infoClass={chosen} />}
    >
      {classes.options.length > 1 && (
        <ChoiceFilter choice={classes} placeholder={translate('tavlo:Chon_lop_hanh_chinh')} />
      )}
      <ListStudent
        list={{ ...classmates, reload }}
        head={chosen && <ItemThongTinLopHC data={chosen} students={classmates} />}
        Details={ModalInfoSinhVienLHC}
      />
    </ScreenFrame>
  );
}

/** Some lists of classes hold the students already. */
const loadStudents = async (one?: AdminClass) =>
  one ? (one.sinhVienList ?? studentsOf(await recordOf(getListSVLopHC(one._id)))) : [];
