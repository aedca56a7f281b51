/*
 * Shows the name of the account in the store, with a button to sign out and one to choose another
 * child. The latter is hidden unless a child's key is in storage, which is read again at each
 * render.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { HeaderReal } from '@/common/components/screen/HeaderReal';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { resetScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { STORAGE_KEY_SSOID_CON } from '@/core/storage/keys';
import { load, remove } from '@/core/storage/storage';
import { displayName } from '@/core/store/displayName';
import { selectAppConfig } from '@/core/store/selectors';
import { popupCancel } from '@/core/utils/interaction';
import { logOutSSO } from '@/network/session';
import { Heading } from '@/platform/kit/Text';

export default function PersonalTab() {
  const { account } = useSelector(selectAppConfig);
  // The sign-out is handed to the popup as a callback, so drawing the popup doesn't start it. Its
  // promise isn't awaited.
  const askToSignOut = () =>
    popupCancel(translate('tavlo:Notice_t'), translate('tavlo:Sign_out_?'), () => void logOutSSO());
  // The stored key is removed before the screens are reset, so the old choice isn't kept for the
  // new start. The token is undefined when there is no account.
  const changeChild = () => {
    remove(STORAGE_KEY_SSOID_CON);
    resetScreen(APP_SCREEN.SWITCHROLE, { isPhuHuynh: true, token: account?.token });
  };
  return (
    <View style={styles.tab}>
      <HeaderReal hideBack title={translate('tavlo:Personal')} />
      <Heading style={styles.name}>{displayName(account)}</Heading>
      <BaseButtonNB
        variant="outline"
        hidden={!load(STORAGE_KEY_SSOID_CON)}
        title={translate('tavlo:Child_change')}
        onPress={changeChild}
      />
      <BaseButtonNB variant="outline" title={translate('tavlo:Logout')} onPress={askToSignOut} />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 }, name: { marginTop: 32, textAlign: 'center' } });
