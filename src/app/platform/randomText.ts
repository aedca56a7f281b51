import { getRandomValues } from 'expo-crypto';

/** Text that nobody can guess, made of the alphabet's letters. */
export const randomText = (length: number, alphabet: string) =>
  Array.from(getRandomValues(new Uint8Array(length)), (byte) => alphabet[byte % alphabet.length]).join('');
