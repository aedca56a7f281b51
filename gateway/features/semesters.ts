/*
 * Lists semesters as records, newest first, either as many as concern a person or a fixed ten, and
 * lets selected apply the query.
 */
import type { SemesterRecord } from '@/network/records/courseRegistration';
import { taughtBy } from '../data/classes';
import type { Person } from '../data/people';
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

/** Up to now: those of a student's programme, or since a lecturer began to teach. */
const semestersOf = (person: Person) =>
  person.study?.group.semester ?? Math.max(0, ...taughtBy(person).map(({ ago }) => ago + 1));

/**
 * A lecturer whose oldest class has ago 3 gets four semesters, 0 to 3. One without classes gets
 * none: the 0 given to Math.max keeps the count from becoming -Infinity.
 */
export const routes: Routes = {
  'GET /qldt/hoc-ky/sinh-vien/me': ({ owner, query }) => selected(semesters(semestersOf(owner)), query),
  'GET /qldt/hoc-ky/many': ({ query }) => selected(semesters(10), query),
};
