import type { LessonContent } from '@/network/records/classes';
import { shared } from '../collections';
import { documentAt } from '../documents';
import { syllabusOf } from './syllabi';
import type { Lesson } from './timetable';

type Prepared = Pick<LessonContent, 'tieuDeBaiHoc' | 'noiDungBaiHoc' | 'urlBaiHoc'>;

/** What lecturers wrote today, by lesson. */
const written = shared(() => new Map<string, Prepared>());

export const prepare = ({ id }: Lesson, content: Prepared) => void written().set(id, content);

/** What students are to read for a lesson. Each chapter of the syllabus has its own; the last weeks have none. */
export function contentOf({ id, held, number }: Lesson, origin: string): Prepared | undefined {
  const chapter = syllabusOf(held.course).chapters[number - 1];
  const own = written().get(id);
  if (own || !chapter) return own;
  return {
    tieuDeBaiHoc: `Chương ${number}. ${chapter}`,
    noiDungBaiHoc: `<p>Đọc trước chương ${number} của giáo trình và chuẩn bị câu hỏi để thảo luận trên lớp.</p>`,
    urlBaiHoc: documentAt(origin, chapter),
  };
}
