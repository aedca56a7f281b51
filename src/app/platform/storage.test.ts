/*
 * Runs openStore against a key store and encrypted files kept in maps, which outlive each store,
 * so opening an id again acts as a restart. The tests take away the key, change it or lock it, and
 * look whether the text survives.
 */
import { AppState } from 'react-native';

import { openStore } from './storage';

let mockIsLocked = false;
const mockKeys = new Map<string, string>();
const mockFiles = new Map<string, { key: string; values: Map<string, string> }>();

jest.mock('expo-secure-store', () => ({
  getItem: (name: string) => {
    if (mockIsLocked) throw new Error('User interaction is not allowed');
    return mockKeys.get(name) ?? null;
  },
  setItem: (name: string, value: string) => mockKeys.set(name, value),
}));
jest.mock('react-native-mmkv', () => ({
  deleteMMKV: (id: string) => mockFiles.delete(id),
  createMMKV: ({ id, encryptionKey: key }: { id: string; encryptionKey: string }) => {
    const file = mockFiles.get(id) ?? { key, values: new Map<string, string>() };
    mockFiles.set(id, file);
    // A wrong key has to throw, since that is what makes open delete the file and begin with a new
    // key.
    if (key.length !== 32 || key !== file.key) throw new Error('This key opens nothing');
    return { getString: (name: string) => file.values.get(name), set: file.values.set.bind(file.values) };
  },
}));

afterEach(() => {
  mockIsLocked = false;
});

it('keeps what it holds over a restart, and starts empty where its key is lost', () => {
  openStore('a').set('token', 'secret');
  expect(openStore('a').getString('token')).toBe('secret');

  // Long enough to pass the length check, so it fails only because it differs from the file's key.
  mockKeys.set('a', 'x'.repeat(32));
  expect(openStore('a').getString('token')).toBeUndefined();
  openStore('a').set('token', 'secret');
  mockKeys.clear();
  expect(openStore('a').getString('token')).toBeUndefined();
});

it('keeps what it holds while the phone keeps the key to itself, unless somebody has the app before them', () => {
  openStore('b').set('token', 'secret');
  mockIsLocked = true;
  AppState.currentState = 'background';
  // Doesn't throw yet: the key is read at the first use, and a failed use is tried anew at the
  // next.
  const store = openStore('b');
  expect(() => store.getString('token')).toThrow('not allowed');
  expect(() => store.set('token', 'other')).toThrow('not allowed');
  mockIsLocked = false;
  expect(store.getString('token')).toBe('secret');

  mockIsLocked = true;
  // In front, an unreadable key counts as lost, so the file is deleted.
  AppState.currentState = 'active';
  expect(openStore('b').getString('token')).toBeUndefined();
});
