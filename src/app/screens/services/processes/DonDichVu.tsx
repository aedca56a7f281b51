/*
 * Lists the services that match the typed search and turns a press on one into a new request. The
 * press first asks for the periods of that service: a single one leads straight to the request,
 * several are kept in `choice` so that the modal can ask, and none or a failed answer ends in a
 * toast. Both ways to a request meet in `open`, which shows its screen, but they hand that screen
 * different callbacks. The search and the list of requests belong to the parent, which hears of
 * changes through the two callbacks.
 */
import { useState } from 'react';

import { AddPlus, endsAboveAddPlus } from '@/common/components/buttons/AddPlus';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import type { ListSearch } from '@/common/components/search/useListSearch';
import { translate } from '@/core/i18n/translate';
import { Dot } from '@/common/components/screen/HeaderButton';
import { LoadingComponent } from '@/core/loading/LoadingComponent';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenParams } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';
import { useIsThere } from '@/core/utils/hooks';
import { showToastError } from '@/core/utils/interaction';
import { WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import { rowsOf } from '@/network/calls/answers';
import { dsKhaiBaoQuyTrinh } from '@/network/calls/processes';
import type { PageQuery } from '@/network/http/types';
import type { ServiceProcess } from '@/network/records/processes';

import { ItemKhaiBaoQuyTrinh } from './ItemKhaiBaoQuyTrinh';
import { ModalDotQuyTrinh } from './ModalDotQuyTrinh';
import { createRequest, type MadeRequest, type PeriodChoice, periodsFor } from './startRequest';

type Props = {
  search: ListSearch;
  /** Shows another tab, with its newest state. */
  onIndexChange: (index: number) => void;
  /** The requests are no longer those that were loaded. */
  onRequestsChange: () => void;
};

/**
 * Spread into the query beside `page`, `limit` and `filters`, so a key of the same name here would
 * replace the page or the limit.
 */
const forStudents: PageQuery = {
  sort: { order: -1 },
  condition: { linhVuc: 'Dịch vụ hành chính', active: true },
};
// Research is declared on screens of its own.
const forStaff: PageQuery = { condition: { phanHe: { $not: { $in: ['QUAN_LY_KHOA_HOC'] } }, active: true } };

/** The services to ask for. A press on one makes a request of it. */
export function DonDichVu({ search, onIndexChange, onRequestsChange }: Props) {
  const { isStaff } = useAccount();
  const [choice, setChoice] = useState<PeriodChoice>();
  const isThere = useIsThere();
  // The loader reads `isStaff` and `search.typed`, so both stand in the dependencies too: without
  // them the list would go on showing services for the old text or the other kind of account.
  const services = usePagedList(
    (page, limit) =>
      rowsOf(
        dsKhaiBaoQuyTrinh(
          {
            page,
            limit,
            ...(isStaff ? forStaff : forStudents),
            filters: [{ field: 'ten', operator: 'contain', values: [search.typed] }],
          },
          isStaff,
        ),
      ),
    [isStaff, search.typed],
  );

  // The callbacks are spread last, so they win over any of the same name in the params of the made
  // request.
  const open = (
    { params }: MadeRequest,
    onSent: Pick<ScreenParams['CACBUOCKHAIBAO'], 'onIndexChange' | 'refreshLichSu'>,
  ) => navigateScreen(APP_SCREEN.CACBUOCKHAIBAO, { ...params, ...onSent });
  // `send` ends with undefined where it made no request itself: the person has left, a toast was
  // shown, or the modal now has to ask for the period.
  const { save: start, isSaving: isStarting } = useSaveForm({
    send: async (process: ServiceProcess) => {
      // No list at all and an empty list mean different things here: the first gives the general
      // error, the second says that there is no period.
      const periods = await periodsFor(process);
      // A parent may act for another child by now.
      if (!isThere.current) return undefined;
      // With one period, say `p1`, the request is made for it without asking. With two, nothing is
      // made yet, and `choice` brings up the modal.
      if (periods?.length === 1) return createRequest(process, periods[0]!._id);
      if (!periods) showToastError(translate('tavlo:Da_co_loi_xay_ra'));
      else if (periods.length) setChoice({ process, periods });
      else showToastError(translate('tavlo:No_batch'));
      return undefined;
    },
    refresh: onRequestsChange,
    // `onIndexChange` is enough here: the parent's version switches the tab and renews the
    // requests as well. A request made through the modal gets `refreshLichSu` instead, which
    // renews the list and leaves the tab as it is.
    next: (made) => open(made, { onIndexChange }),
  });

  return (
    <>
      <PagedList
        list={services}
        contentContainerStyle={{ paddingTop: 0, ...endsAboveAddPlus }}
        renderItem={({ item }) => <ItemKhaiBaoQuyTrinh data={item} onPress={() => void start(item)} />}
      />
      <AddPlus
        ref={search.sign}
        label={[translate('tavlo:Search'), search.typed].filter(Boolean).join(': ')}
        customIcon={
          <>
            <VectorIcon icon="search_normal" size={WIDTH(24)} color="white" />
            {search.typed !== '' && <Dot />}
          </>
        }
        onAdd={search.open}
      />
      {choice && (
        <ModalDotQuyTrinh
          {...choice}
          refresh={onRequestsChange}
          onClose={() => setChoice(undefined)}
          onMade={(made) => {
            // The modal is drawn for as long as `choice` is set, so it has to be cleared here:
            // opening the other screen doesn't do it.
            setChoice(undefined);
            open(made, { refreshLichSu: onRequestsChange });
          }}
        />
      )}
      <LoadingComponent loading={isStarting} />
    </>
  );
}
