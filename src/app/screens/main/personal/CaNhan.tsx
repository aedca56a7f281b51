/*
 * Shows the personal tab: the account's details, the functions open to this person, and the way to
 * sign out. The account comes from `usePerson`, and the list of functions is worked out anew from
 * it at each drawing. Signing out goes from a question to `signOut`, which keeps a cover over the
 * app until the session call has finished. The settings sheet stays mounted and is told by a flag
 * whether it is open.
 */
import { Portal } from '@gorhom/portal';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingWithLogo } from '@/common/components/buttons/LoadingWithLogo';
import { usePerson } from '@/common/components/load/usePerson';
import { ItemChucNang } from '@/common/components/menu/ItemChucNang';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { ErrorBoundary } from '@/common/components/screen/ErrorBoundary';
import { FailedView } from '@/common/components/screen/FailedView';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { lostMarks } from '@/core/globals';
import { translate } from '@/core/i18n/translate';
import { KEY_STORAGE } from '@/core/storage/keys';
import { load } from '@/core/storage/storage';
import type { PortalRole } from '@/core/store/types';
import { ThemeResources } from '@/core/theme/resources';
import { popupCancel } from '@/core/utils/interaction';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { logOutSSO } from '@/network/session';
import { holdNotifications } from '@/platform/holdNotifications';
import { useBackKey } from '@/platform/kit/useBackKey';

import { TabScroll } from '../TabScroll';
import { ItemInfo } from './ItemInfo';
import { functionsOf } from './personalFunctions';
import { SettingModal } from './SettingModal';

/** Who is signed in, and what they can do about their account. */
export function CaNhan() {
  const { account, hasFailed, reload } = usePerson({ mayBeRefused: true });
  // Read from storage once, when the tab mounts; a list stored later is not seen until it mounts
  // again.
  const [portals] = useState(() => load<PortalRole[]>(KEY_STORAGE.LIST_ROLE) ?? []);
  const [areSettingsOpen, setAreSettingsOpen] = useState(false);
  const [isSigningOut, setIsSigningOut] = useState(false);

  // The empty dependency list counts a visit once per mount, not once per drawing.
  useEffect(() => trackEvent(MixPanelEvent.BUTTON_CA_NHAN), []);

  const signOut = async () => {
    // Set before the call, so that the cover is up while the session is being closed.
    setIsSigningOut(true);
    await logOutSSO();
    setIsSigningOut(false);
  };
  // Signs out only on confirmation. The text from `lostMarks` comes before the question, in the
  // same message.
  const askToSignOut = () =>
    popupCancel(translate('tavlo:Notice_t'), lostMarks() + translate('tavlo:Sign_out_?'), () => void signOut());

  // Serves twice: `functionsOf` chooses the rows by it, and `open` receives it when a row is
  // pressed. Until the account is known the person counts as not being staff. A row's title is
  // also its key, so titles must differ.
  const person = { isStaff: account?.isGiaoVien ?? false, portals, openSettings: () => setAreSettingsOpen(true) };
  return (
    <>
      <TabScroll bounces={false}>
        {/* Whatever the record holds, the way out stays. */}
        <ErrorBoundary of={account} renderFailure={(retry) => <FailedView onRetry={retry} />}>
          <ItemInfo account={account} />
        </ErrorBoundary>
        <View style={styles.rows}>
          {hasFailed && <NotLoaded what={translate('tavlo:Account_information')} onRetry={reload} />}
          {functionsOf(person).map(({ title, open }) => (
            <ItemChucNang key={title} content={title} icon={title} onPress={() => open(person)} />
          ))}
          <DangXuat onPress={askToSignOut} />
        </View>
      </TabScroll>
      <SettingModal isOpen={areSettingsOpen} onClose={() => setAreSettingsOpen(false)} />
      {isSigningOut && <SigningOut />}
    </>
  );
}

/** Covers the tab bar too, and holds the back key and notifications: there is no way back. */
function SigningOut() {
  // The empty handler takes the press and does nothing with it.
  useBackKey(() => {});
  // Passed as the effect itself, so a function that it returns serves as the cleanup when the
  // cover goes.
  useEffect(holdNotifications, []);
  return (
    <Portal hostName="AppModal">
      <LoadingWithLogo customStyle={styles.veil} />
    </Portal>
  );
}

/**
 * The translated title is both the button's text and the name by which its icon is looked up, so
 * changing the wording affects the icon too.
 */
function DangXuat({ onPress }: { onPress: () => void }) {
  const title = translate('tavlo:Logout');
  return (
    <BaseButtonNB
      variant="outline"
      alignSelf="stretch"
      marginTop={HEIGHT(12)}
      borderColor="red.600"
      title={title}
      rightIcon={<ItemIconSVG title={title} color="red.600" width={20} height={20} />}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: ThemeResources.colors.white75p },
  rows: { marginTop: HEIGHT(20), paddingHorizontal: WIDTH(16) },
});
