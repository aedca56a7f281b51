/*
 * Runs staff evaluation rounds, in which people score themselves and the leader of a unit scores
 * its staff. Both sides write into one review per round and person, fetched through reviewIn,
 * whose state text tells how far it has come. Submissions enter through keep, while sheetOf and
 * summaryRow turn the same review into a detailed and a tabular view. membersOf decides whose
 * reviews a leader may list, score, send off or annotate.
 */
import { sum } from '@/core/utils/numbers';
import type {
  StaffEvaluationNote,
  StaffEvaluationSheet,
  StaffEvaluationSubmission,
  StaffEvaluationSummaryRow,
} from '@/network/records/staffReviews';
import { shared } from '../collections';
import { fullName, isLeading, type Person, personWithId, staffOf } from '../data/people';
import { staffRecord } from '../data/records';
import { type Review, reviewForms, reviewOf, reviewRounds, type Scores } from '../data/staffReviews';
import { workOf } from '../data/work';
import { pageOf } from '../query';
import { refuse, type Routes } from '../routes';

const reviews = shared(() => new Map<string, Review>());

/**
 * The first request for a round and person stores the review; later ones get the same object back.
 * Callers can therefore change it in place, and the change is there for the next request.
 */
function reviewIn(roundId = '', person: Person) {
  const key = `${roundId} ${person.username}`;
  const review = reviews().get(key) ?? reviewOf(roundId, person);
  reviews().set(key, review);
  return review;
}

/** Whom the person may evaluate. */
const membersOf = (person: Person) => (person.post && isLeading(person) ? staffOf(person.post.unit) : []);

/**
 * Without scores the total is undefined and not 0, so an evaluation that has not been made gets no
 * class instead of a 'D'.
 */
const totalOf = (scores?: Scores) => scores && sum(Object.values(scores).map(Number));

const classOf = (total?: number) => {
  if (total === undefined) return undefined;
  // Bounds are tried from the top down and include their own value: 80 gives 'A', 79 gives 'B' and
  // 49 gives 'D'. In another order a lower bound would catch the high totals.
  return total >= 90 ? 'A+' : total >= 80 ? 'A' : total >= 70 ? 'B' : total >= 50 ? 'C' : 'D';
};

/**
 * Reverses the conversion in keep: { q1: '8' } becomes [{ idCauHoi: 'q1', traLoiText: '8' }].
 */
const answersOf = (scores: Scores) =>
  Object.entries(scores).map(([idCauHoi, traLoiText]) => ({ idCauHoi, traLoiText }));

function sheetOf(roundId: string, person: Person): StaffEvaluationSheet {
  const { formId, own, unit, opinion, proposal } = reviewIn(roundId, person);
  const common = { ssoId: person.ssoId, idDot: roundId, idKhaoSat: formId };
  // A side that has not scored adds no entry, so data can be empty; when both have, the person's
  // own answers come first.
  return {
    data: [
      ...(own ? [{ ...common, nguoiTraLoi: 'Cá nhân' as const, danhSachTraLoi: answersOf(own) }] : []),
      ...(unit ? [{ ...common, nguoiTraLoi: 'Lãnh đạo phòng ban' as const, danhSachTraLoi: answersOf(unit) }] : []),
    ],
    thongTinNhanSu: staffRecord(person),
    yKienDonVi: opinion,
    ketQuaKetLuan: proposal,
  };
}

function summaryRow(roundId: string, person: Person): StaffEvaluationSummaryRow {
  const { state, own, unit, note } = reviewIn(roundId, person);
  const [ownTotal, unitTotal] = [totalOf(own), totalOf(unit)];
  return {
    ssoId: person.ssoId,
    hoTen: fullName(person),
    trangThai: state,
    ghiChu: note,
    tongDiemCaNhan: ownTotal,
    phanLoaiCaNhan: classOf(ownTotal),
    tongDiemDonVi: unitTotal,
    phanLoaiDonVi: classOf(unitTotal),
  };
}

