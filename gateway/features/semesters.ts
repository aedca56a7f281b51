import type { SemesterRecord } from '@/network/records/courseRegistration';
import { collection } from '../collections';
import { selected } from '../query';
import type { Routes } from '../routes';

/** Two semesters for each year since the student came, the newest first. */
const semesters = collection(({ username }): SemesterRecord[] => {
  const now = new Date();
  const newest = now.getFullYear() - (now.getMonth() < 7 ? 1 : 0);
  const years = username === 'sv002' ? 1 : 4;
  return Array.from({ length: years }, (_, i) => newest - i).flatMap((year) =>
    [2, 1].map((half) => ({
      ma: `${year}${half}`,
      ten: `Học kỳ ${half} năm học ${year} - ${year + 1}`,
      active: true,
      soTuan: 20,
      thoiGianBatDau: new Date(half === 1 ? year : year + 1, half === 1 ? 7 : 0, 15).toISOString(),
    })),
  );
});

export const routes: Routes = {
  'GET /qldt/hoc-ky/sinh-vien/me': (call) => selected(semesters.of(call), call.query),
};
