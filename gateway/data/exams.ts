import type { ExamSession } from '@/network/records/calendar';
import { absencesOf } from './attendance';
import { chance } from './chance';
import type { HeldClass } from './classes';
import { owes } from './fees';
import type { Person } from './people';
import { examOf } from './timetable';

/** Lists of who may sit an exam are approved so many days before it. */
const APPROVAL = 14;

/** Whether debts and absences let a student sit the exam. What is over was allowed. */
export function examConditions(held: HeldClass, student: Person) {
  const { isBarred } = absencesOf(held, student);
  const hasDebts = !held.ago && owes(student);
  const isApproved = examOf(held).day <= APPROVAL;
  return {
    // The university's own staff may pay later.
    dieuKienCongNo: student.post ? 'Miễn' : hasDebts ? 'Chưa đủ' : 'Đủ',
    dieuKienKetQuaHocTap: isBarred ? 'Không đạt' : isApproved ? 'Đạt' : 'Chưa duyệt',
    trangThai: isApproved ? approvedState(isBarred, hasDebts) : isPostponed(held) ? 'Hoãn thi' : 'Chưa duyệt',
  } satisfies Partial<ExamSession>;
}

function approvedState(isBarred: boolean, hasDebts: boolean) {
  if (isBarred) return 'Cấm thi';
  return hasDebts ? 'Không đủ điều kiện' : 'Đủ điều kiện';
}

const isPostponed = ({ code }: HeldClass) => chance(`${code} exam`) < 0.1;
