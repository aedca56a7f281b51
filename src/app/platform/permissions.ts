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

/**
 * Asks on Android, after explaining why to somebody who refused before. iOS and browsers ask by themselves at the first
 * use, with the text that the build gives, so there the answer is always true.
 */
export async function askPermission(
  permission: keyof typeof names,
  why: Rationale,
  /** The explanation was answered with its negative button. */
  onCancel?: () => void,
): Promise<boolean> {
  if (Platform.OS !== 'android' || !NEEDED[permission](Platform.Version)) return true;
  const name = names[permission];
  if (await PermissionsAndroid.check(name)) return true;
  // Given the explanation, `request` asks the system whatever the person answers to it, and a second refusal is final.
  const native = TurboModuleRegistry.getEnforcing<NativePermissions>('PermissionsAndroid');
  if ((await native.shouldShowRequestPermissionRationale(name)) && !(await agreesTo(why, onCancel))) return false;
  return (await PermissionsAndroid.request(name)) === PermissionsAndroid.RESULTS.GRANTED;
}

const agreesTo = (why: Rationale, onCancel?: () => void) =>
  new Promise<boolean>((answer) => {
    const refuse = () => answer(false);
    const cancel = () => {
      onCancel?.();
      refuse();
    };
    const buttons = [
      { text: why.buttonNeutral, onPress: refuse },
      { text: why.buttonNegative, onPress: cancel },
      { text: why.buttonPositive, onPress: () => answer(true) },
    ].filter(({ text }) => text);
    Alert.alert(why.title, why.message, buttons, { cancelable: true, onDismiss: refuse });
  });
