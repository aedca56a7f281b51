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

export const {
  list: qhgdBanThan,
  add: postQuanHeGiaDinh,
  update: putQuanHeGiaDinh,
  remove: delQuanHeGiaDinh,
} = collection<FamilyRelation>(API_ENDPOINTS.QHGD_VE_BAN_THAN);

export const {
  list: qhgdVoChong,
  add: postQuanHeVoChong,
  update: putQuanHeVoChong,
  remove: delQuanHeVoChong,
} = collection<FamilyRelation>(API_ENDPOINTS.QHGD_VE_VO_CHONG);

export const {
  list: getViTriChucDanh,
  add: postViTriChucDanh,
  update: putViTriChucDanh,
  remove: delViTriChucDanh,
} = collection<PositionRecord>(API_ENDPOINTS.VI_TRI_CHUC_DANH);

export const {
  list: getViTriChucDanhQuyHoach,
  add: postViTriQuyHoach,
  update: putViTriQuyHoach,
  remove: delViTriQuyHoach,
} = collection<PositionRecord>(API_ENDPOINTS.VI_TRI_QUY_HOACH);

export const {
  list: getHocHamMe,
  add: postHocHam,
  update: putHocHam,
  remove: delHocHam,
} = collection<AcademicTitleRecord>(API_ENDPOINTS.HOC_HAM);

export const {
  list: getTrinhDoDaoTao,
  add: postTrinhDoDaoTao,
  update: putTrinhDoDaoTao,
  remove: delTrinhDoDaoTao,
} = collection<DegreeRecord>(API_ENDPOINTS.TRINH_DO_DAO_TAO);

export const {
  list: getTrinhDoLyLuanPage,
  add: postLyLuanChinhTri,
  update: putLyLuanChinhTri,
  remove: delLyLuanChinhTri,
} = collection<PoliticalTheoryRecord>(API_ENDPOINTS.TRINH_DO_LY_LUAN);

export const {
  list: getQuanLyHanhChinh,
  add: postQuanLyHanhChinh,
  update: putQuanLyHanhChinh,
  remove: delQuanLyHanhChinh,
} = collection<PublicAdministrationRecord>(API_ENDPOINTS.QUAN_LY_HANH_CHINH);

export const {
  list: getQuanLyNhaNuoc,
  add: postQuanLyNhaNuoc,
  update: putQuanLyNhaNuoc,
  remove: delQuanLyNhaNuoc,
} = collection<StateManagementRecord>(API_ENDPOINTS.QUAN_LY_NHA_NUOC);

export const {
  list: getNgoaiNgu,
  add: postNgoaiNgu,
  update: putNgoaiNgu,
  remove: delNgoaiNgu,
} = collection<LanguageRecord>(API_ENDPOINTS.NGOAI_NGU);

export const {
  list: getTinHoc,
  add: postTinHoc,
  update: putTinHoc,
  remove: delTinHoc,
} = collection<ItRecord>(API_ENDPOINTS.TIN_HOC);

export const {
  list: getQuocPhong,
  add: postQuocPhong,
  update: putQuocPhong,
  remove: delQuocPhong,
} = collection<DefenceTrainingRecord>(API_ENDPOINTS.BOI_DUONG_QUOC_PHONG);

export const {
  list: getQuaTrinhDaoTaoBoiDuong,
  add: postCuDiDTBD,
  update: putCuDiDTBD,
  remove: delCuDiDTBD,
} = collection<TrainingCourseRecord>(API_ENDPOINTS.CU_DI_DTBD);

export const {
  list: getDienBienLuong,
  add: postDBLuong,
  update: putDBLuong,
  remove: delDBLuong,
} = collection<SalaryRecord>(API_ENDPOINTS.DIEN_BIEN_LUONG);

export const {
  list: getDienBienPhuCap,
  add: postDBPhuCap,
  update: putDBPhuCap,
  remove: delDBPhuCap,
} = collection<AllowanceRecord>(API_ENDPOINTS.DIEN_BIEN_PHU_CAP);

export const {
  list: getDienBienPhuCapTangThem,
  add: postDBPhuCapTangThem,
  update: putDBPhuCapTangThem,
  remove: delDBPhuCapTangThem,
} = collection<AdditionalAllowanceRecord>(API_ENDPOINTS.DIEN_BIEN_PHU_CAP_TANG_THEM);

export const {
  list: getDienBienKhoan,
  add: postDBKhoan,
  update: putDBKhoan,
  remove: delDBKhoan,
} = collection<LumpSumRecord>(API_ENDPOINTS.DIEN_BIEN_KHOAN);

export const {
  list: getQuaTrinhCongTac,
  add: postQuaTrinhCongTac,
  update: putQuaTrinhCongTac,
  remove: delQuaTrinhCongTac,
} = collection<WorkHistoryRecord>(API_ENDPOINTS.QUA_TRINH_CONG_TAC);

export const {
  list: getKhenThuongNhanSu,
  add: postKhenThuong,
  update: putKhenThuong,
  remove: delKhenThuong,
} = collection<CommendationRecord>(API_ENDPOINTS.KHEN_THUONG_NHAN_SU);

export const {
  list: getKyLuatNhanSu,
  add: postKyLuat,
  update: putKyLuat,
  remove: delKyLuat,
} = collection<DisciplinaryRecord>(API_ENDPOINTS.KY_LUAT_NHAN_SU);

export const {
  list: getDoiTuongChinhSach,
  add: postDoiTuongChinhSach,
  update: putDoiTuongChinhSach,
  remove: delDoiTuongChinhSach,
} = collection<PolicyBeneficiaryRecord>(API_ENDPOINTS.DOI_TUONG_CHINH_SACH);

export const {
  add: postThongTinHopDong,
  update: putThongTinHopDong,
  remove: delThongTinHopDong,
} = collection<ContractRecord>(API_ENDPOINTS.HOP_DONG_ME, { silent: true });

export const {
  add: postSangKien,
  update: putSangKien,
  remove: delSangKien,
} = collection<InnovationRecord>(API_ENDPOINTS.SANG_KIEN_NHAN_SU_UP, { silent: true });

export const {
  list: getQuaTrinhCuDiCongTac,
  add: postQuaTrinhCuDiCongTac,
  update: putQuaTrinhCuDiCongTac,
  remove: delQuaTrinhCuDiCongTac,
} = collection<BusinessTripRecord>(API_ENDPOINTS.QUA_TRINH_DUOC_CU_CONG_TAC, {
  addTo: API_ENDPOINTS.CU_DI_CONG_TAC,
  silent: true,
});

export const {
  list: getQuaTrinhCuDiDaoTao,
  add: postQuaTrinhCuDiDaoTao,
  update: putQuaTrinhCuDiDaoTao,
  remove: delQuaTrinhCuDiDaoTao,
} = collection<TrainingProcessRecord>(API_ENDPOINTS.CU_DI_DAO_TAO_BOI_DUONG, {
  addTo: API_ENDPOINTS.QUA_TRINH_CU_DI_DAO_TAO,
  silent: true,
});

export const {
  list: getQuaTrinhDaoTaoBoiDuongCaNhan,
  add: postQuaTrinhDaoTaoBoiDuongCaNhan,
  update: putQuaTrinhDaoTaoBoiDuongCaNhan,
  remove: deleteQuaTrinhDaoTaoBoiDuongCaNhan,
} = collection<TrainingProcessRecord>(API_ENDPOINTS.CU_DI_DAO_TAO_BOI_DUONG_CA_NHAN);
