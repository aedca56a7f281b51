import { AppGlobals } from '@/core/globals';
import { showToastWarn } from '@/core/utils/interaction';
import { diemDanhNguoiDay } from '@/network/calls/sessions';
import { handleError, MESSAGE_CODE, showSuccessMessage } from '@/network/http/messages';
import { isUnheard } from '@/network/http/refusals';
import { markSession } from '@/network/http/tokens';
import type { AttendanceEntry, AttendanceState } from '@/network/records/classes';

/** What was pressed for a student, and what became of it. */
type Mark = {
  entry: AttendanceEntry;
  /** "late" once nobody has answered the first try: it is repeated until somebody does. */
  step: 'sending' | 'late' | 'sent' | 'refused';
  /** Lists that were asked for later show what holds. */
  answeredAt?: number;
  /** The states of tries that nobody answered, and when: they may still arrive, and then undo a newer one. */
  lost?: Partial<Record<AttendanceState, number>>;
};

/** Milliseconds between two tries. */
export const PAUSE = 2000;
/** Milliseconds in which a try that nobody answered may still arrive. */
const LOST = 60_000;
const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE));

export const lateText = (count: number) =>
  `Điểm danh của ${count} sinh viên chưa gửi được. Hãy giữ ứng dụng mở để gửi tiếp.`;

/** Some students have no user yet, but everybody has a code. */
export const studentOf = ({ idUser, maUser }: Pick<AttendanceEntry, 'idUser' | 'maUser'>) => idUser || maUser;

/** The marks of one session. They are sent whether or not its screen is open, but only while the same person is here. */
function createMarks(sessionId: string) {
  const isStillSignedIn = markSession();
  const listeners = new Set<() => void>();
  let marks: Record<string, Mark> = {};
  let isRunningAlone = false;
  let allAnsweredAt = 0;

  const tell = () => {
    for (const listener of listeners) listener();
  };
  const keep = (mark: Mark) => {
    marks = { ...marks, [studentOf(mark.entry)]: mark };
    tell();
  };

  // One request at a time for each student, or the older state could arrive last.
  async function send(id: string) {
    while (isStillSignedIn()) {
      const { entry, step } = marks[id]!;
      const answer = await diemDanhNguoiDay(sessionId, entry);
      if (!isStillSignedIn()) return;

      const mark = marks[id]!;
      const isNewest = mark.entry === entry;
      if (answer && !isUnheard(answer)) {
        if (!answer.status) handleError(MESSAGE_CODE.DIEM_DANH_SINH_VIEN, answer.serverText);
        else if (step === 'sending') showSuccessMessage(MESSAGE_CODE.DIEM_DANH_SINH_VIEN);
        if (isNewest) return keep({ ...mark, step: answer.status ? 'sent' : 'refused', answeredAt: performance.now() });
      } else {
        const lost = { ...mark.lost, [entry.trangThai]: performance.now() };
        keep({ ...mark, step: isNewest ? 'late' : mark.step, lost });
        // The screen says so by itself.
        if (step === 'sending' && !listeners.size) showToastWarn(lateText(lateCountOf(marks)));
        if (isNewest) await pause();
      }
    }
  }

  const isFree = () => !isRunningAlone && Object.values(marks).every(({ step }) => step !== 'sending');

  return {
    read: () => marks,
    /** When the whole list was last changed at once. */
    allAnsweredAt: () => allAnsweredAt,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    mark: (entry: AttendanceEntry) => {
      const student = studentOf(entry);
      const before = marks[student];
      keep({ entry, step: 'sending', lost: before?.lost });
      if (before?.step !== 'sending' && before?.step !== 'late') void send(student);
    },

    /** Sends once more what a lost try has undone. Any other difference is newer, and on purpose. */
    compare: (entries: AttendanceEntry[], askedAt: number) => {
      for (const { trangThai, ...one } of entries) {
        const student = studentOf(one);
        const { entry, step, lost, answeredAt = Infinity } = marks[student] ?? {};
        if (!entry || step !== 'sent' || answeredAt > askedAt || entry.trangThai === trangThai) continue;
        if (askedAt - (lost?.[trangThai] ?? -Infinity) > LOST) continue;
        keep({ entry, step: 'late' });
        void send(student);
      }
    },

    /** Whether the whole list can be changed now; if not, says so. */
    checkFree: () => {
      if (!isFree()) showToastWarn('Điểm danh đang được gửi, vui lòng thử lại sau giây lát');
      return isFree();
    },
    /** For what changes the whole list: nothing else of that kind may overtake it. */
    runAlone: async <Answer>(change: () => Promise<Answer>) => {
      isRunningAlone = true;
      const answer = await change();
      isRunningAlone = false;
      allAnsweredAt = performance.now();
      tell();
      return answer;
    },
  };
}

export const lateCountOf = (marks: Record<string, Mark>) =>
  Object.values(marks).filter(({ step }) => step === 'late').length;

type Marks = ReturnType<typeof createMarks>;

let isSamePerson = () => false;
let sessions = new Map<string, Marks>();

AppGlobals.countUnsentMarks = () => {
  const marks = isSamePerson() ? [...sessions.values()].flatMap(({ read }) => Object.values(read())) : [];
  return marks.filter(({ step }) => step === 'sending' || step === 'late').length;
};

export function marksOf(sessionId: string) {
  if (!isSamePerson()) {
    isSamePerson = markSession();
    sessions = new Map();
  }
  const marks = sessions.get(sessionId) ?? createMarks(sessionId);
  sessions.set(sessionId, marks);
  return marks;
}
