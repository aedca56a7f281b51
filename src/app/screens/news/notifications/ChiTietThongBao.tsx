import { useEffect, useRef } from 'react';

import { LoadedPage } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { replaceScreen } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/screens';
import { useOnClose } from '@/core/utils/hooks';
import { recordOf } from '@/network/calls/answers';
import { getChiTietThongBao, postReadOneNotification } from '@/network/calls/notifications';

import { openAnnounced } from './openAnnounced';
import { NoticePage, NoticeText, wholeWidth } from './NoticeText';

/** A notification or class notice, whole. */
export default function ChiTietThongBao({ route: { params } }: ScreenProps<'CHITIETTHONGBAO'>) {
  const { item, idNoti = '', hideDetailBtn, funGoBack } = params;
  useOnClose(funGoBack);
  return (
    <ScreenFrame title={translate('tavlo:Detail_t')}>
      {item ? <NoticePage notice={item} hideDetailBtn={hideDetailBtn} /> : <PushedNotice id={idNoti} />}
    </ScreenFrame>
  );
}

/** A notification that was opened outside the app, and so isn't marked as read yet. It leads on as it does in the list. */
function PushedNotice({ id }: { id: string }) {
  const notice = useLoad(async () => {
    const record = await recordOf(getChiTietThongBao(id));
    if (record && !record.read) void postReadOneNotification({ notificationId: id });
    return record;
  }, [id]);
  // Whoever comes back from there, or pulls the page down, stays.
  const hasLedOn = useRef(false);
  useEffect(() => {
    if (!notice.data || hasLedOn.current) return;
    hasLedOn.current = true;
    void openAnnounced(notice.data, replaceScreen);
  }, [notice.data]);
  return (
    <LoadedPage of={notice} style={wholeWidth}>
      {(it) => <NoticeText notice={it} />}
    </LoadedPage>
  );
}
