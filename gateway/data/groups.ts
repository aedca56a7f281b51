import type { ProgrammeCode } from './programmes';
import { semester } from './semesters';

/** Students who began a programme together: an administrative class. */
export type Group = {
  programme: ProgrammeCode;
  /** The planned semester that runs for them now; one more than planned when they have finished. */
  semester: number;
  size: number;
  /** User name of the lecturer who looks after them. */
  adviser: string;
  /** Studies at the branch campus, whose fees go to an account of its own. */
  isBranch?: boolean;
};

export const groups = {
  first: { programme: 'AT', semester: 1, size: 30, adviser: 'gv301' },
  second: { programme: 'AT', semester: 3, size: 40, adviser: 'gv302' },
  third: { programme: 'CN', semester: 5, size: 80, adviser: 'gv001' },
  fourth: { programme: 'CN', semester: 7, size: 15, adviser: 'gv001' },
  leaving: { programme: 'CN', semester: 9, size: 24, adviser: 'gv201' },
  business: { programme: 'KD', semester: 3, size: 10, adviser: 'gv601', isBranch: true },
  master: { programme: 'HT', semester: 1, size: 12, adviser: 'gv101' },
  /** Admitted, but without a class until the next semester. */
  newcomers: { programme: 'CN', semester: 0, size: 1, adviser: 'gv201' },
} satisfies Record<string, Group>;

/** A programme with its year of entry, as in "D24CQCN". */
export function cohortCode({ programme, semester: running }: Group) {
  const kind = programme === 'HT' ? 'M' : 'D';
  return `${kind}${String(semester(running - 1).year).slice(2)}CQ${programme}`;
}

/** The name of the administrative class. */
export const groupCode = (group: Group) => `${cohortCode(group)}01-B`;
