/*
 * Holds the catalogue of courses and the programmes built from it, and works out which courses a
 * semester asks for, how a course is weighed and how many credits a programme takes. Programmes
 * name courses by code alone, and dueCourses brings plan, specialisation and elective together
 * before it resolves the codes through course. An unknown code therefore fails when its semester
 * is asked for, not when the module loads. creditsToReach adds up dueCourses over the whole plan.
 * The weights of the parts come to 40 percent for practical courses and for the others, which
 * leaves 60 for the exam.
 */
import { oneOf } from './chance';
import type { UnitCode } from './units';

/**
 * A row of the catalogue with names for its columns, and with its code, so that it can be passed
 * around without the key.
 */
export type Course = {
  code: string;
  name: string;
  english: string;
  credits: number;
  unit: UnitCode;
  /**
   * Undefined when the catalogue names nobody; whoever assigns lecturers then has to pick one.
   */
  lecturer?: string;
};

/** Every course: name, English name, credits, the unit that teaches it, and who does when that is always the same. */
const catalogue: Record<string, [name: string, english: string, credits: number, unit: UnitCode, lecturer?: string]> = {
  BAS1101: ['Giải tích 1', 'Calculus 1', 3, 'CB'],
  BAS1102: ['Đại số tuyến tính', 'Linear Algebra', 3, 'CB'],
  BAS1103: ['Giải tích 2', 'Calculus 2', 3, 'CB'],
  BAS1104: ['Vật lý đại cương và thí nghiệm', 'General Physics with Laboratory', 4, 'CB'],
  BAS1201: ['Xác suất thống kê', 'Probability and Statistics', 3, 'CB'],
  BAS1202: ['Toán rời rạc', 'Discrete Mathematics', 3, 'CB'],
  BAS1141: ['Tiếng Anh 1', 'English 1', 4, 'CB'],
  BAS1142: ['Tiếng Anh 2', 'English 2', 4, 'CB'],
  BAS1143: ['Tiếng Anh 3', 'English 3', 2, 'CB'],
  BAS1227: ['Tiếng Anh chuyên ngành công nghệ thông tin', 'English for Information Technology', 4, 'CB'],
  POL1101: ['Triết học Mác - Lênin', 'Marxist-Leninist Philosophy', 3, 'LLCT'],
  POL1102: ['Kinh tế chính trị Mác - Lênin', 'Marxist-Leninist Political Economy', 2, 'LLCT'],
  POL1103: ['Chủ nghĩa xã hội khoa học', 'Scientific Socialism', 2, 'LLCT'],
  POL1104: ['Tư tưởng Hồ Chí Minh', 'Ho Chi Minh Thought', 2, 'LLCT'],
  POL1105: ['Lịch sử Đảng Cộng sản Việt Nam', 'History of the Communist Party of Vietnam', 2, 'LLCT'],
  LAW1101: ['Pháp luật đại cương', 'Introduction to Law', 2, 'LLCT'],
  SKD1101: ['Kỹ năng thuyết trình', 'Presentation Skills', 2, 'QTKD'],
  SKD1102: ['Kỹ năng làm việc nhóm', 'Teamwork Skills', 2, 'QTKD'],
  SKD1103: ['Phương pháp luận nghiên cứu khoa học', 'Research Methodology', 2, 'QTKD'],

  INT1101: ['Tin học cơ sở', 'Introduction to Computing', 2, 'KHMT'],
  INT1102: ['Ngôn ngữ lập trình C++', 'C++ Programming', 3, 'KHMT'],
  INT1201: ['Cấu trúc dữ liệu và giải thuật', 'Data Structures and Algorithms', 3, 'KHMT'],
  INT1202: ['Kiến trúc máy tính', 'Computer Architecture', 3, 'KHMT'],
  INT1332: ['Lập trình hướng đối tượng', 'Object-Oriented Programming', 3, 'KHMT'],
  INT1319: ['Hệ điều hành', 'Operating Systems', 3, 'KHMT'],
  INT1336: ['Mạng máy tính', 'Computer Networks', 3, 'ATTT'],
  INT1313: ['Cơ sở dữ liệu', 'Database Systems', 3, 'HTTT', 'gv001'],
  INT1340: ['Nhập môn công nghệ phần mềm', 'Introduction to Software Engineering', 3, 'HTTT', 'gv001'],
  INT1341: ['Nhập môn trí tuệ nhân tạo', 'Introduction to Artificial Intelligence', 3, 'KHMT'],
  INT1342: ['Phân tích và thiết kế hệ thống thông tin', 'Information Systems Analysis and Design', 3, 'HTTT'],
  INT1434: ['Lập trình web', 'Web Programming', 3, 'KHMT'],
  INT1344: ['An toàn và bảo mật hệ thống thông tin', 'Information Systems Security', 3, 'ATTT'],
  INT1448: ['Phát triển ứng dụng cho các thiết bị di động', 'Mobile Application Development', 3, 'KHMT'],
  INT1449: ['Phát triển trò chơi điện tử', 'Game Development', 3, 'KHMT'],
  INT1422: ['Kho dữ liệu và khai phá dữ liệu', 'Data Warehousing and Data Mining', 3, 'HTTT', 'gv001'],
  INT1450: ['Quản lý dự án phần mềm', 'Software Project Management', 3, 'HTTT', 'gv002'],
  INT1416: ['Đảm bảo chất lượng phần mềm', 'Software Quality Assurance', 3, 'KHMT'],
  INT1427: ['Kiến trúc và thiết kế phần mềm', 'Software Architecture and Design', 3, 'KHMT'],
  INT1414: ['Hệ thống thông tin quản lý', 'Management Information Systems', 3, 'HTTT'],
  INT1425: [
    'Ứng dụng công nghệ chuỗi khối trong truy xuất nguồn gốc và quản lý chuỗi cung ứng',
    'Blockchain for Traceability and Supply Chain Management',
    3,
    'HTTT',
  ],
  INT1498: ['Thực tập tốt nghiệp', 'Graduation Internship', 4, 'HTTT'],
  INT1499: ['Đồ án tốt nghiệp', 'Graduation Project', 8, 'HTTT'],

  INT1472: ['Cơ sở an toàn thông tin', 'Foundations of Information Security', 3, 'ATTT'],
  INT1473: ['Mật mã học cơ sở', 'Introduction to Cryptography', 3, 'ATTT'],
  INT1482: ['An toàn mạng', 'Network Security', 3, 'ATTT'],
  INT1483: ['An toàn hệ điều hành', 'Operating System Security', 3, 'ATTT'],
  INT1484: ['An toàn ứng dụng web và cơ sở dữ liệu', 'Web Application and Database Security', 3, 'ATTT'],
  INT1485: ['Kiểm thử xâm nhập', 'Penetration Testing', 3, 'ATTT'],
  INT1486: ['Điều tra số', 'Digital Forensics', 3, 'ATTT'],
  INT1487: ['Quản lý an toàn thông tin', 'Information Security Management', 3, 'ATTT'],

  BSA1101: ['Kinh tế vi mô', 'Microeconomics', 3, 'QTKD'],
  BSA1102: ['Kinh tế vĩ mô', 'Macroeconomics', 3, 'QTKD'],
  BSA1201: ['Quản trị học', 'Principles of Management', 3, 'QTKD'],
  BSA1202: ['Nguyên lý kế toán', 'Principles of Accounting', 3, 'QTKD'],
  BSA1301: ['Marketing căn bản', 'Principles of Marketing', 3, 'QTKD'],
  BSA1302: ['Quản trị nguồn nhân lực', 'Human Resource Management', 3, 'QTKD'],
  BSA1303: ['Quản trị tài chính', 'Financial Management', 3, 'QTKD'],
  BSA1304: ['Thương mại điện tử', 'Electronic Commerce', 3, 'QTKD'],
  BSA1401: ['Quản trị chiến lược', 'Strategic Management', 3, 'QTKD'],
  BSA1499: ['Khoá luận tốt nghiệp', 'Graduation Thesis', 8, 'QTKD'],

  INT2101: ['Cơ sở dữ liệu nâng cao', 'Advanced Database Systems', 3, 'HTTT', 'gv001'],
  INT2102: ['Học máy và ứng dụng', 'Machine Learning and Applications', 3, 'KHMT'],
  INT2103: ['Triết học (dành cho học viên cao học)', 'Philosophy for Postgraduates', 4, 'LLCT'],
  INT2104: ['Hệ hỗ trợ quyết định', 'Decision Support Systems', 3, 'HTTT'],
  INT2105: ['Quản trị dữ liệu lớn', 'Big Data Management', 3, 'HTTT'],
  INT2199: ['Luận văn thạc sĩ', 'Master’s Thesis', 12, 'HTTT'],
};

