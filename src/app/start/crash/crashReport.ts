import { displayName } from '@/core/store/displayName';
import type { Account } from '@/core/store/types';
import { isIos } from '@/platform/device';

// Errors of the navigator and of requests quote route parameters, addresses and headers.
const privateParts = [
  /[{[].*[}\]]/gs,
  /\?[^\s)'"]*=[^\s)'"]*/g,
  /\b(Bearer|Basic)\s+\S+/gi,
  // A JSON web token wherever it stands.
  /\beyJ[\w-]+(\.[\w-]*)*/g,
];

const withoutPrivateParts = (text: string) => privateParts.reduce((rest, part) => rest.replace(part, '…'), text);

/** What the developers' chat is told of a crash: who met it, where, and nothing that opens an account. */
export const crashText = (error: string, componentStack: string, account: Account | null) =>
  [
    `${displayName(account)} - ${account?.username ?? ''}`,
    withoutPrivateParts(error),
    `Platform: ${isIos ? 'Iphone' : 'Android'}`,
    `Chi tiết${withoutPrivateParts(componentStack)}`,
  ].join('\n');
