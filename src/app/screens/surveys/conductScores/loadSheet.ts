import { ENguoiTraLoiDrl, ETrangThaiPhieuDiemRL } from '@/core/constants/conductScores';
import { isOpenNow } from '@/core/utils/dateRanges';
import { recordIfAny, recordOf, rowsOf } from '@/network/calls/answers';
import { getChiTietPhieuDiem, getDiemCuaPhieu, getDiemCuaPhieuDaNhap } from '@/network/calls/conductScores';
import type { ConductScoringRound, ScoreAnswer, Scorer } from '@/network/records/conductScores';

import { isHandedIn, pointsBy } from './sheetRules';

export type Sheet = NonNullable<Awaited<ReturnType<typeof loadSheet>>>;

/** All that decides whether the sheet can be changed, and all that would be lost if it were sent without. */
export async function loadSheet(round: ConductScoringRound, ssoId: string) {
  const { _id, idBieuMau, thoiGianSVChamDiem } = round;
  const [form, evidence, own] = await Promise.all([
    idBieuMau ? recordOf(getChiTietPhieuDiem(idBieuMau)) : null,
    rowsOf(getDiemCuaPhieu(_id, ssoId)),
    recordIfAny(getDiemCuaPhieuDaNhap(_id, ENguoiTraLoiDrl.SINH_VIEN), isHandedIn(round)),
  ]);
  if (form === undefined || !evidence || own === undefined) return undefined;
  return {
    blocks: form?.danhSachKhoi ?? [],
    evidence,
    state: own?.trangThaiNopSV,
    points: pointsBy(ENguoiTraLoiDrl.SINH_VIEN, own, evidence),
    // Decided when the sheet loads: the form stays open for somebody who is filling it in when the time runs out.
    isEditable: own?.trangThaiNopSV !== ETrangThaiPhieuDiemRL.DA_GUI && isOpenNow(thoiGianSVChamDiem ?? {}),
  };
}

export async function loadPoints(roundId: string, scorer: Scorer, evidence: ScoreAnswer[]) {
  const record = await recordIfAny(getDiemCuaPhieuDaNhap(roundId, scorer));
  return record === undefined ? undefined : pointsBy(scorer, record, evidence);
}
