import type { Period } from '@/network/records/common';
import type {
  EvaluatedLecturer,
  EventSurveyKind,
  SurveyForm,
  SurveyResponse,
  SurveyRound,
} from '@/network/records/surveys';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    DANHGIAGIANGVIEN: SurveyFormParams;
    KHAOSATSUKIEN: EventSurveyParams;
    SUKIENDATHAMGIA: EventHistoryParams;
  }
}

type SurveyFormParams = {
  /** Missing when it couldn't be loaded. */
  data?: SurveyForm;
  idKhaoSat: string;
  idDot: string;
  /** The round of an online survey. */
  record?: SurveyRound;
  /** The round of a lecturer's evaluation, and the lecturer. */
  dot?: Period;
  giangVien?: EvaluatedLecturer;
  /** Earlier answers. */
  initKetQua?: SurveyResponse;
  /** The form can only be read. */
  disabled?: boolean;
  /** Called once the answers were sent. */
  refreshData?: () => void;
};

type EventSurveyParams = {
  idKhaoSat: string;
  idSuKien?: string;
  loaiKhaoSatSuKien: EventSurveyKind;
  /** Shows the earlier answers, which can only be read. */
  disable?: boolean;
  /** Opened from the person's events, to which it leads back; otherwise they take its place. */
  isNhapMa?: boolean;
  /** Called once the answers were sent. */
  refreshData?: () => void;
};

type EventHistoryParams = {
  /** 0 opens the events registered for, 1 those attended. */
  isThamGia?: 0 | 1;
};
