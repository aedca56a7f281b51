import { app, renderScreen } from '@/testing/renderScreen';

import { recordForm } from './RecordForm';
import type { RecordKey } from './recordKinds';

/** For tests: the form of an entry that the gateway has. */
export async function openEntry(key: RecordKey, item: object, onRefresh?: () => void) {
  await app.gateway.fault({ path: '/tcns/*/me/page', body: { success: true, data: { result: [item] } } });
  return renderScreen(recordForm(key), { as: 'gv001', params: { idUser: 'record', item, onRefresh } });
}
