import { oneOf } from './chance';
import type { HeldClass } from './classes';
import { type Person, staffOf } from './people';

const LARGE_CLASS = 60;

/** Who teaches a class. A large one has somebody of the same unit to help. */
export function lecturersOf({ lecturer, course, code, students }: HeldClass): Person[] {
  if (students.length < LARGE_CLASS) return [lecturer];
  const others = staffOf(course.unit).filter((person) => !person.about && person !== lecturer);
  return [lecturer, oneOf(others, `${code} helper`)];
}
