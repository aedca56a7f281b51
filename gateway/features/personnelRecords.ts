import { withEntries } from '../data/personnelCatalogues';
import { historyOf, historyTables } from '../data/personnelHistory';
import { documentAt } from '../documents';
import type { Call, Fields, Routes } from '../routes';
import { table } from '../table';

/** Files that stand by their title get an address. */
function withFiles<Row extends object>(row: Row, { origin }: Call) {
  const addressOf = (file: unknown) =>
    typeof file === 'string' && !file.includes('://') ? documentAt(origin, file) : file;
  return Object.fromEntries(
    Object.entries(row as Fields).map(([field, value]) => {
      if (!/^(file|urlFile)/.test(field)) return [field, value];
      return [field, Array.isArray(value) ? value.map(addressOf) : addressOf(value)];
    }),
  ) as Row;
}

/** An entry with all that it names. */
export const told = <Row extends object>(row: Row, call: Call) => withFiles(withEntries(row), call);

const tables: Routes = Object.assign(
  {},
  ...historyTables.map((name) => table(`/tcns/${name}/me`, (owner) => historyOf(owner, name), told)),
);

export const routes: Routes = {
  ...tables,
  // Trips and trainings wait for an approval first, which here they have at once.
  'POST /tcns/qua-trinh-cu-di-cong-tac/cho-xu-ly': tables['POST /tcns/qua-trinh-cu-di-cong-tac/me']!,
  'POST /tcns/qua-trinh-cu-di-dao-tao/cho-xu-ly': tables['POST /tcns/qua-trinh-cu-di-dao-tao-boi-duong/me']!,
};
