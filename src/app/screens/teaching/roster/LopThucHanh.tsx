/*
 * Lists the practice groups that belong to the class in the route's params. Staff and students use
 * different calls with the same condition, and a press on a group opens the roster screen with
 * nhomTH set, which marks the class as a practice group.
 */
import { PagedList } from '@/common/components/list/PagedList';
import { useWholeList } from '@/common/components/list/useWholeList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';
import { rowsOf } from '@/network/calls/answers';
import { getLopTinChiGVTheoKyHoc, getLopTinChiSVTheoKyHoc } from '@/network/calls/classes';
import type { CreditClass } from '@/network/records/classes';

import { ClassCard } from '../classes/ClassCard';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    LOPTHUCHANH: { infoClass: CreditClass };
  }
}

/** The practice groups of a credit class. */
export default function LopThucHanh({ route: { params } }: ScreenProps<'LOPTHUCHANH'>) {
  // The parent class is identified by its ten, not by an id; it goes into the condition as tenCha.
  const { ten: tenCha } = params.infoClass;
  const { isStaff } = useAccount();
  // Chosen outside the fetching function so that it can be a dependency: another role means
  // another call, and so another list.
  const getPage = isStaff ? getLopTinChiGVTheoKyHoc : getLopTinChiSVTheoKyHoc;
  // Asks for pages of 15 with loai 'TH', whereas the list of credit classes uses the same two
  // calls with 'C'.
  const groups = useWholeList(
    (page, limit) => rowsOf(getPage({ page, limit, condition: { loai: 'TH', tenCha } })),
    [getPage, tenCha],
    { limit: 15 },
  );
  return (
    <ScreenFrame title={translate('tavlo:Lop_thuc_hanh')}>
      <PagedList
        list={groups}
        emptyText="Không có lớp thực hành"
        renderItem={({ item }) => (
          <ClassCard
            name={item.hocPhan?.ten}
            facts={[[translate('tavlo:Ma_lop_thuc_hanh'), item.ten]]}
            onPress={() => navigateScreen(APP_SCREEN.THONGTINCHUNGLTC, { infoClass: item, nhomTH: true })}
          />
        )}
      />
    </ScreenFrame>
  );
}
