import { type AnyRecord, bodyOf, fieldsOf, startOf, unlisted } from '../fields/description';
import { isBound } from '../fields/field';
import type { ProfileTab } from './profileTab';
import { basic } from './tabs/basic';
import { general } from './tabs/general';
import { family, rewards, salaries } from './tabs/histories';
import { other } from './tabs/other';
import { party } from './tabs/party';
import { personalHistory } from './tabs/personalHistory';
import { recruitment } from './tabs/recruitment';
import { training } from './tabs/training';

export const profileTabs: readonly ProfileTab[] = [
  general,
  basic,
  training,
  recruitment,
  salaries,
  party,
  rewards,
  family,
  personalHistory,
  other,
];

// One form holds the fields of all tabs, also of tabs that were never opened, so that only what somebody changed differs
// from the record.

export const startOfProfile = (record: AnyRecord): AnyRecord =>
  Object.assign({}, ...profileTabs.map((tab) => startOf(tab, record)));

export const bodyOfProfile = (values: AnyRecord): AnyRecord =>
  Object.assign({}, ...profileTabs.map((tab) => bodyOf(tab, unlisted(values))));

export const tabWithField = (name: string, values: AnyRecord) =>
  profileTabs.findIndex((tab) =>
    fieldsOf(tab, unlisted(values)).some((field) => isBound(field) && field.name === name),
  );
