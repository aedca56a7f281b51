/*
 * Describes the tabs for salaries, rewards and family, each of which names the kinds of record
 * that `ViewTab` draws as tables, in the order given.
 */
import { translate } from '@/core/i18n/translate';

import { profileTab } from '../profileTab';

// These tabs hold nothing but tables.

export const salaries = profileTab({
  title: translate('tavlo:Salary_Allowances'),
  // With no fields and no `details`, `sectionsOf` returns no sections.
  fields: () => [],
  tables: ['DIENBIENLUONGTABLE', 'DIENBIENPHUCAPTABLE', 'DIENBIENKHOANTABLE', 'DIENBIENPHUCAPTANGTHEMTABLE'],
});

export const rewards = profileTab({
  title: translate('tavlo:Rewards_Disciplinary_Actions'),
  fields: () => [],
  tables: ['KHENTHUONGTABLE', 'KYLUATTABLE'],
});

export const family = profileTab({
  title: translate('tavlo:Family_Relations'),
  fields: () => [],
  tables: ['GIADINHMETABLE', 'GIADINHVOTABLE'],
});
