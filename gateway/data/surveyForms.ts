/*
 * Holds the survey forms and makes up what a person once answered to them. A form is a list of
 * blocks, each with its questions; pastAnswers finds the form by its id, flattens the blocks and
 * returns one answer for each question, in the order of the form. Typed texts come from two tables
 * keyed by question id, and the rest is picked with a text made of the username and the question
 * id. Whoever renames a question must therefore rename its keys in those tables too.
 */
import type { SurveyAnswer, SurveyForm, SurveyQuestion } from '@/network/records/surveys';
import { chance, oneOf } from './chance';
import { conductForm } from './conductForm';

/**
 * Ids come from the prefix and the place, from 1: 'Thư viện' is service-use-1. Reordering the
 * texts gives their ids to other choices. The rows and columns of a grid need prefixes of their
 * own, or a row and a column would share an id.
 */
const choices = (question: string, ...texts: string[]) =>
  texts.map((noiDung, i) => ({ _id: `${question}-${i + 1}`, noiDung }));

/**
 * Spread into the questions with a range. The scores in pastAnswers run from 3 to 5, so an upper
 * end below 5 here would leave some of them out of range.
 */
const scale = { gioiHanDuoiTuyenTinh: 1, gioiHanTrenTuyenTinh: 5 };

/**
 * The question about the place allows an answer of one's own, which is why otherAnswers can have a
 * text for it.
 */
const services: SurveyQuestion[] = [
  {
    _id: 'service-use',
    loai: 'MultipleChoice',
    noiDungCauHoi: 'Bạn đã dùng những dịch vụ nào trong học kỳ này?',
    batBuoc: true,
    luaChon: choices('service-use', 'Thư viện', 'Ký túc xá', 'Phòng máy tính', 'Nhà ăn'),
  },
  {
    _id: 'service-place',
    loai: 'SingleChoice',
    noiDungCauHoi: 'Bạn thường học ở đâu?',
    cauTraLoiKhac: true,
    luaChon: choices('service-place', 'Thư viện', 'Phòng tự học của khoa', 'Ở nhà'),
  },
  { _id: 'service-score', loai: 'NumericRange', noiDungCauHoi: 'Mức độ hài lòng chung', batBuoc: true, ...scale },
];

/**
 * Nothing here is compulsory. The club question has no choices, no rows and no written text, so
 * its past answer is little more than the id of the question.
 */
const details: SurveyQuestion[] = [
  {
    _id: 'service-quality',
    loai: 'GridSingleChoice',
    noiDungCauHoi: 'Bạn đánh giá từng nơi thế nào?',
    luaChonHang: choices('service-quality-row', 'Thư viện', 'Nhà ăn'),
    luaChonCot: choices('service-quality-column', 'Tốt', 'Bình thường', 'Chưa tốt'),
  },
  {
    _id: 'service-hours',
    loai: 'GridMultipleChoice',
    noiDungCauHoi: 'Bạn muốn những nơi này mở cửa thêm khi nào?',
    luaChonHang: choices('service-hours-row', 'Thư viện', 'Phòng máy tính'),
    luaChonCot: choices('service-hours-column', 'Buổi tối', 'Cuối tuần'),
  },
  { _id: 'service-club', loai: 'RenderInput', noiDungCauHoi: 'Câu lạc bộ mà bạn tham gia' },
  { _id: 'service-ideas', loai: 'Text', noiDungCauHoi: 'Điều gì nên được cải thiện trước tiên?' },
  { _id: 'service-proof', loai: 'UploadFile', noiDungCauHoi: 'Ảnh hoặc văn bản minh hoạ cho góp ý của bạn' },
  // Asked on the web site only.
  {
    _id: 'service-year',
    loai: 'DropdownMenu',
    noiDungCauHoi: 'Bạn là sinh viên năm thứ mấy?',
    luaChon: choices('service-year', 'Nhất', 'Hai', 'Ba', 'Tư'),
  },
];

/**
 * The score has the same wording and scale as the one for services, but an id of its own, since
 * answers refer to questions by id alone.
 */
const teaching: SurveyQuestion[] = [
  {
    _id: 'teaching-aspects',
    loai: 'GridSingleChoice',
    noiDungCauHoi: 'Bạn đồng ý đến mức nào?',
    batBuoc: true,
    luaChonHang: choices(
      'teaching-aspects-row',
      'Giảng viên lên lớp đúng giờ',
      'Bài giảng dễ hiểu, có ví dụ thực tế',
      'Giảng viên sẵn sàng giải đáp thắc mắc',
    ),
    luaChonCot: choices('teaching-aspects-column', 'Đồng ý', 'Phân vân', 'Không đồng ý'),
  },
  { _id: 'teaching-score', loai: 'NumericRange', noiDungCauHoi: 'Mức độ hài lòng chung', batBuoc: true, ...scale },
  { _id: 'teaching-ideas', loai: 'Text', noiDungCauHoi: 'Góp ý thêm cho giảng viên' },
];

/**
 * Wraps questions in a form of a single block and puts the word into both ids: 'visit' gives
 * form-event-visit with the block event-visit. The result is a plain object, so a caller can
 * spread it and add the fields of a commitment.
 */
const about = (what: string, ...questions: SurveyQuestion[]): SurveyForm => ({
  _id: `form-event-${what}`,
  loai: 'Khảo sát',
  tieuDe: 'Khảo sát sự kiện',
  danhSachKhoi: [{ _id: `event-${what}`, tieuDe: 'Ý kiến của bạn', danhSachCauHoi: questions }],
});

/**
 * The flag and the text are separate fields: the feedback form sets the flag alone, so the text
 * can be missing where a commitment is asked for.
 */