/**
 * The key is copied into each record, so code and key cannot differ. INT1313 becomes a course of 3
 * credits taught by HTTT with gv001 as lecturer, while a row of four columns gets an undefined
 * lecturer.
 */
export const courses = Object.fromEntries(
  Object.entries(catalogue).map(([code, [name, english, credits, unit, lecturer]]): [string, Course] => [
    code,
    { code, name, english, credits, unit, lecturer },
  ]),
);

/**
 * Also handed straight to map in dueCourses, so it should keep a single parameter: map passes the
 * index as the second.
 */
export const course = (code: string): Course => {
  const known = courses[code];
  // Failing here names the wrong code; an undefined course would only break later, where its
  // credits or name are read.
  if (!known) throw new Error(`There is no course ${code}`);
  return known;
};

/**
 * Semesters count from 1 in the keys of specialisations and electives, but plan is an array, so
 * semester 7 stands at plan[6]. A row added to the front of a plan shifts what these keys refer
 * to.
 */
type Programme = {
  name: string;
  /** The code of the major. */
  major: string;
  degree: 'Đại học' | 'Thạc sĩ';
  /**
   * The courses of each planned semester. The first one has a lesson today, whoever takes it, so it is a long one:
   * courses of two credits fill only the weeks before today.
   */
  plan: string[][];
  /** What is added for those who chose a specialisation. */
  specialisations?: Record<string, Record<number, string[]>>;
  /** Courses of which one has to be taken. */
  electives?: Record<number, string[]>;
};

