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

/** By student, the one that was changed last at the end. */
type AllMarks = ReadonlyMap<string, Mark>;

/** Milliseconds in which a try that nobody answered may still arrive. */
const LOST = 60_000;

/**
 * Milliseconds until the next try, after so many without an answer. There is some chance in it: phones that lost the
 * gateway together mustn't all come back at once.
 */
export const pauseAfter = (failures: number) => Math.min(3000 * failures, 10_000) * (1 - Math.random() / 5);

export const lateText = (count: number) =>
  `Điểm danh của ${count} sinh viên chưa gửi được. Hãy giữ ứng dụng mở để gửi tiếp.`;

/** Some students have no user yet, but everybody has a code. */
export const studentOf = ({ idUser, maUser }: Pick<AttendanceEntry, 'idUser' | 'maUser'>) => idUser || maUser;

/** The marks of one session. They are sent whether or not its screen is open, but only while the same person is here. */
function createMarks(sessionId: string) {
  const isStillSignedIn = markSession();
  const listeners = new Set<() => void>();
  const underWay = new Set<string>();
  let marks: AllMarks = new Map();
  let isRunningAlone = false;
  let allAnsweredAt = 0;
  let timer: ReturnType<typeof setTimeout>;
  let failures = 0;

  const tell = () => {
    for (const listener of listeners) listener();
  };
  const keep = (mark: Mark) => {
    const student = studentOf(mark.entry);
    const others = new Map(marks);
    others.delete(student);
    marks = others.set(student, mark);
    tell();
  };

  async function send(student: string) {
    // One request at a time for each student, or the older state could arrive last.
    if (underWay.has(student)) return;
    underWay.add(student);
    const { entry, step } = marks.get(student)!;
    const answer = await diemDanhNguoiDay(sessionId, entry);
    underWay.delete(student);
    if (!isStillSignedIn()) return;

    const mark = marks.get(student)!;
    const isNewest = mark.entry === entry;
    const isAnswered = !!answer && !isUnheard(answer);
    if (isAnswered) {
      failures = 0;
      if (!answer.status) handleError(MESSAGE_CODE.DIEM_DANH_SINH_VIEN, answer.serverText);
      else if (step === 'sending') showSuccessMessage(MESSAGE_CODE.DIEM_DANH_SINH_VIEN);
      if (isNewest) keep({ ...mark, step: answer.status ? 'sent' : 'refused', answeredAt: performance.now() });
    } else {
      const lost = { ...mark.lost, [entry.trangThai]: performance.now() };
      keep({ ...mark, step: isNewest ? 'late' : mark.step, lost });
      // The screen says so by itself.
      if (step === 'sending' && !listeners.size) showToastWarn(lateText(lateCountOf(marks)));
      // Many quick presses in a short gap don't make the pause long.
      if (step === 'late' || !failures) failures += 1;
    }
    if (!isNewest) void send(student);
    repeatLate();
  }

  /**
   * Sends late marks again, one after another: lecturers all mark at the same hour, and together they would keep down a
   * gateway that is just coming back. Who has waited longest comes first.
   */
  function repeatLate(pause = pauseAfter(failures)) {
    clearTimeout(timer);
    const [student] = [...marks].find(([id, { step }]) => step === 'late' && !underWay.has(id)) ?? [];
    if (student === undefined) return;
    timer = setTimeout(() => {
      if (!isStillSignedIn()) return;
      void send(student);
      // The others don't wait until one that stays silent is given up.
      repeatLate(pauseAfter(failures + 1));
    }, pause);
  }

  const isFree = () => !isRunningAlone && [...marks.values()].every(({ step }) => step !== 'sending');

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
      keep({ entry, step: 'sending', lost: marks.get(student)?.lost });
      void send(student);
    },

    /** Sends once more what a lost try has undone. Any other difference is newer, and on purpose. */
    compare: (entries: AttendanceEntry[], askedAt: number) => {
      for (const { trangThai, ...one } of entries) {
        const student = studentOf(one);
        const { entry, step, lost, answeredAt = Infinity } = marks.get(student) ?? {};
        if (!entry) continue;
        const lostAt = lost?.[trangThai] ?? -Infinity;
        if (entry.trangThai === trangThai) {
          if (step !== 'late' || lostAt > askedAt || underWay.has(student)) continue;
          // It has arrived all the same. Sent again, it would undo what somebody changes from now on.
          keep({ entry, step: 'sent', lost, answeredAt: 0 });
          repeatLate();
        } else if (step === 'sent' && answeredAt <= askedAt && askedAt - lostAt <= LOST) {
          keep({ entry, step: 'late', lost });
          // Not at once: where the list lags behind, that would go on without a pause.
          repeatLate(pauseAfter(1));
        }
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

export const lateCountOf = (marks: AllMarks) => [...marks.values()].filter(({ step }) => step === 'late').length;

type Marks = ReturnType<typeof createMarks>;

let isSamePerson = () => false;
let sessions = new Map<string, Marks>();

AppGlobals.countUnsentMarks = () => {
  const marks = isSamePerson() ? [...sessions.values()].flatMap(({ read }) => [...read().values()]) : [];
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
