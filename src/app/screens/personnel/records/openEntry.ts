import { app, renderScreen } from '@/testing/renderScreen';

import { recordForm } from './RecordForm';
import type { RecordKey } from './recordKinds';

type Options = { /** How the gateway has it by now. */ now?: object; onRefresh?: () => void };

/** For tests: the form of an entry that the gateway has. */
export async function openEntry(key: RecordKey, item: object, { now = item, onRefresh }: Options = {}) {
  await app.gateway.fault({ path: '/tcns/*/me/page', body: { success: true, data: { result: [now] } } });
  return renderScreen(recordForm(key), { as: 'gv001', params: { idUser: 'record', item, onRefresh } });
}
