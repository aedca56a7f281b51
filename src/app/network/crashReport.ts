import { displayName } from '@/core/store/displayName';
import { store } from '@/core/store/store';
import type { Account } from '@/core/store/types';
import { crashReports } from '@/platform/crashReports';
import { isIos } from '@/platform/device';
import { settings } from '@/platform/settings';

import { notiToTele } from './calls/outside';

/** Tells the developers of a failure. Ends quietly when they can't be reached. */
export async function reportCrash(error: unknown, componentStack?: string | null) {
  crashReports.capture(error);
  const { botToken, chatId } = settings.crashChat;
  if (!botToken || !componentStack) return;
  const text = crashText(String(error), componentStack, store.getState().app.account);
  await notiToTele(botToken, { chat_id: chatId, text }).catch(() => {});
}

/** For what was thrown where nothing throws: a mistake of the app. Whoever waited goes on without an answer. */
export function reportMistake(error: unknown): undefined {
  // oxlint-disable-next-line no-console -- whoever writes the code looks there
  if (__DEV__) console.error(error);
  void reportCrash(error, error instanceof Error ? error.stack : undefined);
}

// Errors of the navigator and of requests quote route parameters, addresses and headers.
const privateParts = [
  /[{[].*[}\]]/gs,
  /\?[^\s)'"]*=[^\s)'"]*/g,
  /\b(Bearer|Basic)\s+\S+/gi,
  // A JSON web token wherever it stands.
  /\beyJ[\w-]+(\.[\w-]*)*/g,
];

const withoutPrivateParts = (text: string) => privateParts.reduce((rest, part) => rest.replace(part, '…'), text);

/** Who met the crash, where, and nothing that opens an account. */
const crashText = (error: string, componentStack: string, account: Account | null) =>
  [
    `${displayName(account)} - ${account?.username ?? ''}`,
    withoutPrivateParts(error),
    `Platform: ${isIos ? 'Iphone' : 'Android'}`,
    `Chi tiết${withoutPrivateParts(componentStack)}`,
  ].join('\n');
