import { ELoaiThoiGianThucHien, MapKeyLoaiThoiGianThucHien } from '@/core/constants/formFields';
import type { ResearchType } from '@/network/records/forms';

import type { TimeType } from '../dates/TimePicker';

const types: Record<string, TimeType> = { YYYY: 'year', 'MM/YYYY': 'month', 'DD/MM/YYYY': 'date' };
const { NGAYTHANGNAM, THANGNAM, NAM } = ELoaiThoiGianThucHien;
const ranges: (string | undefined)[] = [NGAYTHANGNAM, THANGNAM, NAM];

/** Names both ends of a span. */
export const spanLabel = ({ startLabel, endLabel }: ResearchType) => [startLabel, endLabel].filter(Boolean).join(' - ');

/** How exactly a research type asks for its time, and whether it is a span; nothing when it asks for none. */
export function timeKindOf(loaiHinh?: ResearchType) {
  const kind = loaiHinh?.loaiThoiGianThucHien;
  const format = kind && MapKeyLoaiThoiGianThucHien[kind];
  return format ? { format, type: types[format]!, isRange: ranges.includes(kind) } : undefined;
}
