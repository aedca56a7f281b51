/*
 * Finds the drawing that belongs beside a text of the app. While the module loads, the titles of
 * all drawings are looked up in the current language and put in one map; later calls only read it.
 * A change of language therefore has no effect on the map until the module is loaded again.
 */
import { lookUp } from '@/core/i18n/instance';
import { colors } from '@/core/theme/colors';

import { type Drawing, scaled } from './drawing';
import { classCards } from './drawings/classCards';
import { personalTab } from './drawings/personalTab';
import { research } from './drawings/research';
import { services } from './drawings/services';
import { staff } from './drawings/staff';
import { study } from './drawings/study';
import { teaching } from './drawings/teaching';

const folder: Drawing = {
  titles: [],
  size: scaled(21),
  viewBox: '0 0 24 24',
  color: colors.colorFF8900,
  shapes: [
    {
      d: 'M2.45 18.4v-12.5a2.75 2.75 0 0 1 2.75-2.75h3.3a2.75 2.75 0 0 1 1.99 .83l1.43 1.47h5.48a2.75 2.75 0 0 1 2.75 2.75v.75a2.05 2.05 0 0 1 1.87 2.67l-2.1 7.29a.75 .75 0 0 1 0 .01a2.75 2.75 0 0 1-2.62 1.93h-12.39a2.2 2.2 0 0 1-2.21-1.89a.75 .75 0 0 1-.25-.56zM3.95 14.79l1.44-3.93a2.75 2.75 0 0 1 2.61-1.91h10.65v-.75a1.25 1.25 0 0 0-1.25-1.25h-5.8a.75 .75 0 0 1-.54-.23l-1.65-1.7a1.25 1.25 0 0 0-.9-.37h-3.31a1.25 1.25 0 0 0-1.25 1.25zM20.05 10.45h-12.05a1.25 1.25 0 0 0-1.18 .87a.75 .75 0 0 1-.02 .04l-2.59 7.08a.7 .7 0 0 0 .68 .91h12.41a1.25 1.25 0 0 0 1.18-.87l2.1-7.29a.75 .75 0 0 1 .01-.02a.55 .55 0 0 0-.53-.72z',
    },
  ],
};

/** Where two functions are called the same, the earlier drawing stands for both. */
export const drawings = [personalTab, staff, research, teaching, classCards, services, study].flat();

/**
 * One entry for each title, in the order of `drawings`. If A and B share a text, the entries A, B
 * are reversed to B, A, and A, written last, stays in the map.
 */
const named = drawings.flatMap((drawing) =>
  drawing.titles.map((title) => [lookUp(title, { name: 'VUXA' }), drawing] as const),
);
// Of two equal keys a map keeps the last.
const byText = new Map(named.reverse());

export const drawingFor = (text = '') => byText.get(text) ?? folder;
