import { Linking } from 'react-native';

import { fileStore } from './fileStore';
import { escaped } from './html/addresses';

/** Hands an address to the system; false when nothing on the phone opens it. Callers judge the address first. */
export async function openUrl(address: string): Promise<boolean> {
  const [, ownFile] = /^file:\/\/(.*)/.exec(address) ?? [];
  try {
    // Phones open no address of an app's own file, such as one that was just picked, but the file itself.
    await (ownFile ? fileStore.openDocument(decodeURIComponent(ownFile)) : Linking.openURL(escaped(address)));
    return true;
  } catch {
    return false;
  }
}
