/**
 * Takes the pages of a list one after another and leaves out the rows that an earlier one had: when something new
 * arrives between two pages, the last rows of the first come again. Rows without a key all stay.
 */
export function dropRepeats<Row>(keyOf: (row: Row) => unknown) {
  const known = new Set<unknown>();
  return (page: Row[]) => {
    const rows = page.filter((row) => !known.has(keyOf(row)));
    for (const key of rows.map(keyOf)) if (key) known.add(key);
    return rows;
  };
}

export const idOf = (row: unknown) => (row as { _id?: string })._id;
