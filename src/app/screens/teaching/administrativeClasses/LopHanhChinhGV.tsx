/*
 * Lists administrative classes in pages of 20 and opens the detail screen of the one that is
 * pressed. The pressed record travels along as `item`, so the next screen has it at hand without a
 * request of its own.
 */
import { PagedList } from '@/common/components/list/PagedList';
import { useWholeList } from '@/common/components/list/useWholeList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { recordIfAny, rowsOf } from '@/network/calls/answers';
import { getAllLopHC } from '@/network/calls/classes';

import { ClassCard } from '../classes/ClassCard';

/** The administrative classes of a member of staff. */
export default function LopHanhChinhGV() {
  // The flag is true from page 2 on, so `recordIfAny` is told whether a first page or a later one
  // is being asked for.
  const classes = useWholeList((page, limit) => rowsOf(recordIfAny(getAllLopHC({ page, limit }), page > 1)), [], {
    limit: 20,
  });
  return (
    <ScreenFrame title={translate('tavlo:Lop_hanh_chinh')}>
      <PagedList
        list={classes}
        renderItem={({ item }) => (
          <ClassCard
            name={item.ten}
            facts={[
              ['Khối ngành', item.nganh?.ma],
              ['Ngành-LHC', item.nganh?.ten],
            ]}
            onPress={() => navigateScreen(APP_SCREEN.CHITIETLOPHC, { item })}
          />
        )}
      />
    </ScreenFrame>
  );
}
