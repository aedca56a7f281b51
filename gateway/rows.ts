import type { Call } from './routes';

type Row = { _id: string };

let lastId = 0;

/** Puts the body into the list as a new row. */
export function add<Entry extends Row>(rows: Entry[], { body }: Call): Entry {
  const row = { ...body, _id: `new-${++lastId}` } as Entry;
  rows.unshift(row);
  return row;
}

/** Lays the body over the row that the path's ":id" names; nothing when there is none. */
export function change<Entry extends Row>(rows: Entry[], { params, body }: Call): Entry | undefined {
  const row = rows.find(({ _id }) => _id === params.id);
  return row && Object.assign(row, body);
}

/** Takes the row that the path's ":id" names out of the list; nothing when there is none. */
export function drop<Entry extends Row>(rows: Entry[], { params }: Call): Entry | undefined {
  const index = rows.findIndex(({ _id }) => _id === params.id);
  return index < 0 ? undefined : rows.splice(index, 1)[0];
}
