/*
 * Shows one administrative class: a card with its name and major above its students, with a search
 * by name and a button for its notices. The class itself comes with the navigation, while the
 * students are loaded by its id. What is typed in the search goes to the student list, which also
 * receives the card as its head and the modal for a student's details.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { LOAI_LOP } from '@/core/constants/classes';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { recordOf } from '@/network/calls/answers';
import { getListSVByLopHanhChinh } from '@/network/calls/classes';
import type { AdminClass } from '@/network/records/classes';
import { Divider } from '@/platform/kit/Divider';
import { Heading } from '@/platform/kit/Text';

import { ClassNoticesButton } from '../classes/ClassNoticesButton';
import { ItemIconTitle } from '../classes/ItemIconTitle';
import { ListStudent } from '../roster/ListStudent';
import { studentsOf } from '../roster/studentsOf';
import { ModalInfoSinhVienLHC } from './ModalInfoSinhVienLHC';

declare module '@/core/navigation/screens' {
  // Merged into the app's own `ScreenParams`, so that both routes are typed where they are used.
  // They share one shape because this one component accepts either.
  interface ScreenParams {
    CHITIETLOPHC: { item: AdminClass };
    THONGTINCHUNGLOPHC: { item: AdminClass };
  }
}

/** An administrative class, as its adviser sees it. */
export default function ChiTietLopHC({ route: { params } }: ScreenProps<'CHITIETLOPHC' | 'THONGTINCHUNGLOPHC'>) {
  const { item } = params;
  const search = useListSearch(translate('tavlo:Enter_student_name'));
  // The id is the dependency, so another class loads its own students. The answer is unwrapped by
  // `recordOf` before `studentsOf` takes the students from it.
  const students = useLoad(async () => studentsOf(await recordOf(getListSVByLopHanhChinh(item._id))), [item._id]);
  return (
    <ScreenFrame
      title={translate('tavlo:Lop_hanh_chinh')}
      search={search}
      right={<ClassNoticesButton loaiLop={LOAI_LOP.LOP_HC} infoClass={item} />}
    >
      <ListStudent
        list={students}
        typed={search.typed}
        head={<ViewHeader item={item} />}
        Details={ModalInfoSinhVienLHC}
      />
    </ScreenFrame>
  );
}

/**
 * Reads only the class from the route, so its content doesn't depend on the students' request.
 */
const ViewHeader = ({ item: { ten, nganh } }: { item: AdminClass }) => {
  // Used with `||`, so an empty text is replaced as well as a missing one; a class without `nganh`
  // shows the notice for both code and name.
  const missing = translate('tavlo:Chua_cap_nhat');
  return (
    <Card style={styles.card}>
      <Heading fontSize="md" style={styles.name}>
        {ten || missing}
      </Heading>
      <Divider />
      <View style={styles.major}>
        <ItemIconTitle label="Khối ngành" content={nganh?.ma || missing} />
        <ItemIconTitle label="Ngành-LHC" content={nganh?.ten || missing} />
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { gap: 16, paddingVertical: 16 },
  name: { textAlign: 'center' },
  major: { gap: 8 },
});
