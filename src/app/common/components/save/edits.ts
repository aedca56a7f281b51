import { translate } from '@/core/i18n/translate';
import { popupOk, showToastError } from '@/core/utils/interaction';
import { unlessBroken, unlessRefused } from '@/network/http/refusals';
import type { ChangeResult } from '@/network/http/types';

import type { FormState } from '../fields/formState';
import { type Together, withChanges } from './withChanges';

/** Which record a form edits. Others may change it, too. */
export type Edited<Stored, Body> = {
  /** As the form was filled from it. */
  opened: Stored;
  /**
   * Asks for it once more just before it is saved; null when it is gone. Where the gateway refuses that, the edit starts
   * from what was opened.
   */
  stored: () => Promise<Stored | null | undefined>;
  /** The edit also does so while the record's service is broken. What others have saved since may then be lost. */
  mayBeOld?: boolean;
  /** For what may not be begun yet: whether that is so. One that was begun and isn't any more is gone. */
  isNew?: (record: Stored) => boolean;
  /** What the form would send of it if nobody changed anything. */
  bodyOf: (record: Stored) => Body;
  together?: Together;
  /** Why it can't be changed any more, such as one that was handed in on another device. */
  whyClosed?: (stored: Stored) => string | false | undefined;
};

/** Why something that was handed in can't be changed. */
export const ALREADY_SENT = 'Phiếu đã được gửi từ trước nên không sửa được nữa.';
const GONE = 'Mục này không còn nữa.';
const NOT_SEEN =
  'Phiếu chưa được gửi vì nội dung đã thay đổi từ lúc bạn mở. Nội dung mới đã được điền vào phiếu, hãy xem lại rồi gửi.';

/** False when a record can't be changed any more, or couldn't be read: people are told why. */
export function canChange<Stored>(
  stored: Stored | null | undefined,
  whyClosed?: Edited<Stored, unknown>['whyClosed'],
): stored is Stored {
  if (stored === undefined) {
    showToastError(translate('tavlo:Da_co_loi_xay_ra'));
    return false;
  }
  const reason = stored === null ? GONE : whyClosed?.(stored);
  if (reason) popupOk(translate('tavlo:Notice_t'), reason);
  return !reason;
}

/** Of a sheet that is sent as its form holds it. */
export type Texts = Record<string, string | undefined>;

type Try<Body> = { before: Body; sent: Body; typed: Body };

/** The tries to save an edit, until one of them succeeds. */
export class EditTries<Stored, Body> {
  private opened?: Stored;
  /** What the person left in the form when it was last saved, or was shown of what others had saved since. */
  private seen?: Body;
  /** What the gateway held when that was last known, which may be more than the person sees. */
  private held?: Body;
  /** Nobody answered them: the gateway may hold what they sent. The newest comes first. */
  private lost: Try<Body>[] = [];
  private latest?: Try<Body>;

  /** Whether the gateway may hold something else than the person sees. */
  get isInDoubt() {
    return this.lost.length > 0;
  }

  /**
   * Asks for the record as it is stored by now. After a save that nobody answered, what was opened may lack what the
   * person has just sent, so it takes more than a broken service to go on from that.
   */
  read({ opened, stored, mayBeOld }: Pick<Edited<Stored, Body>, 'opened' | 'stored' | 'mayBeOld'>) {
    const ask = mayBeOld && !this.isInDoubt ? unlessBroken : unlessRefused;
    return ask(stored, opened);
  }

  /** What to send. What came of unanswered tries is taken back first, and so is named once more. */
  next({ opened, bodyOf, together }: Omit<Edited<Stored, Body>, 'stored'>, stored: Stored, typed: Body) {
    if (this.opened !== opened) Object.assign(this, { opened, seen: undefined, held: undefined, lost: [] });
    const held = (stored === opened && this.held) || bodyOf(stored);
    const before = this.lost.reduce((body, lost) => withChanges(body, lost.sent, lost.before), held);
    const sent = withChanges(before, this.seen ?? bodyOf(opened), typed, together);
    this.held = held;
    this.latest = { before, sent, typed };
    return sent;
  }

  /**
   * Before a sheet is handed in for good: true when the person hasn't seen all that would be sent. By then the form shows
   * it, and still knows what the person has typed.
   */
  showNews(edits: Omit<Edited<Stored, Body>, 'stored'>, stored: Stored, form: FormState<Texts>) {
    const typed = form.values();
    const sent = this.next(edits, stored, typed as Body) as Texts;
    const names = Object.keys({ ...typed, ...sent });
    // Stored scores may be numbers, and an emptied field holds nothing or an empty text.
    if (names.every((name) => String(typed[name] ?? '') === String(sent[name] ?? ''))) return false;

    const { before } = this.latest!;
    for (const name of names) {
      form.fill({ [name]: (before as Texts)[name] });
      form.set(name, sent[name]);
    }
    this.seen = before;
    popupOk(translate('tavlo:Notice_t'), NOT_SEEN);
    return true;
  }

  end(answer?: ChangeResult) {
    if (!this.latest) return;
    if (answer?.status || answer?.isPartial) {
      this.seen = this.latest.typed;
      this.held = this.latest.sent;
      this.lost = [];
    } else if (answer?.isUnanswered) this.lost.unshift(this.latest);
    this.latest = undefined;
  }
}
