/*
 * Lists the tasks of one role, narrowed by a planning round and a deadline. The rounds and the
 * person load first, and from them come the round shown at the start and the id to filter by. Each
 * page is then fetched with the role and deadline filters together. Only with the role PHU_TRACH
 * does a press open a task, which takes along a way to load it again and to renew this list.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { FilterLHP } from '@/common/components/filters/FilterLHP';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { allOf } from '@/common/components/load/allOf';
import { useLoad } from '@/common/components/load/useLoad';
import { usePerson } from '@/common/components/load/usePerson';
import { storedIn } from '@/common/components/save/storedIn';
import { choicesOf, textOptions } from '@/core/constants/options';
import { ECongViec } from '@/core/constants/personnel';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { WIDTH } from '@/core/utils/sizing';
import { rowsOf } from '@/network/calls/answers';
import { getDSCongViecCuaToi } from '@/network/calls/workPlans';
import type { PageQuery } from '@/network/http/types';

import { loadRounds } from './annualPlan';
import { ItemCongViec } from './ItemCongViec';
import { deadlineFilter, DEADLINES, roleFilter, type TaskRole } from './taskFilters';

const deadlines = textOptions(Object.values(DEADLINES));

/**
 * Shared by the list and by the reload of a single task, so both ask in the same order, by
 * `thoiGianKetThuc`.
 */
const fetchTasks = (round = '', filters: PageQuery['filters'], page: number, limit: number) =>
  rowsOf(getDSCongViecCuaToi(round, { page, limit, sort: { thoiGianKetThuc: 1 }, condition: {}, filters }));

/** The tasks of one role, by the round of planning and the deadline. */
export function DanhSachCongViec({ role }: { role: TaskRole }) {
  const person = usePerson();
  // The person, or their unit. There are people without one.
  const concerned = role === ECongViec.PHU_TRACH ? person.ssoId : person.account?.maDonViChinh;
  const rounds = useLoad(loadRounds, []);
  // Stays undefined until somebody chooses, which lets the first loaded round apply. An empty
  // string would count as a choice, because `??` passes over only null and undefined, and the list
  // would then stay empty.
  const [chosenRound, chooseRound] = useState<string>();
  const [deadline, setDeadline] = useState<string>(DEADLINES.ALL);
  const round = chosenRound ?? rounds.data?.[0]?._id;

  // All pages look from the same moment.
  const now = useRef<Date>(undefined);
  // The round and the person's id arrive later than the first render, so they are dependencies
  // along with the filters.
  const tasks = usePagedList(
    async (page, limit) => {
      // Without a round or an id there is nothing to filter by, so the list is empty and no
      // request is made.
      if (!round || !concerned) return [];
      // Page 1 starts a new listing and takes a new moment; later pages reuse it. If each page
      // took its own, passing midnight while scrolling would shift the deadline window between
      // pages, and rows could be skipped or repeated.
      if (page === 1 || !now.current) now.current = new Date();
      return fetchTasks(round, [roleFilter(role, concerned), deadlineFilter(deadline, now.current)], page, limit);
    },
    [round, deadline, role, concerned],
    { after: allOf(rounds, person) },
  );

  return (
    <>
      <Card style={styles.filters}>
        <FilterLHP
          label={translate('tavlo:Period')}
          placeHolder={translate('tavlo:Choose_period')}
          data={choicesOf(rounds.data, 'ten', '_id')}
          // Also called with an empty value at the start, before the rounds have loaded.
          onChange={(value) => rounds.data && chooseRound(value)}
        />
        <FilterLHP
          isLast
          label={translate('tavlo:Status')}
          placeHolder={translate('tavlo:Choose_status')}
          data={deadlines}
          onChange={(value) => setDeadline(value || DEADLINES.ALL)}
        />
      </Card>
      <PagedList
        list={tasks}
        renderItem={({ item }) => (
          <ItemCongViec
            item={item}
            onPress={
              role === ECongViec.PHU_TRACH
                ? () =>
                    navigateScreen(APP_SCREEN.CHITIETCONGVIEC, {
                      item,
                      // Leaves out the deadline filter on purpose: a task opened under one
                      // deadline can still be found after the day has changed and it no longer
                      // fits. The round and the role stay as they were when the card was drawn.
                      load: () =>
                        storedIn((...page) => fetchTasks(round, [roleFilter(role, concerned)], ...page), item._id),
                      onRefresh: tasks.renew,
                    })
                : undefined
            }
          />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  filters: { marginHorizontal: WIDTH(16), paddingVertical: WIDTH(8), paddingRight: 0 },
});
