/*
 * Gives each kind of entry in a personnel record the same four operations: `list`, `add`, `update`
 * and `remove`. `collection` derives their addresses from one endpoint: `/page` is appended to
 * list, the entry's id to change or remove, and nothing to add. `list` resolves to the answer,
 * with the page in `data`; the other three resolve to the whole result, whose `status` has to be
 * tested.
 */
import { API_ENDPOINTS } from '../endpoints';
import type {
  AcademicTitleRecord,
  AdditionalAllowanceRecord,
  AllowanceRecord,
  BusinessTripRecord,
  CommendationRecord,
  ContractRecord,
  DefenceTrainingRecord,
  DegreeRecord,
  DisciplinaryRecord,
  FamilyRelation,
  InnovationRecord,
  ItRecord,
  LanguageRecord,
  LumpSumRecord,
  PolicyBeneficiaryRecord,
  PoliticalTheoryRecord,
  PositionRecord,
  PublicAdministrationRecord,
  SalaryRecord,
  StateManagementRecord,
  TrainingCourseRecord,
  TrainingProcessRecord,
  WorkHistoryRecord,
} from '../records/personnelHistory';
import { collection } from './helpers';

// What belongs to a personnel record. Each record names its owner in `thongTinNhanSuId`.

export const relatives = collection<FamilyRelation>(API_ENDPOINTS.QHGD_VE_BAN_THAN);
/**
 * Same row type as `relatives`, so the compiler won't notice if the two are mixed up; only the
 * endpoint separates them.
 */
export const spousesRelatives = collection<FamilyRelation>(API_ENDPOINTS.QHGD_VE_VO_CHONG);
export const positions = collection<PositionRecord>(API_ENDPOINTS.VI_TRI_CHUC_DANH);
export const plannedPositions = collection<PositionRecord>(API_ENDPOINTS.VI_TRI_QUY_HOACH);
export const academicTitles = collection<AcademicTitleRecord>(API_ENDPOINTS.HOC_HAM);
export const degrees = collection<DegreeRecord>(API_ENDPOINTS.TRINH_DO_DAO_TAO);
export const politicalTheory = collection<PoliticalTheoryRecord>(API_ENDPOINTS.TRINH_DO_LY_LUAN);
export const publicAdministration = collection<PublicAdministrationRecord>(API_ENDPOINTS.QUAN_LY_HANH_CHINH);
export const stateManagement = collection<StateManagementRecord>(API_ENDPOINTS.QUAN_LY_NHA_NUOC);
export const languages = collection<LanguageRecord>(API_ENDPOINTS.NGOAI_NGU);
export const itSkills = collection<ItRecord>(API_ENDPOINTS.TIN_HOC);
export const defenceTrainings = collection<DefenceTrainingRecord>(API_ENDPOINTS.BOI_DUONG_QUOC_PHONG);
export const trainingCourses = collection<TrainingCourseRecord>(API_ENDPOINTS.CU_DI_DTBD);
export const salaries = collection<SalaryRecord>(API_ENDPOINTS.DIEN_BIEN_LUONG);
export const allowances = collection<AllowanceRecord>(API_ENDPOINTS.DIEN_BIEN_PHU_CAP);
export const additionalAllowances = collection<AdditionalAllowanceRecord>(API_ENDPOINTS.DIEN_BIEN_PHU_CAP_TANG_THEM);
export const lumpSums = collection<LumpSumRecord>(API_ENDPOINTS.DIEN_BIEN_KHOAN);
export const workHistory = collection<WorkHistoryRecord>(API_ENDPOINTS.QUA_TRINH_CONG_TAC);
export const commendations = collection<CommendationRecord>(API_ENDPOINTS.KHEN_THUONG_NHAN_SU);
export const disciplinaryActions = collection<DisciplinaryRecord>(API_ENDPOINTS.KY_LUAT_NHAN_SU);
export const policyBenefits = collection<PolicyBeneficiaryRecord>(API_ENDPOINTS.DOI_TUONG_CHINH_SACH);
/**
 * Silent means that `add` and `update` pass no message code. `remove` still passes its own.
 */
export const contracts = collection<ContractRecord>(API_ENDPOINTS.HOP_DONG_ME, { silent: true });
export const innovations = collection<InnovationRecord>(API_ENDPOINTS.SANG_KIEN_NHAN_SU_UP, { silent: true });
/**
 * New trips are posted to `addTo`, while listing, changing and removing go to the first endpoint.
 * Without `addTo`, additions would go there too.
 */
export const businessTrips = collection<BusinessTripRecord>(API_ENDPOINTS.QUA_TRINH_DUOC_CU_CONG_TAC, {
  addTo: API_ENDPOINTS.CU_DI_CONG_TAC,
  silent: true,
});
/**
 * Split in the same way: `add` posts to `QUA_TRINH_CU_DI_DAO_TAO`, and the other three operations
 * use `CU_DI_DAO_TAO_BOI_DUONG`.
 */
export const sentTrainings = collection<TrainingProcessRecord>(API_ENDPOINTS.CU_DI_DAO_TAO_BOI_DUONG, {
  addTo: API_ENDPOINTS.QUA_TRINH_CU_DI_DAO_TAO,
  silent: true,
});
/**
 * Shares its row type with `sentTrainings` but uses one endpoint for everything and isn't silent,
 * so additions and changes pass their message codes.
 */
export const ownTrainings = collection<TrainingProcessRecord>(API_ENDPOINTS.CU_DI_DAO_TAO_BOI_DUONG_CA_NHAN);
