import type { Answer, ApiResult, Page } from '../http/types';
import { recordOf, rowsOf } from './answers';

type Class = { ten?: string; status?: string };
const row: Class = { ten: 'K66', status: 'open' };
const result = <Payload>(data: Answer<Payload>): ApiResult<Answer<Payload>> => ({ status: true, code: 200, data });
const failure: ApiResult<Answer<Class>> = { status: false, code: 500, msg: 'Lỗi' };

test.each<[string, unknown, Class[] | undefined]>([
  ['a result', result({ data: [row] }), [row]],
  ['a result with a page', result<Page<Class>>({ data: { result: [row], total: 1 } }), [row]],
  ['an answer', { data: [row] }, [row]],
  ['an answer with a page', { data: { result: [row] } }, [row]],
  ['a payload', [row], [row]],
  ['a page', { result: [row] }, [row]],
  ['a result without a payload', result({}), []],
  ['an answer whose payload is null', { data: null }, []],
  ['no payload', null, []],
  ['an empty page', { total: 0 }, []],
  ['a failure', failure, undefined],
  ['nothing', undefined, undefined],
])('rows of %s', async (_, given, rows) => {
  expect(await rowsOf(Promise.resolve(given))).toEqual(rows);
});

test.each<[string, unknown, Class | null | undefined]>([
  ['a result', result({ data: row }), row],
  ['an answer', { data: row }, row],
  ['a payload', row, row],
  ['a result without a payload', result({}), null],
  ['an answer without a payload', { success: true }, null],
  ['no payload', null, null],
  ['a failure', failure, undefined],
  ['nothing', undefined, undefined],
])('the record of %s', async (_, given, record) => {
  expect(await recordOf(Promise.resolve(given))).toEqual(record);
});
