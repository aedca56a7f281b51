type AnyRecord = Record<string, unknown>;

/** Lists from which nulls were taken out: what the gateway sent was longer. */
const shortened = new WeakSet<readonly unknown[]>();

/** Whether a page is the last one: fewer rows came than were asked for. */
export const isShort = (rows: readonly unknown[], limit: number) => rows.length < limit && !shortened.has(rows);

/**
 * What an answer's text says, or the text itself when it isn't JSON. The gateway writes null for whatever a record lacks,
 * and its lists can hold null in place of a record or a file. Here both end, so that nobody further up has to expect
 * them. Only the answer's own fields keep their null, which says that there is no record.
 */
export function readAnswer(text: string): unknown {
  try {
    const answer = JSON.parse(text) as unknown;
    return isRecord(answer) ? mapRecord(answer, (value) => value && withoutNulls(value)) : withoutNulls(answer);
  } catch {
    return text;
  }
}

// Copies: to change a long answer in place takes several times as long.
function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return listWithoutNulls(value);
  // A record keeps the key of a null: laid over an older record, it empties the field there too.
  return isRecord(value) ? mapRecord(value, withoutNulls) : (value ?? undefined);
}

function listWithoutNulls(list: unknown[]) {
  // Among numbers a null holds the place of one. Among addresses it tells of a file that never arrived.
  const hasNumbers = list.some((entry) => typeof entry === 'number');
  const found = hasNumbers || !list.includes(null) ? list : list.filter((entry) => entry !== null);
  const copy = found.map((entry) => entry && withoutNulls(entry));
  if (copy.length < list.length) shortened.add(copy);
  return copy;
}

const isRecord = (value: unknown): value is AnyRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function mapRecord(record: AnyRecord, change: (value: unknown) => unknown) {
  const copy: AnyRecord = {};
  for (const key of Object.keys(record)) copy[key] = change(record[key]);
  return copy;
}
