import { chance, oneOf } from './chance';
import { birthday, type Person, type Post } from './people';
import { semester } from './semesters';
import { usualPosition } from './units';

export const YEARS_OF_A_STEP = 3;
const HIGHEST_STEP = 9;
const TRIAL_YEARS = 3;

const SCHOOLS = [
  'Đại học Bách khoa Hà Nội',
  'Đại học Quốc gia Hà Nội',
  'Đại học VUXA',
  'Đại học Quốc gia Thành phố Hồ Chí Minh',
];

/** What a step of a lecturer's salary is multiplied with. */
export const coefficientOf = (step: number) => Math.round((2.34 + (step - 1) * 0.33) * 100) / 100;

export const salarySteps = Array.from({ length: HIGHEST_STEP }, (_, i) => i + 1);

/** Degrees, and the age at which most people have them. */
const DEGREES: [Post['degree'], number][] = [
  ['Cử nhân', 22],
  ['Thạc sĩ', 25],
  ['Tiến sĩ', 33],
];

/**
 * What somebody has been through, by year. Positions, contracts, salary and all else that a personnel record tells are
 * worked out from it, so that they tell one story.
 */
export function careerOf(person: Person) {
  const { post, username } = person;
  if (!post) return undefined;
  const thisYear = semester(0).year;
  const born = Number(birthday(person).slice(0, 4));
  const joined = post.isNew
    ? thisYear
    : Math.min(thisYear - 1, born + 24 + Math.floor(chance(`${username} joined`) * 4));
  const usual = usualPosition(post.unit);
  const promoted = Math.min(thisYear - 1, joined + 6);
  return {
    joined,
    degrees: DEGREES.slice(0, DEGREES.findIndex(([degree]) => degree === post.degree) + 1).map(([degree, age]) => ({
      degree,
      year: Math.min(born + age, thisYear - 1),
      school: oneOf(SCHOOLS, `${username} ${degree}`),
    })),
    /** The oldest first; the last one holds. */
    positions:
      post.position === usual
        ? [{ name: usual, from: joined }]
        : [
            { name: usual, from: joined, to: promoted },
            { name: post.position, from: promoted },
          ],
    contracts: [
      { isPermanent: false, from: joined, to: joined + TRIAL_YEARS },
      ...(joined + TRIAL_YEARS <= thisYear ? [{ isPermanent: true, from: joined + TRIAL_YEARS }] : []),
    ],
    salarySteps: Array.from(
      { length: Math.min(HIGHEST_STEP, Math.floor((thisYear - joined) / YEARS_OF_A_STEP) + 1) },
      (_, i) => ({ step: i + 1, year: joined + i * YEARS_OF_A_STEP }),
    ),
  };
}
