import type { ExamSession } from '@/network/records/calendar';
import { absencesOf } from './attendance';
import type { HeldClass } from './classes';
import { owes } from './fees';
import type { Person } from './people';
import { examOf } from './timetable';

/** Lists of who may sit an exam are approved so many days before it. */
const APPROVAL = 14;

/** Whether debts and absences let a student sit the exam. What is over was allowed. */
export function examConditions(held: HeldClass, student: Person) {
  const isOver = held.ago > 0;
  const hasDebts = !isOver && owes(student);
  const { isBarred } = absencesOf(held, student);
  const isAllowed = !hasDebts && !isBarred;
  return {
    dieuKienCongNo: hasDebts ? 'Chưa đủ' : 'Đủ',
    dieuKienKetQuaHocTap: isBarred ? 'Không đạt' : 'Đạt',
    trangThai:
      examOf(held).day > APPROVAL
        ? 'Chưa duyệt'
        : isAllowed
          ? 'Đủ điều kiện'
          : isBarred
            ? 'Cấm thi'
            : 'Không đủ điều kiện',
  } satisfies Partial<ExamSession>;
}
