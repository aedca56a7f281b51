import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { createMMKV, deleteMMKV } from 'react-native-mmkv';

import { randomText } from './randomText';
import type { KeyValueStore } from './types';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

/**
 * Opens the encrypted store of this id. Its key is made on this phone, whose key store keeps it. What can't be opened
 * any more starts empty, such as a backup on another phone.
 */
export function openStore(id: string): KeyValueStore {
  // AES-256 takes 32 bytes.
  const open = (encryptionKey: string) => createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });
  const known = attempt(() => getItem(id));
  const store = known && attempt(() => open(known));
  if (store) return store;

  attempt(() => deleteMMKV(id));
  const key = randomText(32, LETTERS);
  // Where the key can't be kept, the store lasts until the app ends.
  attempt(() => setItem(id, key, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }));
  return open(key);
}

function attempt<T>(work: () => T): T | undefined {
  try {
    return work();
  } catch {
    return undefined;
  }
}
