import type { SurveyAnswer, SurveyResponse, SurveyRound } from '@/network/records/surveys';
import { collection } from '../collections';
import { surveyForms } from '../data/surveyForms';
import { inDays } from '../dates';
import { pageOf } from '../query';
import { refuse, type Routes } from '../routes';

const rounds = collection((): SurveyRound[] =>
  [
    { _id: 'round-now', ten: 'Khảo sát dịch vụ hỗ trợ sinh viên', from: -5, to: 9 },
    { _id: 'round-open', ten: 'Góp ý về ứng dụng của trường', from: undefined, to: undefined },
    { _id: 'round-past', ten: 'Khảo sát dịch vụ học kỳ trước', from: -150, to: -120 },
  ].map(({ from, to, ...round }) => ({
    ...round,
    idKhaoSat: 'form-services',
    loai: 'BIEU_MAU',
    kichHoat: true,
    daLam: false,
    ...(from !== undefined && { thoiGianBatDau: inDays(from, 8), thoiGianKetThuc: inDays(to, 17) }),
  })),
);

const responses = collection((): Record<string, SurveyResponse[]> => ({}));

const hasEnded = ({ thoiGianKetThuc }: SurveyRound) => !!thoiGianKetThuc && thoiGianKetThuc < inDays(0);

/** Chosen options are sent by their ids and handed back by their texts. */
const withTexts = (answer: SurveyAnswer): SurveyAnswer => ({
  ...answer,
  listLuaChon: answer.listLuaChon?.map((id) => {
    const questions = surveyForms
      .flatMap(({ danhSachKhoi = [] }) => danhSachKhoi)
      .flatMap((block) => block.danhSachCauHoi ?? []);
    return questions.flatMap(({ luaChon = [] }) => luaChon).find(({ _id }) => _id === id)?.noiDung ?? id;
  }),
});

export const routes: Routes = {
  'GET /tavlo/dot-khao-sat/my/page': (call) => {
    const { thoiGian } = call.query;
    return pageOf(
      rounds.of(call).filter((round) => hasEnded(round) === (thoiGian === 'DA_DIEN_RA')),
      call,
    );
  },
  'GET /tavlo/khao-sat/:id': ({ params }) => surveyForms.find(({ _id }) => _id === params.id),
  'GET /tavlo/cau-tra-loi-khao-sat/me/khao-sat/:form/dot/:round': (call) =>
    responses.of(call)[call.params.round ?? ''] ?? [],
  'POST /tavlo/cau-tra-loi-khao-sat/me': (call) => {
    const { idDot, danhSachTraLoi } = call.body as { idDot?: string; danhSachTraLoi?: (SurveyAnswer | null)[] };
    const round = rounds.of(call).find(({ _id }) => _id === idDot);
    if (!round) return refuse('Không tìm thấy đợt khảo sát');
    round.daLam = true;
    const response = {
      danhSachTraLoi: (danhSachTraLoi ?? []).filter((answer) => answer !== null).map(withTexts),
      updatedAt: new Date().toISOString(),
    };
    responses.of(call)[round._id] = [response];
    return response;
  },
};
