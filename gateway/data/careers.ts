import type { SalaryStep } from '@/network/records/personnelCatalogues';
import { chance, oneOf } from './chance';
import { birthday, type Person, type Post } from './people';
import { semester } from './semesters';
import { usualPosition } from './units';
import { workOf } from './work';

export const YEARS_OF_A_STEP = 3;
const TRIAL_YEARS = 3;

const SCHOOLS = [
  'Đại học Bách khoa Hà Nội',
  'Đại học Quốc gia Hà Nội',
  'Đại học VUXA',
  'Đại học Quốc gia Thành phố Hồ Chí Minh',
];

/** The second one starts where lecturers of the first one are after some years. */
export const salaryScales = [
  { name: 'Giảng viên (hạng III) - V.07.01.03', length: 9, lowest: 2.34, raise: 0.33 },
  { name: 'Giảng viên chính (hạng II) - V.07.01.02', length: 8, lowest: 4.4, raise: 0.34 },
  { name: 'Chuyên viên - 01.003', length: 9, lowest: 2.34, raise: 0.33 },
].map(({ name, length, lowest, raise }, scale) => ({
  name,
  steps: Array.from({ length }, (_, i): SalaryStep => ({
    _id: `bac-luong-${scale + 1}-${i + 1}`,
    ngachLuongId: `ngach-luong-${scale + 1}`,
    bacLuong: i + 1,
    heSo: Math.round((lowest + i * raise) * 100) / 100,
  })),
}));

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
  const salaryScale = salaryScales[workOf(person).salaryScale]!;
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
    salaryScale: salaryScale.name,
    salarySteps: salaryScale.steps
      .map((step, i) => ({ step, year: joined + i * YEARS_OF_A_STEP }))
      .filter(({ year }) => year <= thisYear),
  };
}
