/*
 * Serves the rounds in which conduct is scored, the score sheets and the evidence that students
 * declare. Rounds are built from the semesters and share their ids with the sheets kept for the
 * caller, which is how a round knows whether its sheet was sent. A new declaration joins the same
 * kept list from which the points for evidence are worked out and the page of declarations is
 * told.
 */
import type { ConductScoringRound, ScoreAnswer } from '@/network/records/conductScores';
import { conductForm } from '../data/conductForm';
import { conductSheets, roundsSeen, sheetOf } from '../data/conductSheets';
import {
  conductRound,
  declarations,
  evidenceKinds,
  evidencePoints,
  type KeptDeclaration,
  stateOf,
} from '../data/evidence';
import { fullName } from '../data/people';
import { semester } from '../data/semesters';
import { catalogues } from '../data/services';
import { inDays, now } from '../dates';
import { documentAt } from '../documents';
import { pageOf, selected } from '../query';
import { Answer, type Call, type Routes } from '../routes';
import { add } from '../rows';

/** Every semester has its round; that of the running one is open today. */
const roundsOf = (call: Call) =>
  Array.from({ length: roundsSeen(call.owner) }, (_, ago): ConductScoringRound => {
    const { code, start } = semester(ago);
    // A round without a sheet counts as not handed in.
    const isSent = conductSheets.of(call)[conductRound(ago)]?.trangThaiNopSV === 'Đã gửi';
    // Both windows count from the first day of the semester and overlap from day 50 to day 70.
    // With a start 60 days ago, evidence is taken for 10 more days, and scoring, open for 10 days
    // already, goes on for 17.
    return {
      _id: conductRound(ago),
      tenDot: 'Đánh giá kết quả rèn luyện',
      kyHoc: code,
      idBieuMau: conductForm._id!,
      thoiGianTiepNhanMinhChung: { thoiGianBatDau: inDays(start + 14, 8), thoiGianKetThuc: inDays(start + 70, 17) },
      thoiGianSVChamDiem: { thoiGianBatDau: inDays(start + 50, 8), thoiGianKetThuc: inDays(start + 77, 17) },
      ketQua: { trangThaiChamSinhVien: isSent ? 'Đã nộp' : 'Chưa nộp' },
    };
  });

/**
 * The titles in `documents` don't go out themselves: they become addresses under `minhChung`, in
 * place of one already there. Name and student code stand before the declaration, so its own
 * values would win; the state stands after it, so the computed one does.
 */
const told = ({ documents, thongTinKhaiBao, ...declaration }: KeptDeclaration, { owner, origin }: Call) => ({
  hoTen: fullName(owner),
  maSinhVien: owner.username.toUpperCase(),
  ...declaration,
  trangThai: stateOf(declaration),
  cauHinhMinhChung: evidenceKinds.find(({ _id }) => _id === declaration.cauHinhMinhChungId),
  thongTinKhaiBao: {
    ...thongTinKhaiBao,
    ...(documents && { minhChung: { value: documents.map((title) => documentAt(origin, title)) } }),
  },
});

export const routes: Routes = {
  'GET /tavlo/dot-cham-diem-ren-luyen/many': roundsOf,
  'GET /tavlo/phieu-diem-ren-luyen/diem-minh-chung/:round/:person': (call) =>
    Object.entries(evidencePoints(declarations.of(call), call.params.round!)).map(
      // Numbers, other than what people type.
      ([idCauHoi, traLoiText]): ScoreAnswer => ({ idCauHoi, traLoiText }),
    ),
  'GET /tavlo/phieu-diem-ren-luyen/:round/:scorer': (call) => sheetOf(conductSheets.of(call), call.params.round!),

  'GET /tavlo/nckh/danh-muc-nckh/many': () => catalogues,
  'GET /tavlo/cau-hinh-minh-chung/many': ({ query }) => selected(evidenceKinds, query),
  'GET /tavlo/khai-bao-minh-chung/me/page': (call) =>
    pageOf(
      declarations.of(call).map((declaration) => told(declaration, call)),
      call,
    ),
  'POST /tavlo/khai-bao-minh-chung': (call) => {
    // The time is set after `add`, so one in the body can't replace it.
    const data = Object.assign(add(declarations.of(call), call), { createdAt: now() });
    return new Answer({ success: true, data });
  },
};
