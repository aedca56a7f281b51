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

  const { suKien, ...code } = recordIn(content);
  const { maDiemDanh, maSuKien } = textsOf(code);
  if (kind === EQuetQR.CHECK_IN && maDiemDanh) return { kind, maDiemDanh };
  if (kind === EQuetQR.THAM_GIA && maSuKien) return { kind, event: { maSuKien, suKien: textsOf(suKien) } };
  return undefined;
}

function recordIn(text: string): { suKien?: unknown } {
  try {
    return (JSON.parse(text) as object | null) ?? {};
  } catch {
    return {};
  }
}

/** Anybody can print a code: whatever else it holds would go into requests and onto the screen. */
const textsOf = (record: unknown): Record<string, string | undefined> =>
  Object.fromEntries(
    Object.entries(record ?? {})
      .filter(([, value]) => typeof value === 'string' || typeof value === 'number')
      .map(([name, value]) => [name, String(value)]),
  );
