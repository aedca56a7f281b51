import type { SemesterRecord } from '@/network/records/courseRegistration';
import { type Semester, semester, SEMESTER_WEEKS } from '../data/semesters';
import { inDays } from '../dates';
import { selected } from '../query';
import type { Routes } from '../routes';

const record = ({ code, name, start }: Semester): SemesterRecord => ({
  ma: code,
  ten: name,
  active: true,
  soTuan: SEMESTER_WEEKS,
  thoiGianBatDau: inDays(start),
});

/** The newest first. */
const semesters = (count: number) => Array.from({ length: count }, (_, ago) => record(semester(ago)));

export const routes: Routes = {
  'GET /qldt/hoc-ky/sinh-vien/me': ({ owner, query }) => selected(semesters(owner.study?.group.semester ?? 0), query),
  'GET /qldt/hoc-ky/many': ({ query }) => selected(semesters(10), query),
};
