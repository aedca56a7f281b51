/*
 * Puts a semester filter above a loaded list of courses and hands the chosen part to `children`.
 * The choices are built from the courses themselves, with one for all of them in front. The choice
 * is stored with the subject of the load it was made for.
 */
import { type ReactNode, useState } from 'react';

import { ViewFilterNB } from '@/common/components/filters/ViewFilterNB';
import { LoadedPage } from '@/common/components/load/Loaded';
import type { Load } from '@/common/components/load/useLoad';
import { translate } from '@/core/i18n/translate';
import { WIDTH } from '@/core/utils/sizing';
import type { ProgrammeCourse } from '@/network/records/results';

import type { Semester } from './semesters';

type Props = {
  courses: Load<ProgrammeCourse[]>;
  semestersOf: (courses: ProgrammeCourse[]) => Semester[];
  /** The choice that shows all of them. */
  allText: string;
  children: (courses: ProgrammeCourse[]) => ReactNode;
};

/** Courses of all semesters or of one. What is chosen belongs to what was asked for: another major shows all again. */
export function SemesterPage({ courses, semestersOf, allText, children }: Props) {
  // Falling back on the earlier courses keeps the semesters in the filter while there is no
  // current data.
  const data = courses.data ?? courses.earlier ?? [];
  const { subject } = courses;
  const [chosen, setChosen] = useState({ in: subject, value: ALL });
  // Comparing here, and not resetting in an effect, shows all courses in the very render in which
  // the subject changes. A reload that keeps the subject keeps the choice.
  const value = chosen.in === subject ? chosen.value : ALL;
  // If the chosen semester is no longer among these, the lookup below finds nothing and falls back
  // on all courses.
  const semesters = [{ label: allText, value: ALL, courses: data }, ...semestersOf(data)];
  return (
    <>
      <ViewFilterNB
        data={semesters}
        defaultValue={value}
        placeholder={translate('tavlo:Select_semester')}
        width={WIDTH(343)}
        alignSelf="center"
        marginBottom={0}
        onChange={(next) => setChosen({ in: subject, value: next })}
      />
      <LoadedPage of={courses}>
        {() => children(semesters.find((semester) => semester.value === value)?.courses ?? data)}
      </LoadedPage>
    </>
  );
}

/**
 * Must differ from every value that `semestersOf` gives, or that semester could never be found
 * behind this entry.
 */
const ALL = 'all';