/**
 * The first four semesters of both computing programmes, 13 + 16 + 17 + 16 = 62 credits. A change
 * here reaches CN and AT at once, and a fifth row would push their own semesters back without
 * moving the keys of CN's electives and specialisations.
 */
const computingStart = [
  ['BAS1101', 'BAS1102', 'POL1101', 'INT1101', 'LAW1101'],
  ['BAS1103', 'INT1102', 'BAS1104', 'BAS1141', 'POL1102'],
  ['INT1201', 'BAS1201', 'INT1202', 'BAS1142', 'POL1103', 'SKD1101'],
  ['INT1332', 'INT1319', 'INT1336', 'BAS1202', 'BAS1143', 'POL1104'],
];

/**
 * The codes in the plans are plain strings that the compiler does not compare with the catalogue.
 * In CN, the elective joins the sixth semester and either specialisation adds two courses to the
 * seventh, whose own row is short for that reason.
 */
export const programmes = {
  CN: {
    name: 'Công nghệ thông tin',
    major: '7480201',
    degree: 'Đại học',
    plan: [
      ...computingStart,
      ['INT1313', 'INT1340', 'INT1341', 'BAS1227', 'POL1105', 'SKD1103'],
      ['INT1342', 'INT1434', 'INT1344', 'SKD1102'],
      ['INT1422', 'INT1450'],
      ['INT1499', 'INT1498'],
    ],
    electives: { 6: ['INT1448', 'INT1449'] },
    specialisations: {
      'Công nghệ phần mềm': { 7: ['INT1416', 'INT1427'] },
      'Hệ thống thông tin': { 7: ['INT1414', 'INT1425'] },
    },
  },
  AT: {
    name: 'An toàn thông tin',
    major: '7480202',
    degree: 'Đại học',
    plan: [
      ...computingStart,
      ['INT1472', 'INT1473', 'INT1313', 'BAS1227', 'POL1105', 'SKD1103'],
      ['INT1482', 'INT1483', 'INT1484', 'SKD1102'],
      ['INT1485', 'INT1486', 'INT1487'],
      ['INT1499', 'INT1498'],
    ],
  },
  KD: {
    name: 'Quản trị kinh doanh',
    major: '7340101',
    degree: 'Đại học',
    plan: [
      ['BSA1101', 'BSA1201'],
      ['BSA1102', 'BSA1202'],
      ['BSA1301', 'BSA1302'],
      ['BSA1303', 'BSA1304'],
      ['BSA1401'],
      ['BSA1499'],
    ],
    // A new one that has no name yet, nor students.
    specialisations: { '': { 5: ['INT1414'] } },
  },
  HT: {
    name: 'Hệ thống thông tin',
    major: '8480104',
    degree: 'Thạc sĩ',
    plan: [['INT2101', 'INT2102', 'INT2103'], ['INT2104', 'INT2105'], ['INT2199']],
  },
} satisfies Record<string, Programme>;

