import { EQUESTION_TYPE } from '@/core/constants/surveys';
import { translate } from '@/core/i18n/translate';
import { questionsOf } from '@/core/utils/surveyAnswers';
import type { FileItem, UploadedFile } from '@/network/records/files';
import type { GridCell, SurveyAnswer, SurveyForm, SurveyQuestion } from '@/network/records/surveys';

/** What the field of a question holds. A grid has a field for each row, with the ticked columns. */
export type SurveyValue = Omit<SurveyAnswer, 'listUrlFile' | 'listLuaChonBang'> &
  Partial<GridCell> & {
    listLuaChonBang?: GridCell[];
    listCot?: string[];
    listUrlFile?: FileItem[];
  };

/** By the id of the question, or of the grid's row. */
export type SurveyFormValues = Partial<Record<string, SurveyValue>>;

const { SingleChoice, MultipleChoice, GridSingleChoice, GridMultipleChoice, NumbericRange } = EQUESTION_TYPE;
const { Text, RENDER_INPUT, UploadFile, DropdownMenu } = EQUESTION_TYPE;

/** What the tick below a survey is called. */
export const commitmentOf = ({ noiDungCamKet }: SurveyForm) => noiDungCamKet || translate('tavlo:Confirm');

/** What a numeric range is answered with: nothing where a bound is missing. */
export const numbersOf = ({ gioiHanDuoiTuyenTinh: from = NaN, gioiHanTrenTuyenTinh: to = NaN }: SurveyQuestion) =>
  Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** What a form starts with: the earlier answers, or none. */
export function startValues(form: SurveyForm, answers: SurveyAnswer[] = []): SurveyFormValues {
  const values = questionsOf(form).flatMap((question) =>
    startOf(
      question,
      answers.find(({ idCauHoi }) => idCauHoi === question._id),
    ),
  );
  return Object.fromEntries(values.map((value) => [value.idHang ?? value.idCauHoi, value]));
}

function startOf(question: SurveyQuestion, given?: SurveyAnswer): SurveyValue[] {
  const { _id: idCauHoi, luaChon: options = [], luaChonHang: rows = [], luaChonCot: columns = [] } = question;
  const earlier = given ?? { idCauHoi };
  // Chosen options come back as texts. One that the form no longer offers is no answer.
  const chosen = options.filter(({ noiDung }) => earlier.listLuaChon?.includes(noiDung ?? '')).map(({ _id }) => _id);
  const columnsOf = (row: string) =>
    columns
      .filter(({ _id }) => earlier.listLuaChonBang?.some(({ idHang, idCot }) => idHang === row && idCot === _id))
      .map(({ _id }) => _id);

  // It may have been kept as text, or before the bounds were changed.
  const isEarlier = (number: number) => String(number) === String(earlier.luaChonTuyenTinh);

  switch (question.loai) {
    case SingleChoice: {
      const { traLoiKhac = '' } = earlier;
      return [{ idCauHoi, listLuaChon: traLoiKhac ? [] : chosen.slice(0, 1), listLuaChonBang: [], traLoiKhac }];
    }
    case MultipleChoice:
      return [{ idCauHoi, listLuaChon: chosen }];
    case GridSingleChoice:
      return rows.flatMap(({ _id: idHang }) =>
        columnsOf(idHang)
          .slice(0, 1)
          .map((idCot) => ({ idCauHoi, idHang, idCot })),
      );
    case GridMultipleChoice:
      return rows.map(({ _id: idHang }) => ({ idCauHoi, idHang, listCot: columnsOf(idHang) }));
    case NumbericRange:
      return [{ idCauHoi, luaChonTuyenTinh: numbersOf(question).find(isEarlier) ?? null }];
    case Text:
    case RENDER_INPUT:
      return [{ idCauHoi, traLoiText: earlier.traLoiText ?? '' }];
    case UploadFile:
      return [{ idCauHoi, listUrlFile: earlier.listUrlFile ?? [] }];
    // These aren't asked here, and the gateway may know kinds that the app doesn't. What the web site was told stays.
    case DropdownMenu:
    case 'diemMinhChung':
    case undefined:
    default:
      return given ? [{ ...given, listLuaChon: chosen }] : [];
  }
}

/** The files of each question that has any. */
export const filesOf = (values: SurveyFormValues) =>
  Object.fromEntries(
    Object.entries(values).flatMap(([id, value]) => (value?.listUrlFile ? [[id, value.listUrlFile]] : [])),
  );

/** The answers to send, one for each question: null where the app can't ask it. `uploaded` has the stored files. */
export const ConvertKhaoSat = (values: SurveyFormValues, form: SurveyForm, uploaded: Record<string, UploadedFile[]>) =>
  questionsOf(form).map((question) => answerOf(question, values, uploaded));

function answerOf(
  question: SurveyQuestion,
  values: SurveyFormValues,
  uploaded: Record<string, UploadedFile[]>,
): SurveyAnswer | null {
  const { _id: idCauHoi, loai, luaChonHang } = question;
  if (loai === GridSingleChoice || loai === GridMultipleChoice) {
    return { idCauHoi, listLuaChonBang: (luaChonHang ?? []).flatMap(({ _id }) => cellsOf(values[_id])) };
  }
  const value = values[idCauHoi];
  if (!value) return null;
  const { listUrlFile, ...answer } = value;
  return listUrlFile ? { idCauHoi, listUrlFile: (uploaded[idCauHoi] ?? []).map(({ url }) => url) } : answer;
}

function cellsOf({ idCauHoi, idHang, idCot, listCot = [] }: Partial<SurveyValue> = {}): GridCell[] {
  if (!idHang) return [];
  return idCot ? [{ idCauHoi, idHang, idCot }] : listCot.map((column) => ({ idHang, idCot: column }));
}

/** Whether anything was chosen, typed or picked. Blanks are nothing. */
export const isAnswered = (value: SurveyValue) =>
  [value.listLuaChon, value.listCot, value.listUrlFile].some((list) => list?.length) ||
  [value.traLoiKhac, value.traLoiText, value.idCot].some((text) => text?.trim()) ||
  typeof value.luaChonTuyenTinh === 'number';
