import { StyleSheet, View } from 'react-native';

import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { recordOf, rowsOf } from '@/network/calls/answers';
import { getListNhanSu, getLopTCByIdGV, getLopTCByIdSV, getThongTinLopCuaSV } from '@/network/calls/classes';
import { unlessBroken } from '@/network/http/refusals';
import type { CreditClass } from '@/network/records/classes';

import { HeaderQLDT } from '../classes/HeaderQLDT';
import { ListStudent } from './ListStudent';
import { ModalInfoSinhVien } from './ModalInfoSinhVien';
import { RosterTable } from './RosterTable';
import { studentsOf } from './studentsOf';

/** Who is in a credit class or in one of its practice groups; lecturers give bonus points here. */
export default function ThongTinChungLTC({ route: { params } }: ScreenProps<'THONGTINCHUNGLTC'>) {
  const { infoClass, nhomTH = false } = params;
  const { _id = '', sinhVienList } = infoClass;
  const { isStaff } = useAccount();
  const search = useListSearch(translate('tavlo:Enter_student_name'));
  const load = useLoad(async () => {
    const getGroup = isStaff ? getLopTCByIdGV : getLopTCByIdSV;
    const record = nhomTH ? null : await unlessBroken(() => getThongTinLopCuaSV(_id), null);
    if (record === undefined) return undefined;
    // Where that has no students or doesn't come, the class's own record has them, or had them when its page opened.
    return record?.sinhVienList ?? studentsOf(await recordOf(getGroup(_id)), sinhVienList);
  }, [isStaff, nhomTH, _id, sinhVienList]);
  // The class's page hands its students over, as they were when that opened.
  const students = { ...load, earlier: load.earlier ?? (load.isLoading ? sinhVienList : undefined) };
  const head = nhomTH ? <ViewInfoLopTH group={infoClass} /> : undefined;
  return (
    <ScreenFrame title={translate('tavlo:General_information')} search={search}>
      {isStaff ? (
        <>
          {head && <View style={styles.head}>{head}</View>}
          <RosterTable list={students} typed={search.typed} classId={_id} />
        </>
      ) : (
        <ListStudent list={students} typed={search.typed} head={head} Details={ModalInfoSinhVien} />
      )}
    </ScreenFrame>
  );
}

function ViewInfoLopTH({ group: { _id = '', ten, soThuTuNhom } }: { group: Partial<CreditClass> }) {
  const lecturers = useLoad(() => rowsOf(getListNhanSu({ condition: { lopHocPhanId: _id } })), [_id]);
  return <HeaderQLDT title={`Nhóm: ${soThuTuNhom || '--'}`} maLop={ten} lecturers={lecturers} />;
}

const styles = StyleSheet.create({ head: { marginTop: HEIGHT(16), paddingHorizontal: WIDTH(16) } });
