import { withEntries } from '../data/personnelCatalogues';
import { historyOf, profileTables, separateTables } from '../data/personnelHistory';
import { documentAt } from '../documents';
import { pageOf } from '../query';
import type { Call, Fields, Routes } from '../routes';
import { add, change, drop } from '../rows';
import { table } from '../table';
import { editProposal, versionWith } from './personnelProfile';

/** Files that stand by their title get an address. */
function withFiles<Row extends object>(row: Row, { origin }: Call) {
  const addressOf = (file: unknown) =>
    typeof file === 'string' && file && !file.includes('://') ? documentAt(origin, file) : file;
  return Object.fromEntries(
    Object.entries(row as Fields).map(([field, value]) => {
      if (!/^(file|urlFile)/.test(field)) return [field, value];
      return [field, Array.isArray(value) ? value.map(addressOf) : addressOf(value)];
    }),
  ) as Row;
}

/** An entry with all that it names. */
export const told = <Row extends object>(row: Row, call: Call) => withFiles(withEntries(row), call);

/** Each version of the record has rows of its own, and asks for them with its id. */
function rowsAsked(call: Call, name: string) {
  const { thongTinNhanSuId } = (call.query.condition ?? {}) as Fields;
  const version = versionWith(call, thongTinNhanSuId);
  return (version?.tables[name] ?? []).map((row) => ({
    ...told({ ...row, thongTinNhanSuId: version?._id }, call),
    // Of a course's mode there is only the id.
    ...(name === 'qua-trinh-dao-tao-boi-duong' && { hinhThucDaoTao: undefined }),
  }));
}

const profileTable = (name: string): Routes => ({
  [`GET /tcns/${name}/me/page`]: (call: Call) => pageOf(rowsAsked(call, name), call),
  [`POST /tcns/${name}/me`]: (call: Call) => editProposal(call, ({ tables }) => add(tables[name]!, call)),
  [`PUT /tcns/${name}/me/:id`]: (call: Call) => editProposal(call, ({ tables }) => change(tables[name]!, call)),
  [`DELETE /tcns/${name}/me/:id`]: (call: Call) => editProposal(call, ({ tables }) => drop(tables[name]!, call)),
});

const separate: Routes = Object.assign(
  {},
  ...separateTables.map((name) => table(`/tcns/${name}/me`, (owner) => historyOf(owner, name), told)),
);

export const routes: Routes = {
  ...Object.assign({}, ...profileTables.map(profileTable)),
  ...separate,
  // Trips and trainings wait for an approval first, which here they have at once.
  'POST /tcns/qua-trinh-cu-di-cong-tac/cho-xu-ly': separate['POST /tcns/qua-trinh-cu-di-cong-tac/me']!,
  'POST /tcns/qua-trinh-cu-di-dao-tao/cho-xu-ly': separate['POST /tcns/qua-trinh-cu-di-dao-tao-boi-duong/me']!,
};