/**
 * Works because programmes is checked with satisfies instead of being annotated: an annotation as
 * a Record would turn this union of the four codes into string.
 */
export type ProgrammeCode = keyof typeof programmes;

/**
 * Widens an entry to Programme, so that electives and specialisations can be read as optional even
 * for AT and HT, which have neither.
 */
export const programme = (code: ProgrammeCode): Programme => programmes[code];

/** The courses due in a planned semester, for one specialisation. Who has to choose takes what `choice` decides. */
export function dueCourses(code: ProgrammeCode, semester: number, specialisation = '', choice = ''): Course[] {
  const { plan, electives, specialisations } = programme(code);
  // Undefined when the programme or the semester offers no choice, and then choice is ignored.
  const elective = electives?.[semester];
  // A semester outside the plan gives an empty list, and an unknown specialisation adds nothing;
  // neither is an error. For CN, semester 7 and "Hệ thống thông tin", the result is INT1422,
  // INT1450, INT1414 and INT1425, in that order. Of an elective list only one course is taken,
  // never the whole list.
  return [
    ...(plan[semester - 1] ?? []),
    ...(specialisations?.[specialisation]?.[semester] ?? []),
    ...(elective ? [oneOf(elective, choice)] : []),
  ].map(course);
}

/** Whether students choose a course from a few. */
export const isElective = ({
  programme: code,
  course: { code: chosen },
}: {
  /**
   * Only these two fields are needed, so a held class can be passed as it is. The search covers
   * the electives of all semesters of the programme: INT1448 is one in CN, while AT has none and
   * gives false for every course.
   */
  programme: ProgrammeCode;
  course: Course;
}) => Object.values(programme(code).electives ?? {}).some((courses) => courses.includes(chosen));

/** The parts of a grade beside the exam; their numbers complete the names of marks and weights. */
export const assessmentForms = [
  { ten: 'Tiểu luận', field: 5 },
  { ten: 'Thực hành', field: 4 },
  { ten: 'Bài tập', field: 3 },
  { ten: 'Kiểm tra giữa kỳ', field: 2 },
  { ten: 'Chuyên cần', field: 1 },
];

/** Whether a course has practice groups and a mark for practice. */
export const isPractical = ({ code, credits }: Course) => code.startsWith('INT') && credits === 3;

/** What the parts weigh in percent, by the number of the form. The exam has the rest. */
export const weightsOf = (one: Course): Record<number, number> =>
  isPractical(one) ? { 1: 10, 2: 10, 4: 20 } : { 1: 10, 2: 20, 3: 10 };

/** The credits that a programme asks for. */
export function creditsToReach(code: ProgrammeCode, chosen?: string) {
  // Without a choice the first specialisation stands for all, which gives a right total only while
  // they weigh the same; both of CN's add 6 credits. For a programme that has none this stays
  // undefined, and dueCourses falls back to its default.
  const specialisation = chosen ?? Object.keys(programme(code).specialisations ?? {})[0];
  // No choice of elective is passed, so the total holds for every student only as long as the
  // courses of one elective list have equal credits, as INT1448 and INT1449 do with 3 each.
  const semesters = programme(code).plan.map((_, i) => dueCourses(code, i + 1, specialisation));
  // CN comes to 13 + 16 + 17 + 16 + 17 + 14 + 12 + 12 = 117, and HT to 10 + 6 + 12 = 28.
  return semesters.flat().reduce((sum, { credits }) => sum + credits, 0);
}
