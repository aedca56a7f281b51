/*
 * Gives the sessions of a student or a staff member between two days: lessons become session
 * records first, and within then picks from these by the call.
 */
import { studiedBy } from '../data/classes';
import { session } from '../data/records';
import { lessonsBy, lessonsFor } from '../data/timetable';
import { within } from '../query';
import type { Routes } from '../routes';

export const routes: Routes = {
  'GET /qldt/thoi-khoa-bieu/sv/from/:from/to/:to': (call) => {
    const lessons = lessonsFor(call.owner, studiedBy(call.owner));
    return within(
      lessons.map((lesson) => session(lesson, call.origin, call.owner)),
      call,
    );
  },
  'GET /qldt/thoi-khoa-bieu/nv/from/:from/to/:to': (call) => {
    // Unlike for students, session gets no person here.
    return within(
      lessonsBy(call.owner).map((lesson) => session(lesson, call.origin)),
      call,
    );
  },
};
