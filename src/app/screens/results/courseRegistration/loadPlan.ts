/*
 * Gathers what the planner needs for a semester. The requests run side by side, apart from the
 * student's standing, which needs the period's _id first. Only the registrations are
 * indispensable.
 */
import { recordIfAny, recordOf, rowsOf } from '@/network/calls/answers';
import {
  getDotDangKyMe,
  getDotDangKyTC,
  getDSMonHocByHK,
  getMucThuHocPhiTheoNam,
} from '@/network/calls/courseRegistration';
import { getKhoaNganh } from '@/network/calls/results';
import type { RegistrationPeriod, StudentPeriodStatus, TuitionFeeLevels } from '@/network/records/courseRegistration';
import type { StudentMajors } from '@/network/records/results';

import { type ChosenClass, registeredClasses } from './plan';

/** What the planner starts from. Null: there is no period or standing. Missing: it couldn't be loaded. */
export type Plan = {
  maHocKy: string;
  registered: ChosenClass[];
  period?: RegistrationPeriod | null;
  standing?: StudentPeriodStatus | null;
  majors?: StudentMajors | null;
  fees?: TuitionFeeLevels | null;
};

export async function loadPlan(maHocKy = ''): Promise<Plan | undefined> {
  // Null and not undefined, so without a semester the page says that there is nothing instead of
  // offering a retry.
  if (!maHocKy) return { maHocKy, registered: [], period: null, standing: null, fees: null };
  // Kept as a promise because two results build on it: one request serves both the period and the
  // standing.
  const asked = recordIfAny(getDotDangKyTC(maHocKy));
  const [fees, majors, registrations, period, standing] = await Promise.all([
    recordOf(getMucThuHocPhiTheoNam(maHocKy.slice(0, 4))),
    recordOf(getKhoaNganh()),
    rowsOf(recordIfAny(getDSMonHocByHK(maHocKy))),
    asked,
    recordIfAny(asked.then((found) => found && getDotDangKyMe(found._id))),
  ]);
  // Without registrations there is no plan at all, as it would wrongly look empty. An empty list
  // is truthy and passes.
  return registrations && { maHocKy, registered: registeredClasses(registrations), period, standing, majors, fees };
}
