import { EQuetQR } from '@/core/constants/surveys';
import { translate } from '@/core/i18n/translate';
import { showToastError, showToastSuccess } from '@/core/utils/interaction';
import { checkInThuVien } from '@/network/calls/library';

/** Opens the library's gate. Whoever is inside leaves by the same code. */
export async function passGate(onPassed?: () => void) {
  const answer = await checkInThuVien({ qrCode: EQuetQR.TAVLO_THU_VIEN });
  if (!answer?.status) return showToastError(answer?.serverText || translate('tavlo:QR_fail'));
  const hasLeft = answer.data.data?.trangThaiCheckOut;
  showToastSuccess(translate(hasLeft ? 'tavlo:Check_out_success' : 'tavlo:Check_in_success'));
  onPassed?.();
}