const commitment = { coCamKet: true, noiDungCamKet: 'Tôi cam kết trả lời trung thực' };

/** All forms of questions, whatever they are for: the app asks for each by its id. */
export const surveyForms: SurveyForm[] = [
  {
    _id: 'form-services',
    loai: 'Khảo sát',
    tieuDe: 'Khảo sát chất lượng dịch vụ hỗ trợ sinh viên',
    moTa: 'Ý kiến của bạn giúp nhà trường phục vụ tốt hơn. Khảo sát mất khoảng năm phút.',
    ...commitment,
    danhSachKhoi: [
      { _id: 'services', tieuDe: 'Dịch vụ của trường', danhSachCauHoi: services },
      { _id: 'details', tieuDe: 'Góp ý chi tiết', moTa: 'Dành cho những nơi bạn đã đến.', danhSachCauHoi: details },
    ],
  },
  {
    _id: 'form-app',
    loai: 'Khảo sát',
    tieuDe: 'Góp ý về ứng dụng của trường',
    danhSachKhoi: [
      {
        _id: 'app',
        danhSachCauHoi: [
          { _id: 'app-score', loai: 'NumericRange', noiDungCauHoi: 'Ứng dụng có dễ dùng không?', ...scale },
          { _id: 'app-ideas', loai: 'Text', noiDungCauHoi: 'Bạn muốn ứng dụng làm thêm điều gì?', batBuoc: true },
        ],
      },
    ],
  },
  {
    _id: 'form-lecturer',
    loai: 'Đánh giá giảng viên',
    tieuDe: 'Phiếu đánh giá giảng viên',
    ...commitment,
    danhSachKhoi: [{ _id: 'teaching', tieuDe: 'Hoạt động giảng dạy', danhSachCauHoi: teaching }],
  },
  about('registration', {
    _id: 'event-source',
    loai: 'SingleChoice',
    noiDungCauHoi: 'Bạn biết đến sự kiện từ đâu?',
    batBuoc: true,
    cauTraLoiKhac: true,
    luaChon: choices('event-source', 'Ứng dụng VUXA', 'Bạn bè', 'Mạng xã hội'),
  }),
  {
    ...about('visit', {
      _id: 'event-hopes',
      loai: 'Text',
      noiDungCauHoi: 'Bạn mong đợi điều gì ở sự kiện?',
      batBuoc: true,
    }),
    ...commitment,
  },
  {
    ...about('feedback', {
      _id: 'event-score',
      loai: 'NumericRange',
      noiDungCauHoi: 'Bạn hài lòng với sự kiện đến mức nào?',
      batBuoc: true,
      ...scale,
    }),
    // Without a text of its own.
    coCamKet: true,
  },
  conductForm,
];

/**
 * An unknown id gives an empty list, not an error, and so no answers. Forms without blocks and
 * blocks without questions count as empty. Ids must be unique, as the questions of two forms with
 * the same id would be joined.
 */
const questionsOf = (formId: string) =>
  surveyForms
    .filter(({ _id }) => _id === formId)
    .flatMap(({ danhSachKhoi = [] }) => danhSachKhoi)
    .flatMap(({ danhSachCauHoi = [] }) => danhSachCauHoi);

/**
 * By question id. A text question that isn't listed here gets undefined as its text.
 */
const writtenAnswers: Record<string, string> = {
  'service-ideas': 'Thư viện nên mở cửa đến 22 giờ trong mùa thi.',
  'event-hopes': 'Biết cách nhận ra thư và cuộc gọi lừa đảo.',
};

/** Typed in place of a choice. */
const otherAnswers: Record<string, string> = { 'service-place': 'Quán cà phê gần ký túc xá' };

/** Null stands for a file that never arrived. */
export type KeptAnswer = Omit<SurveyAnswer, 'listUrlFile'> & { listUrlFile?: (string | null)[] };

/** What somebody answered to a form long ago, as the gateway hands it back, but with titles for the files' addresses. */
export const pastAnswers = (formId: string, username: string) =>
  questionsOf(formId).map((question): KeptAnswer => {
    // Lists that a question lacks become empty, so the checks of length below work for all kinds
    // of questions.
    const { _id: idCauHoi, loai, luaChon = [], luaChonHang = [], luaChonCot = [] } = question;
    // With the question in it, the text differs between the questions of one person, not only
    // between people.
    const luck = `${username} ${idCauHoi}`;
    const traLoiKhac = otherAnswers[idCauHoi];
    // One cell for each row, also in grids that allow several. The id of the row joins the text,
    // so that rows are picked separately. A question with rows needs columns to pick from.
    const cells = luaChonHang.map(({ _id: idHang }) => ({ idHang, idCot: oneOf(luaChonCot, luck + idHang)._id }));
    // Spreading 0 or false adds nothing, so an answer gets only the fields that suit its question.
    // A typed answer empties the list of choices; otherwise the list has the text of the choice,
    // not its id. A chance of 0.5 makes the score 3 + floor(1.5) = 4.
    return {
      idCauHoi,
      ...(luaChon.length && {
        listLuaChon: traLoiKhac ? [] : [oneOf(luaChon, luck).noiDung ?? ''],
        traLoiKhac,
      }),
      ...(cells.length && { listLuaChonBang: cells }),
      ...(loai === 'NumericRange' && { luaChonTuyenTinh: 3 + Math.floor(chance(luck) * 3) }),
      ...(loai === 'UploadFile' && { listUrlFile: ['Đề xuất giờ mở cửa của thư viện', null] }),
      traLoiText: writtenAnswers[idCauHoi],
    };
  });
