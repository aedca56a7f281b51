import type { ConductSheetRecord, ConductSheetSubmission, ScoreAnswer, Scorer } from '@/network/records/conductScores';
import { collection } from '../collections';
import { isOver, now } from '../dates';
import { chance } from './chance';
import { conductQuestions } from './conductForm';
import { conductRound } from './evidence';
import { isNewcomer, type Person } from './people';

type KeptSheet = ConductSheetRecord & {
  diemCham: { nguoiTraLoi: Scorer; danhSachTraLoi: ScoreAnswer[] }[];
  /** Of one that was sent today. */
  sentAt?: string;
};

/** Those who score after the student. */
const others = ['Ban cán sự', 'Cố vấn học tập', 'Phòng công tác sinh viên'] as const;

/** How many rounds somebody has been through, the running one included. */
export const roundsSeen = (person: Person) => (isNewcomer(person) ? 0 : Math.min(person.study?.group.semester ?? 0, 4));

const typed = conductQuestions.filter(({ loai }) => loai !== 'diemMinhChung');

/** Scorers differ by a point here and there. */
const scoresBy = (nguoiTraLoi: Scorer, luck: string) => ({
  nguoiTraLoi,
  danhSachTraLoi: typed.map(({ _id, gioiHanTrenTuyenTinh = 0 }) => ({
    idCauHoi: _id,
    traLoiText: String(gioiHanTrenTuyenTinh - Math.floor(chance(`${luck} ${nguoiTraLoi} ${_id}`) * 3)),
  })),
});

/** What students have saved so far. The points for research came from a declaration that was refused later. */
const begun: Record<string, string> = { 'conduct-results': '6', 'conduct-duties': '10', 'conduct-research': '2' };
const begunSheet = (): KeptSheet => ({
  trangThaiNopSV: 'Lưu',
  diemCham: [
    {
      nguoiTraLoi: 'Sinh viên',
      danhSachTraLoi: conductQuestions.map(({ _id }) => ({ idCauHoi: _id, traLoiText: begun[_id] })),
    },
  ],
});

/** Sheets by round. Those of past semesters were sent and scored. */
export const conductSheets = collection((owner): Record<string, KeptSheet> =>
  Object.fromEntries(
    Array.from({ length: roundsSeen(owner) }, (_, ago) => {
      const round = conductRound(ago);
      if (!ago) return [round, begunSheet()];
      const diemCham = (['Sinh viên', ...others] as const).map((scorer) => scoresBy(scorer, owner.username + round));
      return [round, { trangThaiNopSV: 'Đã gửi', diemCham }];
    }),
  ),
);

export const keepSheet = (own: Record<string, KeptSheet>, sheet: ConductSheetSubmission) =>
  (own[sheet.idDotChamDiemRenLuyen] = {
    trangThaiNopSV: sheet.trangThaiNopSV,
    sentAt: sheet.trangThaiNopSV === 'Đã gửi' ? now() : undefined,
    diemCham: [{ nguoiTraLoi: sheet.nguoiTraLoi, danhSachTraLoi: sheet.danhSachTraLoi }],
  });

/** What a round's sheet says by now: the others score it a minute after it was sent. */
export function sheetOf(own: Record<string, KeptSheet>, round: string): KeptSheet {
  const sheet = own[round] ?? { trangThaiNopSV: 'Chưa gửi', diemCham: [] };
  const { sentAt, diemCham } = sheet;
  if (!sentAt || !isOver(sentAt, 1)) return sheet;
  return { ...sheet, diemCham: [...diemCham, ...others.map((scorer) => scoresBy(scorer, sentAt))] };
}
