import { PermissionsAndroid, Platform, type Rationale } from 'react-native';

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

/**
 * Asks on Android, after explaining why. iOS and browsers ask by themselves at the first use, with the text that
 * the build gives, so there the answer is always true.
 */
export async function askPermission(permission: keyof typeof names, why: Rationale): Promise<boolean> {
  if (Platform.OS !== 'android' || !NEEDED[permission](Platform.Version)) return true;
  const name = names[permission];
  if (await PermissionsAndroid.check(name)) return true;
  return (await PermissionsAndroid.request(name, why)) === PermissionsAndroid.RESULTS.GRANTED;
}
