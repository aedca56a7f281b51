import { chance, oneOf } from './chance';
import { type Group, groups } from './groups';
import { semester } from './semesters';
import { type UnitCode, units, usualPosition } from './units';

type Portal = 'cong-hoc-vien' | 'cong-can-bo';

/** What makes a student. Classes, marks, fees and all that follows are worked out from it. */
export type Study = {
  group: Group;
  /** All marks lie around it. */
  usualMark: number;
  specialisation?: string;
  /** Courses failed at first and taken again a year later. */
  repeated?: string[];
  /** Courses of which most lessons are missed. */
  misses?: string[];
  /** The part of the running semester's fees that is paid, from 0 to 1; all of it when absent. */
  paid?: number;
  /** A course that was given up, so that its bill is void. */
  gaveUp?: string;
  /** The code of a certificate that is still missing. */
  lacks?: string;
  /** With whom a second programme is studied. */
  second?: Group;
};

/** What makes a member of staff. */
export type Post = {
  unit: UnitCode;
  position: string;
  degree: 'Cử nhân' | 'Thạc sĩ' | 'Tiến sĩ';
  /** Came this year, so that the record is almost empty. */
  isNew?: boolean;
};

export type Person = {
  username: string;
  ssoId: string;
  familyName: string;
  givenName: string;
  male?: boolean;
  hasNoPhoto?: boolean;
  portals: Portal[];
  study?: Study;
  post?: Post;
  /** User names of a parent's children. */
  children?: string[];
  /** What the start command says about the account; most people have nothing special to show. */
  about?: string;
};

export const PASSWORD = 'vuxa2025';

const accounts: Omit<Person, 'ssoId' | 'portals'>[] = [
  {
    username: 'sv001',
    familyName: 'Nguyễn Văn',
    givenName: 'An',
    male: true,
    study: { group: groups.third, usualMark: 8.2 },
    about: 'sinh viên năm ba: sáu lớp, bốn học kỳ có điểm, đã đóng đủ học phí',
  },
  {
    username: 'sv002',
    familyName: 'Nguyễn Thị',
    givenName: 'Bình',
    hasNoPhoto: true,
    study: { group: groups.second, usualMark: 6.4, repeated: ['BAS1101'], misses: ['POL1103'], paid: 0 },
    about: 'sinh viên năm hai: còn nợ học phí, học lại một môn, bị cấm thi một môn',
  },
  {
    username: 'sv003',
    familyName: 'Công Tằng Tôn Nữ Hoàng Phương',
    givenName: 'Thanh Nguyên',
    study: { group: groups.newcomers, usualMark: 8 },
    about: 'tân sinh viên tên rất dài: chưa có lớp, điểm hay học phí',
  },
  {
    username: 'sv004',
    familyName: 'Vũ Hoàng',
    givenName: 'Long',
    male: true,
    study: { group: groups.leaving, usualMark: 7.6, specialisation: 'Công nghệ phần mềm', lacks: 'NN' },
    about: 'sinh viên đã học hết chương trình: có tên trong đợt xét tốt nghiệp, còn thiếu chứng chỉ ngoại ngữ',
  },
  {
    username: 'sv005',
    familyName: 'Đặng Thu',
    givenName: 'Hà',
    study: {
      group: groups.fourth,
      usualMark: 8.8,
      specialisation: 'Hệ thống thông tin',
      second: groups.business,
      repeated: ['INT1202'],
      paid: 0.4,
      gaveUp: 'BSA1303',
    },
    about: 'sinh viên năm tư học song ngành: đã học lại một môn, mới đóng một phần học phí',
  },
  {
    username: 'gv001',
    familyName: 'Trần Thị',
    givenName: 'Hương',
    post: { unit: 'HTTT', position: 'Trưởng bộ môn', degree: 'Tiến sĩ' },
    about: 'giảng viên, trưởng bộ môn, cố vấn học tập: bốn lớp tín chỉ, hồ sơ đầy đủ, công trình nghiên cứu',
  },
  {
    username: 'gv002',
    familyName: 'Hoàng Đức',
    givenName: 'Minh',
    male: true,
    hasNoPhoto: true,
    post: { unit: 'HTTT', position: 'Giảng viên', degree: 'Thạc sĩ', isNew: true },
    about: 'giảng viên mới: một lớp tín chỉ, hồ sơ gần như trống',
  },
  {
    username: 'cb001',
    familyName: 'Lê Minh',
    givenName: 'Quân',
    male: true,
    post: { unit: 'QLDT', position: 'Chuyên viên', degree: 'Cử nhân' },
    study: { group: groups.master, usualMark: 7.9 },
    about: 'cán bộ phòng đào tạo đang học cao học: cổng cán bộ và cổng học viên',
  },
  {
    username: 'ph001',
    familyName: 'Nguyễn Văn',
    givenName: 'Hùng',
    male: true,
    children: ['sv001', 'sv002'],
    about: 'phụ huynh của sv001 và sv002',
  },
  {
    username: 'kh001',
    familyName: 'Phạm Văn',
    givenName: 'Khách',
    male: true,
    about: 'khách: không có cổng nào nên không vào được',
  },
];

