/*
 * Shows the members of a unit with the state of their evaluation in a chosen round. The round is
 * loaded first, then its members; the search narrows the loaded rows without a new request. A tap
 * on a member opens the sheet, the menu opens the summary, and both receive a way to renew the
 * members so that the states here follow what was saved there.
 */
import { ChoiceFilter } from '@/common/components/filters/ChoiceFilter';
import { useChoice } from '@/common/components/filters/useChoice';
import { Loaded } from '@/common/components/load/Loaded';
import { PullToReload } from '@/common/components/load/PullToReload';
import { useLoad } from '@/common/components/load/useLoad';
import { MenuComponent } from '@/common/components/modal/MenuComponent';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { type Column, Table } from '@/common/components/table/Table';
import {
  ETrangThaiDanhGia,
  MapKeyColorTrangThaiDanhGiaDonVi,
  MapKeyTextTrangThaiDanhGia,
} from '@/core/constants/staffReviews';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { matchesSearch } from '@/core/utils/text';
import { rowsOf } from '@/network/calls/answers';
import { getManyDotDanhGia, getNhanSuKS } from '@/network/calls/staffReviews';
import type { StaffEvaluationSummaryRow } from '@/network/records/staffReviews';
import { Badge } from '@/platform/kit/Badge';

import { isTurnOf } from './evaluation';

const columns: Column<StaffEvaluationSummaryRow>[] = [
  { title: translate('tavlo:Fullname'), width: 130, cell: ({ hoTen }) => hoTen },
  {
    title: translate('tavlo:Status'),
    width: 170,
    // A missing state becomes an empty key, so both lookups still get a text to look up.
    cell: ({ trangThai = '' }) => (
      <Badge scheme={MapKeyColorTrangThaiDanhGiaDonVi[trangThai]} style={{ alignSelf: 'center' }}>
        {MapKeyTextTrangThaiDanhGia[trangThai]}
      </Badge>
    ),
  },
];

/** The unit's members in one period, whom their head evaluates. */
export default function DanhGiaDonVi() {
  const round = useChoice(() => rowsOf(getManyDotDanhGia()), { label: 'tenDot', value: '_id' });
  // Waits for the rounds. With none chosen it gives an empty list and sends no request.
  const members = useLoad(async () => (round.value ? rowsOf(getNhanSuKS(round.value)) : []), [round.value], {
    after: round,
  });
  const search = useListSearch(translate('tavlo:Search'));
  // The search is emptied along with the change, or a name typed for the last round would hide
  // members of the new one.
  const chooseRound: typeof round.choose = (id) => {
    search.change('');
    round.choose(id);
  };

  const openSheet = (member: StaffEvaluationSummaryRow) => {
    // The sheet needs the whole round and not just its id, so a tap without one does nothing.
    if (!round.chosen) return;
    // The sheet opens for reading unless it is the unit's turn. Passing nhanSu is what makes that
    // screen work for the unit instead of the person.
    navigateScreen(APP_SCREEN.DETAILDANHGIACANHAN, {
      data: round.chosen,
      nhanSu: member,
      isDisabled: !isTurnOf('donVi', member.trangThai),
      onRefresh: members.renew,
    });
  };
  // Hands over all loaded members, including those that the search hides at the moment.
  const openSummary = () =>
    navigateScreen(APP_SCREEN.PHIEUTONGHOPKETQUA, {
      dsNhanSu: members.data ?? [],
      idDot: round.value ?? '',
      onRefresh: members.renew,
    });
  // Rows of members in the state CHUA_DANH_GIA cannot be pressed, so openSheet is not reached for
  // them.
  return (
    <ScreenFrame
      title={translate('tavlo:Unit_review')}
      search={search}
      right={
        <MenuComponent
          listFunction={[{ title: 'Xem phiếu tổng hợp', isDisabled: !members.data?.length, onPress: openSummary }]}
        />
      }
    >
      <ChoiceFilter choice={{ ...round, choose: chooseRound }} name="Đợt đánh giá" marginBottom={16} />
      <Loaded of={members}>
        {(rows) => (
          <Table
            fillsScreen
            columns={columns}
            rows={rows.filter(({ hoTen }) => matchesSearch(hoTen, search.typed))}
            refreshControl={<PullToReload of={members} />}
            canPress={({ trangThai }) => trangThai !== ETrangThaiDanhGia.CHUA_DANH_GIA}
            onPress={openSheet}
          />
        )}
      </Loaded>
    </ScreenFrame>
  );
}
