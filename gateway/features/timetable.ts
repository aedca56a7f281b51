import { studiedBy, taughtBy } from '../data/classes';
import { session } from '../data/records';
import { lessonsOf } from '../data/timetable';
import { within } from '../query';
import type { Routes } from '../routes';

export const routes: Routes = {
  'GET /qldt/thoi-khoa-bieu/sv/from/:from/to/:to': (call) => {
    const lessons = studiedBy(call.owner).flatMap(lessonsOf);
    return within(
      lessons.map((lesson) => session(lesson, call.origin, call.owner)),
      call,
    );
  },
  'GET /qldt/thoi-khoa-bieu/nv/from/:from/to/:to': (call) => {
    const lessons = taughtBy(call.owner).flatMap(lessonsOf);
    return within(
      lessons.map((lesson) => session(lesson, call.origin)),
      call,
    );
  },
};
