import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { AppState } from 'react-native';
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';

import { randomText } from './randomText';
import type { KeyValueStore } from './types';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

/**
 * The encrypted store of this id. Its key is made on this phone, whose key store keeps it. What can't be opened any more
 * starts empty, such as a backup on another phone; while the key is out of reach, every use of the store throws.
 */
export function openStore(id: string): KeyValueStore {
  let opened: MMKV | undefined;
  const store = () => (opened ??= open(id));
  return {
    getString: (name) => store().getString(name),
    set: (name, text) => store().set(name, text),
    remove: (name) => void store().remove(name),
    onChangedElsewhere() {},
  };
}

function open(id: string) {
  // AES-256 takes 32 bytes.
  const openWith = (encryptionKey: string) => createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });
  const known = readKey(id);
  const store = known && attempt(() => openWith(known));
  if (store) return store;

  attempt(() => deleteMMKV(id));
  const key = randomText(32, LETTERS);
  // Where the key can't be kept, the store lasts until the app ends.
  attempt(() => setItem(id, key, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }));
  return openWith(key);
}

/**
 * iOS also starts the app in the background, even before the phone was first unlocked, and then keeps the key to itself.
 * Only a key that can't be read with somebody before the app is lost.
 */
function readKey(id: string) {
  try {
    return getItem(id);
  } catch (locked) {
    if (AppState.currentState !== 'active') throw locked;
    return null;
  }
}

function attempt<T>(work: () => T): T | undefined {
  try {
    return work();
  } catch {
    return undefined;
  }
}
