import { PermissionsAndroid, Platform, type Rationale, type TurboModule, TurboModuleRegistry } from 'react-native';

import { Alert } from './alert';

const names = {
  camera: 'android.permission.CAMERA',
  notifications: 'android.permission.POST_NOTIFICATIONS',
  storage: 'android.permission.WRITE_EXTERNAL_STORAGE',
} as const;

/** Newer Androids let every app save files of its own; older ones show notifications unasked. */
const NEEDED: Record<keyof typeof names, (version: number) => boolean> = {
  camera: () => true,
  notifications: (version) => version >= 33,
  storage: (version) => version < 30,
};

interface NativePermissions extends TurboModule {
  /** True after a refusal, while the system would ask once more. */
  shouldShowRequestPermissionRationale(permission: string): Promise<boolean>;
}

/** What came of asking: the system's answer, or how the explanation before it was declined. */
type Answer = 'granted' | 'refused' | 'postponed' | 'cancelled';

/**
 * Asks on Android, after explaining why to somebody who refused before. iOS and browsers ask by themselves at the first
 * use, with the text that the build gives, so there it always counts as granted.
 */
export async function askPermission(permission: keyof typeof names, why: Rationale): Promise<Answer> {
  if (Platform.OS !== 'android' || !NEEDED[permission](Platform.Version)) return 'granted';
  const name = names[permission];
  if (await PermissionsAndroid.check(name)) return 'granted';
  // Given the explanation, `request` asks the system whatever the person answers to it, and a second refusal is final.
  const native = TurboModuleRegistry.getEnforcing<NativePermissions>('PermissionsAndroid');
  const declined = (await native.shouldShowRequestPermissionRationale(name)) && (await explain(why));
  if (declined) return declined;
  return (await PermissionsAndroid.request(name)) === PermissionsAndroid.RESULTS.GRANTED ? 'granted' : 'refused';
}

const explain = (why: Rationale) =>
  new Promise<'postponed' | 'cancelled' | undefined>((answer) => {
    const postpone = () => answer('postponed');
    const buttons = [
      { text: why.buttonNeutral, onPress: postpone },
      { text: why.buttonNegative, onPress: () => answer('cancelled') },
      { text: why.buttonPositive, onPress: () => answer(undefined) },
    ].filter(({ text }) => text);
    Alert.alert(why.title, why.message, buttons, { cancelable: true, onDismiss: postpone });
  });
