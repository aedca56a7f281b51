/*
 * Checks the total of a person's own scores and the class it falls into, mostly at the borders
 * between classes.
 */
import type { SurveyForm } from '@/network/records/surveys';

import { classOf, classOptions, ownTotal, scoreName } from './evaluation';

const questions = Array.from({ length: 10 }, (_, i) => ({ _id: `q${i}` }));
/**
 * The second block has no questions at all and must not disturb the sum.
 */
const form: SurveyForm = { danhSachKhoi: [{ danhSachCauHoi: questions }, {}] };

it.each([
  ['none', [], 0, 'loại D'],
  ['half a point too few', ['49.5'], 49.5, 'loại D'],
  ['fifty', ['50'], 50, 'loại C'],
  ['nearly ninety', ['89.99'], 89.99, 'loại A'],
  // As floating-point numbers they come to 89.99999999999999.
  ['ninety out of fractions', ['8.1', '8.2', '9.7', '9.6', '9.3', '9.1', '9', '9.2', '9.1', '8.7'], 90, 'loại A+'],
  ['a hundred', ['100', ''], 100, 'loại A+'],
  ['more than there are', ['100', '0.5'], 100.5, undefined],
])('finds the class for %s', (_, scores, total, name) => {
  const values = Object.fromEntries(scores.map((score, i) => [scoreName(`q${i}`, 'caNhan'), score]));
  // The unit's 7 for the first question must leave the person's total as it is.
  expect(ownTotal(form, { ...values, [scoreName('q0', 'donVi')]: '7' })).toBe(total);
  const chosen = classOptions.find(({ value }) => value === classOf(total));
  // Takes 'loại A+' out of the label, up to the comma; without a class it stays undefined.
  expect(chosen && /loại [^,]+/.exec(chosen.label)?.[0]).toBe(name);
});
