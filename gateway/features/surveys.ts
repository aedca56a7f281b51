/*
 * Offers surveys, stores the answers and hands them back. surveyAnswers holds one response per
 * key, which is a round's id or an event's id and kind, whereas lecturer evaluations collect in a
 * list of their own. Chosen options turn into texts on the way in; file names turn into addresses
 * when a round's response is read. Conduct sheets arrive at the same route as survey answers but
 * are passed on to keepSheet.
 */
import type { ConductSheetSubmission } from '@/network/records/conductScores';
import type {
  EventSurveyKind,
  LecturerEvaluation,
  LecturerEvaluationRecord,
  SurveyAnswer,
  SurveyRound,
} from '@/network/records/surveys';
import { collection } from '../collections';
import { conductSheets, keepSheet } from '../data/conductSheets';
import { isNewcomer, type Person } from '../data/people';
import { semester } from '../data/semesters';
import { eventSurvey, type Kept, serviceSurvey, surveyAnswers } from '../data/surveyAnswers';
import { surveyForms } from '../data/surveyForms';
import { inDays, now } from '../dates';
import { documentAt } from '../documents';
import { pageOf } from '../query';
import { type Call, refuse, type Routes } from '../routes';

/**
 * Newcomers have no rounds, students have three service surveys and the one on the app, and
 * everybody else has the app's alone.
 */
const roundsFor = (person: Person): SurveyRound[] =>
  isNewcomer(person)
    ? []
    : [
        ...(person.study ? [0, 1, 2].map(serviceSurvey) : []),
        { _id: 'round-app', ten: 'Góp ý về ứng dụng của trường', idKhaoSat: 'form-app' },
      ];

/**
 * A round without an end date never counts as ended.
 */
const hasEnded = ({ thoiGianKetThuc }: SurveyRound) => !!thoiGianKetThuc && thoiGianKetThuc < now();

/**
 * classId is stored beside the record so that evaluations can be found by class.
 */
const evaluations = collection((): (Kept<LecturerEvaluationRecord> & { classId?: string })[] => []);

/**
 * A submission names either a round by idDot or an event by idSuKien together with its kind.
 */
type Submission = {
  idDot?: string;
  idSuKien?: string;
  loaiKhaoSatSuKien?: EventSurveyKind;
  danhSachTraLoi?: (SurveyAnswer | null)[];
};

/**
 * The options of all forms are pooled, so kept can look up an id without knowing the form. The
 * first match wins, which requires ids to be unique across forms; an id not found is kept as it
 * stands.
 */
const options = surveyForms
  .flatMap(({ danhSachKhoi = [] }) => danhSachKhoi)
  .flatMap(({ danhSachCauHoi = [] }) => danhSachCauHoi)
  .flatMap(({ luaChon = [] }) => luaChon);

/** Chosen options are sent by their ids and handed back by their texts. */
const kept = (answers: (SurveyAnswer | null)[] = []) =>
  answers.map(
    (answer) =>
      answer && {
        ...answer,
        listLuaChon: answer.listLuaChon?.map((id) => options.find(({ _id }) => _id === id)?.noiDung ?? id),
      },
  );

/** Files of long ago get their address when they are told. */
const told = ({ danhSachTraLoi = [], ...response }: Kept, { origin }: Call) => ({
  ...response,
  danhSachTraLoi: danhSachTraLoi.map(
    (answer) =>
      answer && {
        ...answer,
        listUrlFile: answer.listUrlFile?.map((file) => file && (file.includes('/') ? file : documentAt(origin, file))),
      },
  ),
});

export const routes: Routes = {
  'GET /tavlo/dot-khao-sat/my/page': (call) => {
    // Responses are keyed by round id, so a round counts as done as soon as its id is a key here.
    const answers = surveyAnswers.of(call);
    return pageOf(
      roundsFor(call.owner)
        .filter((round) => hasEnded(round) === (call.query.thoiGian === 'DA_DIEN_RA'))
        .map((round) => ({ ...round, loai: 'BIEU_MAU', kichHoat: true, daLam: round._id in answers })),
      call,
    );
  },
  'GET /tavlo/khao-sat/:id': ({ params }) => surveyForms.find(({ _id }) => _id === params.id),
  'GET /tavlo/cau-tra-loi-khao-sat/me/khao-sat/:form/dot/:round': (call) =>
    [surveyAnswers.of(call)[call.params.round ?? '']].flatMap((response) => (response ? [told(response, call)] : [])),
  'GET /tavlo/cau-tra-loi-khao-sat/khao-sat/:event/:kind/:person': (call) =>
    surveyAnswers.of(call)[`${call.params.event} ${call.params.kind}`] ?? null,
  'POST /tavlo/cau-tra-loi-khao-sat/me': (call) => {
    // Conduct sheets are recognised by this field and must branch off first, since the lookup
    // below is for rounds and events only.
    if (call.body.idDotChamDiemRenLuyen) return keepSheet(conductSheets.of(call), call.body as ConductSheetSubmission);
    const { idDot, idSuKien, loaiKhaoSatSuKien, danhSachTraLoi } = call.body as Submission;
    // An event needs both its id and its kind; otherwise the round must be among the owner's own,
    // or the submission is refused.
    const survey =
      idSuKien && loaiKhaoSatSuKien
        ? eventSurvey(idSuKien, loaiKhaoSatSuKien)
        : roundsFor(call.owner).find(({ _id }) => _id === idDot)?._id;
    if (!survey) return refuse('Không tìm thấy đợt khảo sát');
    // Answering again replaces the earlier response. For events, the key from eventSurvey has to
    // match the "event kind" key that the reading route puts together.
    return (surveyAnswers.of(call)[survey] = { danhSachTraLoi: kept(danhSachTraLoi), updatedAt: now() });
  },

  'GET /tavlo/dot-khao-sat/danh-gia-giang-vien/hoc-ky/:semester': ({ params }): SurveyRound | null => {
    // Only the present semester has an evaluation round. It runs from day 50 to day 100 after the
    // start: a start of -30 gives inDays(20) to inDays(70).
    const { code, start } = semester(0);
    if (params.semester !== code) return null;
    return {
      _id: `evaluation-${code}`,
      idKhaoSat: 'form-lecturer',
      kichHoat: true,
      thoiGianBatDau: inDays(start + 50),
      thoiGianKetThuc: inDays(start + 100),
    };
  },
  'GET /tavlo/danh-gia-giang-vien/lop-hoc-phan/:class': (call) =>
    evaluations.of(call).filter(({ classId }) => classId === call.params.class),
  'POST /tavlo/danh-gia-giang-vien/me': (call) => {
    const { lopHocPhanId, giangVienSsoId, danhSachTraLoi } = call.body as LecturerEvaluation;
    // Evaluations are appended, so a second one for the same class and lecturer stands beside the
    // first.
    evaluations
      .of(call)
      .push({ classId: lopHocPhanId, giangVienSsoId, danhSachTraLoi: kept(danhSachTraLoi), createdAt: now() });
    return {};
  },
};
