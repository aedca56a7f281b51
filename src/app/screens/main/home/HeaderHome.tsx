/*
 * Builds the top of the home page: the person's details with a bell beside them, and the face
 * reminder below. The details come from the account passed in, while the bell loads its own count
 * and hands the means to reload it to the notification screen. If the details can't be drawn, a
 * notice with a retry takes their place and the bell stays usable.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ErrorBoundary } from '@/common/components/screen/ErrorBoundary';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { Enter } from '@/common/components/screen/Enter';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import type { Account } from '@/core/store/types';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { recordOf } from '@/network/calls/answers';
import { getNotiByPage } from '@/network/calls/notifications';
import { Pressable } from '@/platform/kit/Pressable';
import { Picture } from '@/platform/Picture';

import { FaceReminder } from '../personal/FaceReminder';
import { useSection } from './refresh';
import { ViewInfo } from './ViewInfo';

type Props = { account: Account | null; loading: boolean };

/** Who is signed in, and whether notifications wait. */
export function HeaderHome({ account, loading }: Props) {
  // The header reaches under the status bar, so the inset is added to its padding: with an inset
  // of 47 the content begins at 55.
  const { top } = useSafeAreaInsets();
  return (
    <Enter from="below" style={[styles.header, { paddingTop: top + 8 }]}>
      <View style={styles.row}>
        <ErrorBoundary of={account} renderFailure={(retry) => <MissingInfo onRetry={retry} />}>
          <ViewInfo account={account} loading={loading} />
        </ErrorBoundary>
        <Bell />
      </View>
      <FaceReminder account={account} color="white" />
    </Enter>
  );
}

/**
 * Takes the free width of the row, which keeps the bell at the right edge when the details are
 * missing.
 */
const MissingInfo = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.missing}>
    <NotLoaded what={translate('tavlo:Personal_information')} color="white" onRetry={onRetry} />
  </View>
);

/**
 * Asks for a page of one entry, since only the unread count that comes with it is used.
 */
async function countUnread() {
  const page = await recordOf(getNotiByPage({ limit: 1, page: 1 }));
  // Undefined is passed on, so that having no answer stays distinct from having nothing unread. A
  // page that is null or lacks the count gives 0.
  return page === undefined ? undefined : (page?.unread ?? 0);
}

function Bell() {
  // Until there is a count, the bell looks as it does with nothing unread.
  const { data: unread = 0, reload } = useSection(countUnread);

  const openNotifications = () => {
    trackEvent(MixPanelEvent.BUTTON_THONG_BAO);
    // The screen receives reload as a parameter, so it can have the bell count again after
    // notifications were read.
    navigateScreen(APP_SCREEN.THONGBAO, { getAmountUnread: reload });
  };
  // With 3 unread the spoken value is "3 chưa đọc"; with 0 there is none, and the still icon
  // replaces the moving picture.
  return (
    <Pressable
      hitSlop={12}
      accessibilityLabel={translate('tavlo:Notice_t')}
      accessibilityValue={{ text: unread ? `${unread} chưa đọc` : undefined }}
      onPress={openNotifications}
    >
      {unread > 0 ? (
        <Picture source={ThemeResources.images.bellAni} style={styles.bell} />
      ) : (
        <ItemIconSVG title="bell" color="white" {...BELL} />
      )}
    </Pressable>
  );
}

/**
 * One size for both forms of the bell, so the row doesn't shift when the count arrives.
 */
const BELL = { width: 24, height: 24 };
const styles = StyleSheet.create({
  header: { gap: 8, paddingHorizontal: WIDTH(16), paddingBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  missing: { flex: 1 },
  bell: BELL,
});
