/*
 * Lists the certificates needed for graduation and tells whether a student has one. That isn't
 * stored: holds works it out from the semester that the student's group has reached and from the
 * one code that the student may lack.
 */
import type { Person } from './people';

type Certificate = {
  code: string;
  kind: string;
  /** The planned semester by whose end most students have it. */
  semester: number;
  accepted: { name: string; language?: string; levels?: string[]; least: number; min?: number; max?: number }[];
  issuer: string;
  /**
   * Text, since a mark such as 645 and a plain pass share this field.
   */
  score: string;
};

/** What graduation asks for beside courses. */
export const certificates: Certificate[] = [
  {
    code: 'NN',
    kind: 'Ngoại ngữ',
    semester: 7,
    accepted: [
      { name: 'TOEIC', language: 'Tiếng Anh', least: 500, min: 10, max: 990 },
      { name: 'IELTS', language: 'Tiếng Anh', least: 5, min: 0, max: 9 },
      { name: 'JLPT', language: 'Tiếng Nhật', levels: ['N5', 'N4', 'N3', 'N2', 'N1'], least: 3 },
    ],
    issuer: 'IIG Việt Nam',
    score: '645',
  },
  {
    code: 'TH',
    kind: 'Ứng dụng công nghệ thông tin',
    semester: 4,
    accepted: [{ name: 'Ứng dụng công nghệ thông tin cơ bản', least: 0 }],
    issuer: 'Trung tâm Đào tạo của trường',
    score: 'Đạt',
  },
  {
    code: 'QP',
    kind: 'Giáo dục quốc phòng và an ninh',
    semester: 2,
    accepted: [{ name: 'Giáo dục quốc phòng và an ninh', least: 0 }],
    issuer: 'Trung tâm Giáo dục quốc phòng và an ninh',
    score: 'Đạt',
  },
];

/**
 * The planned semester must be over: NN, planned for 7, is held from semester 8 on. Somebody who
 * doesn't study holds none.
 */
export const holds = ({ study }: Person, { code, semester }: Certificate) =>
  !!study && study.group.semester > semester && study.lacks !== code;
