import type { ClassSession, CreditClass } from '@/network/records/classes';
import type { ProgrammeCourse } from '@/network/records/results';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    CHITIETLOPTINCHI: CreditClassHubParams;
    LOPHANHCHINHSV: AdminClassScreenParams;
    THONGTINCHUNGLTC: CreditClassRosterParams;
    CHITIETBUOIHOC: SessionScreenParams;
    BUOIHOCGIANGVIEN: SessionScreenParams;
    DECUONGHOCPHAN: SyllabusParams;
  }
}

/** Either the class, as a list has it, or its id. */
type CreditClassHubParams = {
  item?: CreditClass;
  idLopTinChi?: string;
  /** The semester's code; without one, the class's own semester. */
  idKyHoc?: string;
};

type AdminClassScreenParams = {
  /** Called once when the screen closes. */
  funGoBack?: () => void;
};

type CreditClassRosterParams = {
  infoClass: Partial<CreditClass>;
  /** The class is a practice group. */
  nhomTH?: boolean;
};

type SessionScreenParams = {
  infoCard: ClassSession;
  /** The weekday and date, as lists of sessions write them. */
  title: string;
  infoClass?: CreditClass;
  /** Called once attendance was taken or the content changed. */
  funGoBack?: () => void;
};

/** The course, as a class or as the programme has it. */
type SyllabusParams = { infoClass: CreditClass } | { dataTienTrinh: ProgrammeCourse };
