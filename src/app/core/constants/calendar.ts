import { valueTable } from './valueTable';

/** The kinds of calendar entry, each with its default colour and its name in the colour settings. */
const suKien = valueTable({
  LICH_GIANG_DAY: { value: 'Lịch giảng dạy', color: '#1b93cf', title: 'Lịch giảng dạy' },
  LICH_HOC: { value: 'Lịch học', color: '#1b93cf', title: 'Lịch học' },
  LICH_THI: { value: 'Lịch thi', color: '#ff759a', title: 'Lịch thi' },
  LICH_COI_THI: { value: 'Lịch coi thi', color: '#ff759a', title: 'Lịch coi thi' },
  CA_NHAN: { value: 'Cá nhân', color: '#30ff37', title: 'Sự kiện cá nhân' },
  CHUNG: { value: 'Chung', color: '#11bbff', title: 'Sự kiện chung' },
  LICH_LAM_VIEC_TUAN: { value: 'Lịch làm việc tuần' },
  LICH_TUAN: { value: 'Lịch tuần', color: '#f5af47', title: 'Lịch tuần học viện' },
  LICH_LAM_THEM: { value: 'Lịch làm thêm' },
  HOP_LOP: { value: 'Họp lớp', color: '#9f44efb3', title: 'Họp lớp' },
});
export const LOAI_SU_KIEN = suKien.values;
export const MapColorMauLichDefault = suKien.column('color');
export const MapTenLoaiSuKien = suKien.column('title');

/** The kinds whose colour a student or a staff member can choose. */
export const LIST_LICH_SV: string[] = [
  LOAI_SU_KIEN.LICH_HOC,
  LOAI_SU_KIEN.LICH_THI,
  LOAI_SU_KIEN.CA_NHAN,
  LOAI_SU_KIEN.CHUNG,
  LOAI_SU_KIEN.HOP_LOP,
];
export const LIST_LICH_GV: string[] = [
  LOAI_SU_KIEN.LICH_GIANG_DAY,
  LOAI_SU_KIEN.LICH_COI_THI,
  LOAI_SU_KIEN.CA_NHAN,
  LOAI_SU_KIEN.CHUNG,
  LOAI_SU_KIEN.LICH_TUAN,
];
