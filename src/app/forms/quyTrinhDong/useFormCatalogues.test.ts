/*
 * Checks when a form has to load choices, from no fields at all to a choice nested two tables
 * deep.
 */
import { EKieuDuLieu } from '@/core/constants/formFields';
import type { FormFieldConfig } from '@/network/records/forms';

import { needsCatalogues } from './useFormCatalogues';

const { TEXT, DANHMUC, TABLE } = EKieuDuLieu;
const text: FormFieldConfig = { ma: 'ten', kieuDuLieu: TEXT };
const choice: FormFieldConfig = { ma: 'nganh', kieuDuLieu: DANHMUC, maDanhMuc: 'NGANH' };
const table = (...danhSachCot: FormFieldConfig[]): FormFieldConfig => ({ ma: 'bang', kieuDuLieu: TABLE, danhSachCot });

// The empty `data` list still counts as the field's own choices, since only a missing list asks
// for loading. The last case needs the check to descend through both tables.
it.each([
  ['no fields', undefined, false],
  ['a choice that brings its own', [text, { ...choice, data: [] }], false],
  ['a table without choices', [table(text)], false],
  ['a choice', [text, choice], true],
  ['a choice in a table’s table', [table(text, table(choice))], true],
])('tells whether choices have to be loaded for %s', (_, fields, isNeeded) => {
  expect(needsCatalogues(fields)).toBe(isNeeded);
});
