/*
 * Sends the same text twice while the history holds one matching row: the first try is answered,
 * the second is not.
 */
import { MESSAGE_CODE } from '@/network/http/messages';
import type { Answer, ApiResult } from '@/network/http/types';

import { sendOnce } from './sendOnce';

type Row = { _id: string; text: string; createdAt: string };

it('doesn’t take what had arrived before for the same that is sent again and gets lost', async () => {
  const row = { _id: '1', text: 'Wifi rất chậm', createdAt: new Date().toISOString() };
  const send = (answer: ApiResult<Answer<Row>>) =>
    sendOnce(
      { text: row.text },
      {
        send: () => Promise.resolve(answer),
        history: () => Promise.resolve({ data: { result: [row] } }),
        content: ['text'],
        message: MESSAGE_CODE.THEM_MOI,
      },
    );
  const lost = { status: false, code: 500, msg: '', isUnanswered: true } as const;
  // This marks id 1 as arrived. Otherwise the lost try would find that row, created within the
  // last hour, and pass for a success.
  await send({ status: true, code: 200, data: { data: row } });
  expect(await send(lost)).toBe(lost);
});
