import { translate } from '@/core/i18n/translate';

/** Says of each row without a value that it is still to come. */
export const withPlaceholders = <Row extends { value?: unknown }>(rows: readonly Row[]) =>
  rows.map((row) => ({ ...row, value: row.value || translate('tavlo:Chua_cap_nhat') }));

/** The names of units or people in one text. */
export const joined = (names: (string | undefined)[] = []) => names.join(',');
