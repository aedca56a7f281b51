/*
 * Shows the person's notifications page by page, filtered by time, and marks them as read.
 * `filter` decides what `usePagedList` asks for; the rows it returns are overlaid with `readHere`
 * before they are drawn, so a row can count as read while the loaded data still says otherwise.
 * Pressing a row marks it and opens it, without one waiting for the other. Coming back from the
 * detail screen or an article loads the list anew in silence.
 */
import { useState } from 'react';

import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TYPE_NOTIFICATION } from '@/core/constants/core';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { FuntionAler } from '@/core/utils/interaction';
import { useToday } from '@/core/utils/useClock';
import { rowsOf } from '@/network/calls/answers';
import { getNotiByPage, postReadAllNotification, postReadOneNotification } from '@/network/calls/notifications';
import type { NotificationRecord } from '@/network/records/notifications';

import { FilterView } from './FilterView';
import { ItemTab } from './ItemTab';
import { openAnnounced } from './openAnnounced';
import { createdWithin } from './timeFilter';

/** The person's notifications, the newest first. */
export default function ThongBao({ route: { params } }: ScreenProps<'THONGBAO'>) {
  const { getAmountUnread } = params;
  // Position in `ARRAY_FILTER`; 0 asks for all times.
  const [filter, setFilter] = useState(0);
  const today = useToday();
  // Is `false` for choice 0 and today's day otherwise. As a dependency of the list it loads
  // "today" again after midnight, while the unfiltered list is left alone.
  const day = filter > 0 && today;
  // What was read here loses its mark at once, before the list has loaded anew.
  const [readHere, setReadHere] = useState<string[]>([]);
  const notifications = usePagedList(
    (page, limit) => rowsOf(getNotiByPage({ ...createdWithin(filter), limit, page, sort: { createdAt: -1 } })),
    // oxlint-disable-next-line react/exhaustive-deps -- all but the first choice ask for others on the next day
    [filter, day],
    { endsAtEmptyPage: true },
  );

  // The id is remembered only when the gateway accepted it, so a failed attempt keeps its badge
  // and is sent again on the next press. The unread count is asked for either way.
  const markRead = async ({ _id }: NotificationRecord) => {
    const answer = await postReadOneNotification({ notificationId: _id });
    if (answer?.status) setReadHere((ids) => [...ids, _id]);
    getAmountUnread?.();
  };
  // Covers the rows loaded so far through `readHere`, so that they change at once. The silent
  // reload then brings the gateway's own state for the list.
  const markAllRead = async () => {
    const answer = await postReadAllNotification();
    if (answer?.status) setReadHere((ids) => [...ids, ...(notifications.data ?? []).map(({ _id }) => _id)]);
    getAmountUnread?.();
    void notifications.reload({ silent: true });
  };
  const open = (notification: NotificationRecord) => {
    // Gets the overlaid row, so one marked here isn't sent twice. A record without `read` is sent
    // too, although `ItemTab` shows no badge for it.
    if (!notification.read) void markRead(notification);
    return openNotification(notification, () => void notifications.reload({ silent: true }));
  };

  return (
    <ScreenFrame title={translate('tavlo:Notice_t')}>
      <FilterView
        filter={filter}
        onChangeTimeFilter={setFilter}
        onReadAllNotif={() =>
          FuntionAler(
            translate('tavlo:Notice_t'),
            translate('tavlo:Mark_all_notifications_as_read'),
            undefined,
            () => void markAllRead(),
          )
        }
      />
      <PagedList
        list={notifications}
        data={(notifications.data ?? notifications.earlier)?.map((row) =>
          readHere.includes(row._id) ? { ...row, read: true } : row,
        )}
        renderItem={({ item }) => <ItemTab itemTab={item} onReadNoti={() => open(item)} />}
      />
    </ScreenFrame>
  );
}

/**
 * `openAnnounced` goes first and answers `undefined` when the notification is neither about a
 * survey nor an article. Only then does the detail screen open, which is why it must not return
 * `undefined` after opening something.
 */
function openNotification(item: NotificationRecord, funGoBack: () => void) {
  const { oneSignalData } = item;
  // A daily summary of all is about this very list.
  const leadsHere = oneSignalData?.notifType === TYPE_NOTIFICATION.DAILY_NOTIF_ALL && !oneSignalData.idLopTinChi;
  return (
    openAnnounced(item, navigateScreen, funGoBack) ??
    navigateScreen(APP_SCREEN.CHITIETTHONGBAO, { item, hideDetailBtn: leadsHere, funGoBack })
  );
}
