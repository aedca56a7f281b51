/*
 * Sets up the saving of one step: what is checked beforehand, which files go along, how the
 * answers are merged with what is stored by now, and what is sent. The shared save hook runs these
 * parts, and the step's fields, taken from the declaration, serve the files, the merging and the
 * body alike. Once it is saved, the use is tracked and the rating prompt follows after a short
 * delay.
 */
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { translate } from '@/core/i18n/translate';
import { CallRatingApp } from '@/core/utils/appPages';
import { popupOk } from '@/core/utils/interaction';
import {
  declarationOf,
  declaredAgain,
  declaredWithDates,
  filesOf,
  togetherIn,
  withAddresses,
} from '@/forms/quyTrinhDong/values';
import { recordIfAny, recordOf } from '@/network/calls/answers';
import { getThongTinChinhSuaDonHanhChinh, updateQuyTrinh, validateQuyTrinh } from '@/network/calls/processes';
import type { ProcessStep, ServiceRequest } from '@/network/records/processes';

import { canFillIn, picksUnit } from './steps';

type Options = {
  request: ServiceRequest;
  step: ProcessStep;
  /** Its fields, and what was declared on it when it was opened. */
  declaration: ReturnType<typeof declarationOf> & { isClosed?: boolean };
  onSent: () => void;
};

/** Sends what was filled in on a step, once the gateway finds nothing wrong with it. */
export function useSendStep({ request: { _id, quyTrinhId }, step, declaration, onSent }: Options) {
  const { fields } = declaration;
  return useSaveForm({
    check: async (info: Record<string, unknown>) => {
      // A step that isn't set up for validation passes without a call to the gateway.
      if (!step.cauHinhValidateDon?.isValidate) return true;
      // The gateway gets the values as typed here; upload addresses and dates are worked in only
      // by send.
      const verdict = await recordOf(validateQuyTrinh({ info, maBuoc: step.ma, quyTrinhId }));
      if (verdict?.allowed) return true;
      // An undefined verdict gets the general error text. Otherwise this is false and the popup
      // shows the reason given, or a standard text when there is none.
      const unknown = verdict === undefined && translate('tavlo:Da_co_loi_xay_ra');
      popupOk(translate('tavlo:Notice_t'), unknown || verdict?.reason || translate('tavlo:Don_khong_hop_le'));
      return false;
    },
    files: (info) => filesOf(fields, info),
    // A parent may have corrected it meanwhile, or the person on another device.
    edits: {
      opened: declaration,
      // Reads the request again and takes this step's declaration from it. The step counts as
      // closed only if the fresh record lists it and canFillIn no longer holds for it; a step that
      // isn't listed stays open.
      stored: async () => {
        const now = await recordIfAny(getThongTinChinhSuaDonHanhChinh(_id));
        const reached = now?.danhSachBuocXuLy?.find(({ ma }) => ma === step.ma);
        return now && { ...declarationOf(now, step, false), isClosed: !!reached && !canFillIn(reached) };
      },
      mayBeOld: true,
      bodyOf: (stored) => declaredAgain(fields, stored.values),
      together: togetherIn(fields),
      whyClosed: ({ isClosed }) => isClosed && 'Bước này đã được xử lý nên không sửa được nữa.',
    },
    // Spreading false adds nothing, so the body names an office only for a step where the sender
    // picks one.
    send: (info, uploaded, merged) => {
      // Works from the inside out: addresses of uploads first, then dates, then the merge. The
      // filter below drops every falsy answer, 0 and false included, so { a: 'x', b: null } is
      // sent as { a: 'x' }.
      const answers = Object.entries(merged(declaredWithDates(fields, withAddresses(info, uploaded))));
      return updateQuyTrinh(_id, step.ma, {
        ...(picksUnit(step) && { maBoPhanXuLy: String(info.boPhanId) }),
        thongTinKhaiBao: Object.fromEntries(answers.filter(([, answer]) => answer)),
      });
    },
    refresh: onSent,
    onSaved: () => {
      trackEvent(MixPanelEvent.SU_DUNG_DICH_VU_HANH_CHINH);
      // Once the screen has gone and the message was read.
      setTimeout(CallRatingApp, 1500);
    },
  });
}
