import { EQuetQR } from '@/core/constants/surveys';
import type { AttendanceCode } from '@/network/records/classes';
import type { Period } from '@/network/records/common';

/** What the code on an event's poster tells. */
export type PosterEvent = { maSuKien: string; suKien?: Period & { tenSuKien?: string; diaDiem?: string } };

/** What the app can do with a code. */
export type QrCode =
  | { kind: typeof EQuetQR.TAVLO_THU_VIEN }
  | { kind: typeof EQuetQR.TKB; lesson: AttendanceCode }
  | { kind: typeof EQuetQR.CHECK_IN; maDiemDanh: string }
  | { kind: typeof EQuetQR.THAM_GIA; event: PosterEvent };

/**
 * Reads one of the university's codes: the fixed text of the library's gate, or fields between "|", of which the third
 * names the kind. Gives nothing for any other text.
 */
export function readQrCode(text: string): QrCode | undefined {
  if (text === EQuetQR.TAVLO_THU_VIEN) return { kind: text };

  const [, , kind, content = '', otp = ''] = text.split('|');
  if (kind === EQuetQR.TKB && content && otp) return { kind, lesson: { otp, maNhomQr: content } };

  const { maDiemDanh, maSuKien, suKien } = recordIn(content);
  if (kind === EQuetQR.CHECK_IN && maDiemDanh) return { kind, maDiemDanh };
  if (kind === EQuetQR.THAM_GIA && maSuKien) return { kind, event: { maSuKien, suKien } };
  return undefined;
}

function recordIn(text: string): Partial<PosterEvent & { maDiemDanh: string }> {
  try {
    return (JSON.parse(text) as object | null) ?? {};
  } catch {
    return {};
  }
}
