/*
 * Lists the entries of the year's plan page by page and opens a modal on the entry that is tapped.
 * The chosen round, the typed search, the unit's role and the person's own unit all feed the
 * query, which waits for both the rounds and the person. A tap puts the entry into state, and that
 * state alone decides whether the modal is open.
 */
import { useState } from 'react';

import { ListCard } from '@/common/components/cards/ListCard';
import { ChoiceFilter } from '@/common/components/filters/ChoiceFilter';
import { HeaderFilter } from '@/common/components/filters/HeaderFilter';
import { useChoice } from '@/common/components/filters/useChoice';
import { allOf } from '@/common/components/load/allOf';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { translate } from '@/core/i18n/translate';
import { usePerson } from '@/common/components/load/usePerson';
import { rowsOf } from '@/network/calls/answers';
import { getDSKeHoachNam } from '@/network/calls/workPlans';
import type { AnnualPlan } from '@/network/records/workPlans';

import { hasOwnPlans, loadRounds, monthsOf } from './annualPlan';
import { ModalThongTinKeHoachNam } from './ModalThongTinKeHoachNam';

/** The part that the person's unit has in an entry, with the field that names such units. */
const unitRoles = [
  { label: 'Tất cả', value: undefined },
  { label: 'Đơn vị đầu mối', value: 'donViDauMoi.maDonVi' },
  { label: 'Đơn vị phối hợp', value: 'donViPhoiHop.maDonVi' },
];

/** The university's plan of a year. */
export default function KeHoachNam() {
  const person = usePerson();
  // Can be missing, so the query and hasOwnPlans both have to cope with a person without a unit.
  const unit = person.account?.maDonViChinh;
  const search = useListSearch('Nhập tên hoạt động');
  // Undefined stands for "Tất cả", where no filter on units is sent. Otherwise it is the path of
  // the field to compare with the person's unit.
  const [unitField, setUnitField] = useState<string>();
  const [shown, setShown] = useState<AnnualPlan>();
  const rounds = useChoice(loadRounds, { label: 'ten', value: '_id' });
  // The query reads four values from the screen, and the array after it names the same four. A new
  // filter has to be added in both places, or the list would not follow its changes.
  const plans = usePagedList(
    async (page, limit) => {
      // There are people without a unit.
      if (unitField && !unit) return [];
      // Without a chosen round the condition stays empty, so it does not narrow the entries.
      // Entries with keHoachNamPhongBan set to true are left out in either case.
      return rowsOf(
        getDSKeHoachNam({
          page,
          limit,
          sort: { thuTuHoatDong: 1 },
          condition: rounds.value ? { idDotXayDungKeHoachNam: rounds.value } : {},
          filters: [
            { field: 'noiDung', values: [search.typed], operator: 'contain' },
            { active: true, field: 'keHoachNamPhongBan', values: [true], operator: 'ne' },
            unitField ? { active: true, field: unitField, values: [unit], operator: 'in' } : {},
          ],
        }),
      );
    },
    [rounds.value, search.typed, unitField, unit],
    { after: allOf(rounds, person) },
  );
  return (
    <ScreenFrame
      title={translate('tavlo:Year_work_plan')}
      search={search}
      right={<HeaderFilter choices={unitRoles} value={unitField} onChange={setUnitField} />}
    >
      <ChoiceFilter choice={rounds} placeholder={translate('tavlo:Select_month')} />
      <PagedList
        list={plans}
        isFiltered={!!unitField}
        renderItem={({ item }) => {
          // hasOwnPlans also accepts an entry whose list is missing, so the list itself is taken
          // here: undefined then skips the line instead of failing on its length. Three plans give
          // "3 kế hoạch".
          const ownPlans = hasOwnPlans(item, unit) && item.danhSachKeHoachHoatDong;
          return (
            <ListCard
              title={item.noiDung || '--'}
              lines={[
                ['Thời gian', monthsOf(item)],
                ['Tên lĩnh vực chung', item.linhVucChung?.ten],
                ownPlans && ['Kế hoạch hoạt động', `${ownPlans.length} kế hoạch`],
              ]}
              onPress={() => setShown(item)}
            />
          );
        }}
      />
      <ModalThongTinKeHoachNam
        data={shown}
        hasPlans={!!shown && hasOwnPlans(shown, unit)}
        idDot={rounds.value}
        listDot={rounds.options}
        closeButton={() => setShown(undefined)}
      />
    </ScreenFrame>
  );
}
