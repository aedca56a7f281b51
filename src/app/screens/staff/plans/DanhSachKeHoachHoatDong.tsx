/*
 * Lists the activity plans of one round, either the round given by the route or one chosen here.
 * With a given `id` the choice is neither loaded nor shown; without it, the rounds load first and
 * the list follows the chosen one. An `item` narrows the list further to the plans for that entry.
 * A press opens the plan together with the names of the rounds.
 */
import { ListCard } from '@/common/components/cards/ListCard';
import { ChoiceFilter } from '@/common/components/filters/ChoiceFilter';
import { useChoice } from '@/common/components/filters/useChoice';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import type { OptionItem } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { rowsOf } from '@/network/calls/answers';
import { getDSKeHoachHoatDong } from '@/network/calls/workPlans';
import type { ActivityPlan, AnnualPlan, AnnualPlanRound } from '@/network/records/workPlans';
import { Text } from '@/platform/kit/Text';

import { loadRounds, monthsOf } from './annualPlan';
import { colorTrangThaiKeHoachHoatDong } from './states';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    /**
     * All three are optional, so the screen can be opened from a menu with nothing or from an
     * entry with its round.
     */
    DSKEHOACHHOATDONG: {
      /** The round. Without one, people choose it. */
      id?: string;
      /** Names the round that is given. */
      listDot?: readonly OptionItem[];
      /** Only the plans for this entry of the year's plan. */
      item?: AnnualPlan;
    };
  }
}

/** The plans by which units carry out the year's plan. */
export default function DanhSachKeHoachHoatDong({ route: { params } }: ScreenProps<'DSKEHOACHHOATDONG'>) {
  const { id, listDot, item } = params;
  const keHoachNamId = item?._id;
  // The hook has to be called on each render, so a given round makes its loader answer with an
  // empty list rather than skipping the hook.
  const rounds = useChoice<AnnualPlanRound>(async () => (id ? [] : loadRounds()), { label: 'ten', value: '_id' });
  // The given round wins; otherwise this follows the choice and is empty until there is one.
  const round = id ?? rounds.value;
  // Without a round the list is empty and nothing is requested. With an entry the condition is its
  // `keHoachNamId`; without one the condition is empty, which leaves the round as the only limit.
  const plans = usePagedList<ActivityPlan>(
    async (page, limit) =>
      round
        ? rowsOf(getDSKeHoachHoatDong(round, { page, limit, condition: keHoachNamId ? { keHoachNamId } : {} }))
        : [],
    [round, keHoachNamId],
    { after: rounds },
  );
  return (
    <ScreenFrame title={translate('tavlo:Activity_plan_list')}>
      {!id && <ChoiceFilter choice={rounds} placeholder={translate('tavlo:Select_month')} />}
      <PagedList
        list={plans}
        renderItem={({ item: plan }) => (
          <ItemKeHoachHoatDong
            plan={plan}
            onPress={() =>
              navigateScreen(APP_SCREEN.CHITIETKEHOACHHOATDONG, { item: plan, listDot: listDot ?? rounds.options })
            }
          />
        )}
      />
    </ScreenFrame>
  );
}

/**
 * The state is an element inside an array, hence its `key`. A plan without a state is looked up
 * under an empty key, since undefined can't index the colours.
 */
const ItemKeHoachHoatDong = ({ plan, onPress }: { plan: ActivityPlan; onPress: () => void }) => (
  <ListCard
    title={plan.ten || '--'}
    lines={[
      ['Thời gian', monthsOf(plan.keHoachNam)],
      [
        'Trạng thái',
        <Text key="state" color={colorTrangThaiKeHoachHoatDong[plan.trangThai ?? '']}>
          {plan.trangThai}
        </Text>,
      ],
    ]}
    onPress={onPress}
  />
);
