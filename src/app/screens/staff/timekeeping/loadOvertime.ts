import { timed } from '@/common/components/calendar/loadCalendar';
import { recordOf } from '@/network/calls/answers';
import { getLichLamThemGioDuKien } from '@/network/calls/staff';
import type { OvertimeEntry } from '@/network/records/staff';

type Asked = { thang: number; nam: number; tuan?: number; loai: 'lam-ngoai-gio-du-kien' | 'lam-ngoai-gio' };

/** The overtime of a week or month, planned or worked. */
export async function loadOvertime(condition: Asked): Promise<{ entries: OvertimeEntry[] } | undefined> {
  const sheet = await recordOf(getLichLamThemGioDuKien({ condition }));
  return sheet === undefined ? undefined : { entries: sheet?.danhSachDon?.map(timed) ?? [] };
}
