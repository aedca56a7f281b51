/**
 * Holds the accounts that can be signed in to, with one password for all, and finds them by user
 * name or by sign-on id. The lists are kept in memory, and lookups return the record itself rather
 * than a copy, so a change to it is seen everywhere.
 */
export type Portal = 'cong-hoc-vien' | 'cong-can-bo';

export type Person = {
  username: string;
  ssoId: string;
  familyName: string;
  givenName: string;
  male?: boolean;
  /**
   * May be empty: the parent and the last account have no portal at all.
   */
  portals: Portal[];
  /** User names of a parent's children. */
  children?: string[];
  /** What the start command says about the account. */
  about: string;
};

export const PASSWORD = 'vuxa2025';

/**
 * `satisfies` keeps the literal type, where a plain array would widen to string[] and not fit
 * Person. All students share this one array.
 */
const student = { portals: ['cong-hoc-vien'] satisfies Portal[] };
const lecturer = { portals: ['cong-can-bo'] satisfies Portal[] };

/**
 * User names and ids must stay unique, since a lookup stops at the first match; `children` must
 * name accounts in this list.
 */
export const people: Person[] = [
  {
    username: 'sv001',
    ssoId: 'sso-sv001',
    familyName: 'Nguyễn Văn',
    givenName: 'An',
    male: true,
    ...student,
    about: 'sinh viên',
  },
  {
    username: 'gv001',
    ssoId: 'sso-gv001',
    familyName: 'Trần Thị',
    givenName: 'Hương',
    ...lecturer,
    about: 'giảng viên',
  },
  {
    username: 'ph001',
    ssoId: 'sso-ph001',
    familyName: 'Nguyễn Văn',
    givenName: 'Hùng',
    male: true,
    portals: [],
    children: ['sv001', 'sv002'],
    about: 'phụ huynh của hai sinh viên',
  },
  {
    username: 'cb001',
    ssoId: 'sso-cb001',
    familyName: 'Lê Minh',
    givenName: 'Quân',
    male: true,
    portals: ['cong-can-bo', 'cong-hoc-vien'],
    about: 'cán bộ đang học cao học: hai cổng',
  },
  {
    username: 'sv002',
    ssoId: 'sso-sv002',
    familyName: 'Nguyễn Thị',
    givenName: 'Bình',
    ...student,
    about: 'sinh viên năm nhất',
  },
  {
    username: 'sv003',
    ssoId: 'sso-sv003',
    familyName: 'Công Tằng Tôn Nữ Hoàng Phương',
    givenName: 'Thanh Nguyên',
    ...student,
    about: 'sinh viên tên rất dài, chưa có lớp học',
  },
  {
    username: 'kh001',
    ssoId: 'sso-kh001',
    familyName: 'Phạm Văn',
    givenName: 'Khách',
    male: true,
    portals: [],
    about: 'không có cổng nào',
  },
];

export const fullName = (person: Person) => `${person.familyName} ${person.givenName}`;

/**
 * Matches the exact spelling, capitals included, and gives undefined for an unknown name.
 */
export const personNamed = (username: string) => people.find((person) => person.username === username);

export const personWithId = (ssoId: string) => people.find((person) => person.ssoId === ssoId);
