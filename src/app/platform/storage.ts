import { createMMKV } from 'react-native-mmkv';

import type { KeyValueStore } from './types';

/** Opens the encrypted store of this id. The key is a UUID; without its dashes it has the 32 bytes that AES-256 takes. */
export function openStore(id: string, key: string): KeyValueStore {
  if (!key)
    throw new Error('EXPO_PUBLIC_STORAGE_KEY is not set: the session can only be kept encrypted (see .env.example).');
  return createMMKV({ id, encryptionKey: key.replaceAll('-', ''), encryptionType: 'AES-256' });
}