const FAMILIES = [
  'Nguyễn',
  'Trần',
  'Lê',
  'Phạm',
  'Hoàng',
  'Phan',
  'Vũ',
  'Đặng',
  'Bùi',
  'Đỗ',
  'Hồ',
  'Ngô',
  'Dương',
  'Lý',
];
const WOMEN = {
  middle: ['Thị', 'Thị Ngọc', 'Thu', 'Khánh', 'Thị Minh', 'Bảo', 'Phương'],
  given: [
    'Anh',
    'Châu',
    'Diệp',
    'Giang',
    'Hạnh',
    'Lan',
    'Linh',
    'Mai',
    'Ngân',
    'Oanh',
    'Phương',
    'Thảo',
    'Trang',
    'Yến',
  ],
};
const MEN = {
  middle: ['Văn', 'Minh', 'Đức', 'Quang', 'Tuấn', 'Hữu', 'Gia'],
  given: ['Bách', 'Cường', 'Dũng', 'Đạt', 'Hải', 'Hiếu', 'Huy', 'Kiên', 'Nam', 'Phúc', 'Sơn', 'Thắng', 'Trung', 'Việt'],
};

/** A person whose name and sex the user name decides. */
export function invented(username: string) {
  const male = chance(`${username} sex`) < 0.5;
  const names = male ? MEN : WOMEN;
  return {
    username,
    familyName: `${oneOf(FAMILIES, `${username} family`)} ${oneOf(names.middle, `${username} middle`)}`,
    givenName: oneOf(names.given, `${username} given`),
    male,
  };
}

const numbered = (prefix: string, from: number, count: number) =>
  Array.from({ length: count }, (_, i) => invented(prefix + (from + i)));

/** Fills a group up to its size. User names tell the group: those of the first one are sv101, sv102 … */
const fellows = Object.values(groups).flatMap((group, position) => {
  const known = accounts.filter(({ study }) => study?.group === group).length;
  return numbered('sv', (position + 1) * 100 + 1, group.size - known).map((person) => ({
    ...person,
    study: {
      group,
      usualMark: 5.5 + chance(`${person.username} mark`) * 3.5,
      specialisation: oneOf(['Công nghệ phần mềm', 'Hệ thống thông tin'], `${person.username} specialisation`),
    } satisfies Study,
  }));
});

/** The staff of each unit beside those with an account to try. The first ones lead it. */
const colleagues = (
  [
    { unit: 'HTTT', count: 10, positions: ['Phó trưởng bộ môn'] },
    { unit: 'KHMT', count: 6, positions: ['Trưởng bộ môn'] },
    { unit: 'ATTT', count: 5, positions: ['Trưởng bộ môn'] },
    { unit: 'CB', count: 8, positions: ['Trưởng khoa', 'Phó trưởng khoa'] },
    { unit: 'LLCT', count: 5, positions: ['Trưởng khoa'] },
    { unit: 'QTKD', count: 6, positions: ['Trưởng khoa', 'Phó trưởng khoa'] },
    { unit: 'CNTT', count: 3, positions: ['Trưởng khoa', 'Phó trưởng khoa', 'Trợ lý khoa'] },
    { unit: 'QLDT', count: 4, positions: ['Trưởng phòng', 'Phó trưởng phòng'] },
    { unit: 'KHTC', count: 3, positions: ['Trưởng phòng'] },
    { unit: 'TV', count: 3, positions: ['Giám đốc trung tâm'] },
  ] satisfies { unit: UnitCode; count: number; positions: string[] }[]
).flatMap(({ unit, count, positions }, place) =>
  numbered(units[unit].isOffice ? 'cb' : 'gv', (place + 1) * 100 + 1, count).map((person, i) => ({
    ...person,
    post: {
      unit,
      position: positions[i] ?? usualPosition(unit),
      degree: positions[i] || chance(`${person.username} degree`) < 0.4 ? 'Tiến sĩ' : 'Thạc sĩ',
    } satisfies Post,
  })),
);

export const people = [...accounts, ...fellows, ...colleagues].map((person: (typeof accounts)[number]): Person => ({
  ...person,
  ssoId: `sso-${person.username}`,
  portals: [...(person.post ? ['cong-can-bo' as const] : []), ...(person.study ? ['cong-hoc-vien' as const] : [])],
}));

export const fullName = ({ familyName, givenName }: Pick<Person, 'familyName' | 'givenName'>) =>
  `${familyName} ${givenName}`;

const order = new Intl.Collator('vi');

/** Everybody who studies, as class lists have them: by given name. */
export const students = people
  .filter(({ study }) => study)
  .toSorted((a, b) => order.compare(`${a.givenName} ${a.familyName}`, `${b.givenName} ${b.familyName}`));

const byUsername = new Map(people.map((person) => [person.username, person]));

export const personNamed = (username: string) => byUsername.get(username);

export const personWithId = (ssoId: string) => people.find((person) => person.ssoId === ssoId);

/** Admitted, but with nothing in any list yet. */
export const isNewcomer = ({ study }: Person) => study?.group.semester === 0;

/** Somebody whose user name stands in the data. */
export function known(username: string): Person {
  const person = personNamed(username);
  if (!person) throw new Error(`Nobody is called ${username}`);
  return person;
}

/** As in "2006-05-16". Students begin at eighteen. */
export function birthday({ username, study, post }: Person) {
  const luck = (part: string) => chance(`${username} ${part}`);
  const begun = semester((study?.group.semester ?? 1) - 1).year;
  const year = post?.isNew ? begun - 27 : post ? 1968 + Math.floor(luck('year') * 28) : begun - 18;
  const twoDigits = (count: number, part: string) => String(Math.floor(luck(part) * count) + 1).padStart(2, '0');
  return `${year}-${twoDigits(12, 'month')}-${twoDigits(28, 'day')}`;
}

/** Heads and deputies. */
export const isLeading = ({ post }: Person) => !!post && post.position !== usualPosition(post.unit);

/** Who works in a unit, its head and the deputies first. */
export function staffOf(unit: UnitCode) {
  const staff = people.filter(({ post }) => post?.unit === unit);
  return [...staff.filter(isLeading), ...staff.filter((person) => !isLeading(person))];
}
