import { valueTable } from './valueTable';

/** What a person can save to read later. */
const daLuu = valueTable({
  TIN_TUC: { value: 'Tin tức', code: 'TIN_TUC' },
  SU_KIEN: { value: 'Sự kiện', code: 'SU_KIEN' },
  VBHD: { value: 'Văn bản hướng dẫn', code: 'VBHD' },
});
export const EDaLuu = daLuu.values;
export const MapKeyDaLuu = daLuu.column('code');

/** The kinds of topic in the catalogue of common topics. */
export const COMON_TOPIC = {
  NEWS: 'Tin tức',
  CAU_HOI_THUONG_GAP: 'Câu hỏi thường gặp',
} as const;

export const NotiTab = {
  THONG_BAO_CHUNG: 1,
  LOP_TIN_CHI: 2,
  LOP_HANH_CHINH: 3,
  DON_VI: 4,
} as const;

/** The time filter of the notification list: a choice's value is its position among the labels. */
export const ARRAY_FILTER = ['Tất cả thông báo', 'Thông báo hôm nay', 'Thông báo tuần này', 'Thông báo tháng này'];
export const ARRAY_TIME_FILTER_VALUE = [0, 1, 2, 3];
// HOM_NAY, the filter at the start, is the position of "all notifications".
export const TIME_FILTER = { TAT_CA: -1, HOM_NAY: 0, TUAN_NAY: 1, THANG_NAY: 2 } as const;

/** For how many minutes notifications can be muted. */
export const MUTE_NOTIFICATION_OPTIONS = [
  { title: 'Trong 30 phút', value: 30 },
  { title: 'Trong 1 giờ', value: 60 },
  { title: 'Trong 8 giờ', value: 480 },
  { title: 'Trong 24 giờ', value: 1440 },
  { title: 'Cho đến khi tôi bật lại', value: 360000 },
];
export const UNMUTE_NOTIFICATION_OPTIONS = [{ title: 'Bật lại thông báo', value: 0 }];