function keep(submission: StaffEvaluationSubmission, person: Person) {
  const { danhSachTraLoi, nguoiTraLoi, guiNgay, idDot, idKhaoSat, yKienDonVi, ketQuaKetLuan } = submission;
  // Keyed by question, so if one is answered twice the later answer counts.
  const scores = Object.fromEntries(danhSachTraLoi.map(({ idCauHoi, traLoiText }) => [idCauHoi, traLoiText]));
  const review = reviewIn(idDot, person);
  // Each side overwrites its own part and the shared state: a person's submission leaves the
  // unit's scores, opinion and proposal alone, and the unit's leaves the person's scores and form.
  // guiNgay tells a sent evaluation from one merely saved.
  if (nguoiTraLoi === 'Cá nhân') {
    const state = guiNgay ? 'Chờ đánh giá' : 'Đã đánh giá - Chưa gửi';
    return Object.assign(review, { own: scores, formId: idKhaoSat, state });
  }
  const state = guiNgay ? 'Đơn vị đánh giá - Đã gửi' : 'Đơn vị đánh giá - Chưa gửi';
  return Object.assign(review, { unit: scores, opinion: yKienDonVi, proposal: ketQuaKetLuan, state });
}

export const routes: Routes = {
  'GET /tcns/dot-danh-gia/quyen-danh-gia-don-vi': ({ owner }) => ({ quyenDanhGia: membersOf(owner).length > 0 }),
  'GET /tcns/dot-danh-gia/me/page': (call) =>
    pageOf(
      reviewRounds().map((round) => ({ ...round, trangThaiLam: reviewIn(round._id, call.owner).state })),
      call,
    ),
  'GET /tcns/dot-danh-gia/many': () => reviewRounds(),
  // The app proposes the first one, so the form for the person's own kind of work leads.
  'GET /core/khao-sat/many': ({ owner }) => {
    const isOwn = ({ _id }: { _id: string }) => _id === workOf(owner).reviewForm;
    // The test counts as 1 or 0, so the matching form sorts to the front. Sorting is stable, which
    // keeps the others in their order, and toSorted spares the shared reviewForms.
    return reviewForms.toSorted((a, b) => Number(isOwn(b)) - Number(isOwn(a)));
  },
  'GET /core/khao-sat/:id': ({ params }) => reviewForms.find(({ _id }) => _id === params.id),

  'GET /core/cau-tra-loi-khao-sat/:round/tong-hop-danh-gia': ({ owner, params }) =>
    membersOf(owner).map((member) => summaryRow(params.round!, member)),
  'GET /core/cau-tra-loi-khao-sat/:person/bieu-mau/:round': ({ owner, params }) => {
    // The owner is added to the candidates so that people who lead nobody can open their own
    // sheet. An id outside this list gives undefined.
    const person = [owner, ...membersOf(owner)].find(({ ssoId }) => ssoId === params.person);
    return person && sheetOf(params.round!, person);
  },
  'POST /core/cau-tra-loi-khao-sat/me': ({ owner, body }) => {
    const submission = body as StaffEvaluationSubmission;
    const person = personWithId(submission.ssoId);
    const isOwn = submission.nguoiTraLoi === 'Cá nhân';
    // A self-evaluation is accepted only from the person concerned, any other only from their
    // leader. Both tests compare objects, not ids, so personWithId, staffOf and the call's owner
    // must yield the same Person object.
    if (!person || !(isOwn ? person === owner : membersOf(owner).includes(person))) {
      return refuse('Bạn không có quyền đánh giá người này');
    }
    return keep(submission, person);
  },
  'PUT /core/cau-tra-loi-khao-sat/:round/don-vi-gui-danh-gia': ({ owner, params }) => {
    // Only evaluations saved but not yet sent are moved on; reviews in another state keep it.
    const evaluated = membersOf(owner)
      .map((member) => reviewIn(params.round, member))
      .filter(({ state }) => state === 'Đơn vị đánh giá - Chưa gửi');
    for (const review of evaluated) review.state = 'Đơn vị đánh giá - Đã gửi';
    return {};
  },

  'POST /core/ghi-chu/many-ghi-chu': ({ owner, body }) => {
    const members = membersOf(owner);
    // The body is a list.
    for (const { ssoId, idDot, ghiChu } of Object.values(body) as StaffEvaluationNote[]) {
      const member = members.find((one) => one.ssoId === ssoId);
      // A note on somebody outside the unit is skipped without an error, and the remaining notes
      // are still stored.
      if (member) reviewIn(idDot, member).note = ghiChu;
    }
    return {};
  },
  'POST /core/ghi-chu/ghi-chu-don-vi': ({ body }) => body,
};
