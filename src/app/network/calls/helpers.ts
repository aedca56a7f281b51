import type { Endpoint } from '../endpoints';
import { MESSAGE_CODE, type MessageCode } from '../http/messages';
import { pathSegment } from '../http/query';
import { NetWorkService } from '../http/service';
import type { Answer, ApiResult, Page, PageQuery, RequestOptions } from '../http/types';
import type { Draft } from '../records/common';

// A call function reads like this:
//
//   export const getChiTietThongBao = (id: string) =>
//     asResult<NotificationRecord>(get(path`${API_ENDPOINTS.NOTIFICATION}/${id}/me`));

type Call = Promise<ApiResult | undefined>;

export const get = (url: string, query?: object, options?: RequestOptions): Call =>
  NetWorkService.Get({ url, params: query }, options);

export const post = (url: string, body?: unknown, message?: MessageCode): Call =>
  NetWorkService.Post({ url, body }, { message });

export const put = (url: string, body?: unknown, message?: MessageCode): Call =>
  NetWorkService.Put({ url, body }, { message });

export const del = (url: string, message?: MessageCode): Call => NetWorkService.Delete({ url }, { message });

// What a call hands back. Neighbours differ by one `data`, so each form has a type of its own; `rowsOf` and `recordOf`
// read them all.

/** All of it: test `status`, then read the payload from `data.data`. */
export const asResult = <Payload>(call: Call) => call as Promise<ApiResult<Answer<Payload>> | undefined>;

/** The gateway's answer, or nothing after a failure: read the payload from `data`. */
export const asBody = async <Payload>(call: Call) => (await call)?.data as Answer<Payload> | undefined;

/** The payload itself: null when there is none, nothing after a failure. */
export const asPayload = async <Payload>(call: Call) => {
  const answer = await asBody<Payload>(call);
  return answer && (answer.data ?? null);
};

/**
 * For records that come in several shapes: lays over each, alone or in a list, what `shape` makes of it. They are the
 * answer's own, and nobody has them yet.
 */
export async function inOneShape<Raw extends object>(call: Call, shape: (record: Raw) => object) {
  const result = await call;
  const payload = (result?.data as Answer<Raw | Raw[]> | undefined)?.data;
  const records = (payload as Page<Raw> | undefined)?.result ?? payload ?? [];
  for (const record of [records].flat() as Raw[]) Object.assign(record, shape(record));
  return result;
}

/**
 * Writes an operation's address: an endpoint, then fixed text and values. Values may come from a QR code or a
 * notification, so each stays within its own segment of the path. Slashes are kept as written, double ones too.
 */
export const path = (texts: TemplateStringsArray, endpoint: Endpoint | `/${string}`, ...values: (string | number)[]) =>
  texts
    .slice(2)
    .reduce((url, text, index) => url + pathSegment(values[index] ?? '') + text, texts[0] + endpoint + texts[1]);

/** Records that are listed by the page and edited one by one. A silent one tells neither additions nor changes. */
export const collection = <Row>(
  endpoint: Endpoint,
  { addTo = endpoint, silent = false }: { addTo?: Endpoint; silent?: boolean } = {},
) => ({
  list: (query: PageQuery) => asBody<Page<Row>>(get(`${endpoint}/page`, query)),
  add: (record: Draft<Row>) => asResult<Row>(post(addTo, record, silent ? undefined : MESSAGE_CODE.THEM_MOI)),
  update: (record: Draft<Row>, id: string) =>
    asResult<Row>(put(path`${endpoint}/${id}`, record, silent ? undefined : MESSAGE_CODE.CAP_NHAT)),
  remove: (id: string) => asResult(del(path`${endpoint}/${id}`, MESSAGE_CODE.XOA)),
});

type Narrowing = Pick<PageQuery, 'condition'>;

/** A list to choose from, such as all nationalities. */
export const catalogue =
  <Row>(endpoint: Endpoint) =>
  (query?: Narrowing) =>
    asResult<Row[]>(get(endpoint, query));

/** The same for the catalogues that hand back the gateway's answer. */
export const catalogueBody =
  <Row>(endpoint: Endpoint) =>
  (query?: Narrowing) =>
    asBody<Row[]>(get(endpoint, query));
