/*
 * Shows the person's activities in one tab per category. Activities and saved marks are each
 * loaded once here and shared by the tabs, which filter the same list.
 */
import { markOf } from '@/common/components/cards/SaveLink';
import { PagedList } from '@/common/components/list/PagedList';
import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarLong } from '@/common/components/tabs/TabbarLong';
import { translate } from '@/core/i18n/translate';
import { rowsOf } from '@/network/calls/answers';
import { getSuKienMe } from '@/network/calls/studentActivities';

import { useSavedMarks } from '../savedItems/useSavedMarks';
import { ItemSuKien } from './ItemSuKien';

/**
 * Both the tab titles and the values compared with `phanLoaiCap1`, so a change of wording here
 * would empty the tab. An activity with another category, or none, shows in no tab.
 */
const categories = ['Giáo dục chính trị tư tưởng', 'Phục vụ cộng đồng', 'Văn hóa, thể thao'];

/** The student-affairs activities that the person takes part in, by category. */
export default function SuKienThamGia() {
  const activities = useLoad(() => rowsOf(getSuKienMe()), []);
  // `markOf` looks up each activity in these marks by its id, and `onRefresh` reloads them without
  // touching the activities.
  const { saved, onRefresh } = useSavedMarks('SU_KIEN');
  return (
    <ScreenFrame title={translate('tavlo:Su_kien')}>
      <TabbarLong
        tabs={categories.map((title) => ({
          title,
          page: (
            <PagedList
              list={activities}
              data={activities.data?.filter(({ hoatDongCtsv }) => hoatDongCtsv?.phanLoaiCap1 === title)}
              contentContainerStyle={{ paddingTop: 0 }}
              renderItem={({ item }) => <ItemSuKien data={item} {...markOf(saved, item._id)} onRefresh={onRefresh} />}
            />
          ),
        }))}
      />
    </ScreenFrame>
  );
}
