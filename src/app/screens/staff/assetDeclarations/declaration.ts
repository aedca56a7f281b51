import type { FormState } from '@/common/components/fields/formState';
import { isEmpty } from '@/common/components/fields/rules';
import { readNumber, storedNumber } from '@/core/utils/numbers';
import { rowsOf } from '@/network/calls/answers';
import { getKeKhaiTaiSan } from '@/network/calls/assetDeclarations';
import type { AssetChangeEntry, AssetDeclaration } from '@/network/records/assetDeclarations';

import { assetSections } from './assetTables';
import { changeNames } from './changes';

export type DeclarationValues = Record<string, unknown>;

/** The periods in which the person declares assets and income. */
export const fetchPeriods = (page: number, limit: number) =>
  rowsOf(getKeKhaiTaiSan({ page, limit, sort: { thoiGianKetThuc: -1 } }));

/** The tabs share one form. */
export type TabProps = { form: FormState<DeclarationValues>; isReadOnly: boolean };

const lists = assetSections.flatMap((section) => {
  if ('tables' in section) return section.tables.map(({ name }) => name);
  return 'table' in section ? [section.name] : [];
});
const totals = assetSections.flatMap((section) => ('totals' in section ? section.totals.map(({ name }) => name) : []));

/** The three parts of a change stand in the form as fields of their own. */
export const changeField = (name: string, part: keyof AssetChangeEntry) => `bienDong_${name}.${part}`;
export const isChange = (field: string) => field.startsWith('bienDong_');

/** Everything goes in at once: a tab that nobody opens sends back what was stored. */
export const startValues = (declaration: AssetDeclaration): DeclarationValues => ({
  ...Object.fromEntries(lists.map((name) => [name, declaration[name]])),
  ...Object.fromEntries(
    totals.map((name) => [name, storedNumber(declaration.tongThuNhapGiuaHaiLanKeKhai?.[name], 'amount')]),
  ),
  taiSanONuocNgoai: declaration.taiSanONuocNgoai,
  moTaBienDong: declaration.moTaBienDong,
  ...Object.fromEntries(
    Object.entries(declaration.bienDong ?? {}).flatMap(([name, { soLuong, giaTri, giaiTrinh } = {}]) => [
      [changeField(name, 'soLuong'), storedNumber(soLuong, 'count')],
      [changeField(name, 'giaTri'), storedNumber(giaTri, 'amount')],
      [changeField(name, 'giaiTrinh'), giaiTrinh],
    ]),
  ),
});

/** What is stored as "50 triệu" goes back as it came: nobody may have seen it. */
function numberIn(held: unknown) {
  if (isEmpty(held)) return null;
  const number = readNumber(held);
  return Number.isNaN(number) ? (held as string) : number;
}

/** The declaration with what the form holds by now, or as it starts. */
export const declarationWith = (
  declaration: AssetDeclaration,
  values = startValues(declaration),
): AssetDeclaration => ({
  ...declaration,
  ...Object.fromEntries(lists.map((name) => [name, values[name] ?? []])),
  taiSanONuocNgoai: (values.taiSanONuocNgoai as string) || '',
  moTaBienDong: (values.moTaBienDong as string) || '',
  tongThuNhapGiuaHaiLanKeKhai: Object.fromEntries(totals.map((name) => [name, numberIn(values[name]) || null])),
  bienDong: { ...declaration.bienDong, ...changesIn(values) },
});

/** Only what was stored or typed: an entry that nobody touched stays out. */
const changesIn = (values: DeclarationValues): AssetDeclaration['bienDong'] =>
  Object.fromEntries(
    changeNames.flatMap((name) => {
      const [soLuong, giaTri, giaiTrinh] = (['soLuong', 'giaTri', 'giaiTrinh'] as const).map(
        (part) => values[changeField(name, part)],
      );
      if (soLuong === undefined && giaTri === undefined && giaiTrinh === undefined) return [];
      const entry = {
        soLuong: numberIn(soLuong),
        giaTri: numberIn(giaTri),
        giaiTrinh: (giaiTrinh as string) || null,
      };
      return [[name, entry]];
    }),
  );
