/*
 * Turns one fixed table into the activity records of a person. Somebody without a study, and a
 * newcomer, gets an empty list; everybody else gets the same rows in the order of the table. The
 * days in the table count from today, so the activities move along with the calendar, while the
 * semester of each record is the current one, however far off its day lies.
 */
import type { StudentActivity } from '@/network/records/events';
import { inDays } from '../dates';
import { isNewcomer, type Person } from './people';
import { semester } from './semesters';

/**
 * A negative day lies in the past. The end isn't kept here: it is three hours after the start, so
 * hour 19 gives 19 to 22.
 */
type Held = [category: string, kind: string, name: string, day: number, hour: number, place: string, count: number];

const THOUGHT = 'Giáo dục chính trị tư tưởng';
const COMMUNITY = 'Phục vụ cộng đồng';
const CULTURE = 'Văn hóa, thể thao';

/**
 * The place of a row makes its id, from activity-1 on: a row put in the middle renumbers those
 * after it.
 */
const held: Held[] = [
  [THOUGHT, 'Sinh hoạt công dân', 'Tuần sinh hoạt công dân giữa khoá', -20, 8, 'Hội trường lớn', 420],
  [THOUGHT, 'Toạ đàm', 'Toạ đàm “Sinh viên và văn hoá ứng xử trên mạng”', 6, 14, 'Phòng A2-301', 150],
  [THOUGHT, 'Cuộc thi', 'Cuộc thi tìm hiểu lịch sử nhà trường', 15, 19, 'Trực tuyến', 0],
  [COMMUNITY, 'Tình nguyện', 'Ngày hội hiến máu “Giọt hồng VUXA”', -9, 7, 'Nhà thể chất', 310],
  [COMMUNITY, 'Môi trường', 'Dọn rác và trồng cây quanh hồ trước ký túc xá', 4, 6, 'Khu ký túc xá', 60],
  [
    COMMUNITY,
    'Tình nguyện',
    'Dạy tin học miễn phí cho học sinh trung học cơ sở tại ba xã vùng cao trong kỳ nghỉ đông',
    25,
    8,
    'Hà Giang',
    24,
  ],
  [CULTURE, 'Văn nghệ', 'Đêm nhạc chào tân sinh viên', -45, 19, 'Sân trung tâm', 1500],
  [CULTURE, 'Thể thao', 'Giải bóng đá nữ toàn trường', -5, 15, 'Sân vận động', 180],
];

/** The student-affairs activities that somebody takes part in. */
export const activitiesOf = (person: Person): StudentActivity[] =>
  !person.study || isNewcomer(person)
    ? []
    : held.map(([category, kind, name, day, hour, place, count], i) => ({
        _id: `activity-${i + 1}`,
        hoatDongCtsv: {
          ten: name,
          loai: 'Cấp trường',
          phanLoaiCap1: category,
          phanLoaiCap2: kind,
          maHocKy: semester(0).code,
          soLuongThamGia: count,
          thoiGianBatDau: inDays(day, hour),
          thoiGianKetThuc: inDays(day, hour + 3),
          diaDiem: place,
        },
      }));
