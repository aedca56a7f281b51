/** What a person can save to read later. */
export const EDaLuu = { TIN_TUC: 'Tin tức', SU_KIEN: 'Sự kiện', VBHD: 'Văn bản hướng dẫn' } as const;

/** The kinds of topic in the catalogue of common topics. */
export const COMON_TOPIC = {
  NEWS: 'Tin tức',
  CAU_HOI_THUONG_GAP: 'Câu hỏi thường gặp',
} as const;

/** The time filter of the notification list: a choice's value is its position among the labels. */
export const ARRAY_FILTER = ['Tất cả thông báo', 'Thông báo hôm nay', 'Thông báo tuần này', 'Thông báo tháng này'];

/** For how many minutes notifications can be muted. */
export const MUTE_NOTIFICATION_OPTIONS = [
  { title: 'Trong 30 phút', value: 30 },
  { title: 'Trong 1 giờ', value: 60 },
  { title: 'Trong 8 giờ', value: 480 },
  { title: 'Trong 24 giờ', value: 1440 },
  { title: 'Cho đến khi tôi bật lại', value: 360000 },
];
export const UNMUTE_NOTIFICATION_OPTIONS = [{ title: 'Bật lại thông báo', value: 0 }];
