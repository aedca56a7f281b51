import { Linking } from 'react-native';

/** Hands an address to the system; false when nothing on the phone opens it. Callers judge the address first. */
export async function openUrl(address: string): Promise<boolean> {
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
