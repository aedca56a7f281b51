import { EQuetQR } from '@/core/constants/surveys';
import { translate } from '@/core/i18n/translate';
import { showToastError, showToastSuccess } from '@/core/utils/interaction';
import { mayHaveWorked } from '@/network/calls/answers';
import { checkInThuVien } from '@/network/calls/library';

/** Opens the library's gate. Whoever is inside leaves by the same code. `refresh` shows the visits anew. */
export async function passGate(refresh?: () => void) {
  const answer = await checkInThuVien({ qrCode: EQuetQR.TAVLO_THU_VIEN });
  if (mayHaveWorked(answer)) refresh?.();
  if (!answer?.status) return showToastError(answer?.serverText || translate('tavlo:Da_co_loi_xay_ra'));
  const hasLeft = answer.data.data?.trangThaiCheckOut;
  showToastSuccess(translate(hasLeft ? 'tavlo:Check_out_success' : 'tavlo:Check_in_success'));
}
