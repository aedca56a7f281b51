import { translate } from '@/core/i18n/translate';
import { popupOk, showToastError } from '@/core/utils/interaction';
import type { ChangeResult } from '@/network/http/types';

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

type Try<Body> = { before: Body; sent: Body; typed: Body };

/** The tries to save an edit, until one of them succeeds. */
export class EditTries<Stored, Body> {
  private opened?: Stored;
  /** What the person left in the form when it was last saved. */
  private saved?: Body;
  /** What the gateway held when that was last known, which may be more than the person sees. */
  private held?: Body;
  /** Nobody answered them: the gateway may hold what they sent. The newest comes first. */
  private lost: Try<Body>[] = [];
  private latest?: Try<Body>;

  /** Whether the gateway may hold something else than the person sees. */
  get isInDoubt() {
    return this.lost.length > 0;
  }

  /** What to send. What came of unanswered tries is taken back first, and so is named once more. */
  next({ opened, bodyOf, together }: Omit<Edited<Stored, Body>, 'stored'>, stored: Stored, typed: Body) {
    if (this.opened !== opened) Object.assign(this, { opened, saved: undefined, held: undefined, lost: [] });
    const held = (stored === opened && this.held) || bodyOf(stored);
    const before = this.lost.reduce((body, lost) => withChanges(body, lost.sent, lost.before), held);
    const sent = withChanges(before, this.saved ?? bodyOf(opened), typed, together);
    this.held = held;
    this.latest = { before, sent, typed };
    return sent;
  }

  end(answer?: ChangeResult) {
    if (!this.latest) return;
    if (answer?.status || answer?.isPartial) {
      this.saved = this.latest.typed;
      this.held = this.latest.sent;
      this.lost = [];
    } else if (answer?.isUnanswered) this.lost.unshift(this.latest);
    this.latest = undefined;
  }
}
