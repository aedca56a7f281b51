import type { LessonContent } from '@/network/records/classes';
import { shared } from '../collections';
import { now } from '../dates';
import { documentAt } from '../documents';
import { exercises } from './pastedTexts';
import { syllabusOf } from './syllabi';
import type { Lesson } from './timetable';

type Prepared = Pick<LessonContent, 'tieuDeBaiHoc' | 'noiDungBaiHoc' | 'urlBaiHoc'>;

/** What lecturers wrote today, by lesson. */
const written = shared(() => new Map<string, { content: Prepared; at: string }>());

export const prepare = ({ id }: Lesson, content: Prepared) => void written().set(id, { content, at: now() });

export const preparedToday = ({ id }: Lesson) => written().get(id);

/** What students are to read for a lesson. Each chapter of the syllabus has its own; the last weeks have none. */
export function contentOf({ id, held, number }: Lesson, origin: string): Prepared | undefined {
  const chapter = syllabusOf(held.course).chapters[number - 1];
  const own = written().get(id)?.content;
  if (own || !chapter) return own;
  const tieuDeBaiHoc = `Chương ${number}. ${chapter}`;
  // Some lecturers write in another program, which knows no HTML.
  if (number % 3 === 0) {
    const lines = [
      `Đọc trước chương ${number} của giáo trình.`,
      'Làm bài tập 1 đến 3.',
      'Mang theo máy tính xách tay. Ai ở xa vào lớp qua https://hop.vuxa.example/lop-hoc.',
    ];
    return { tieuDeBaiHoc, noiDungBaiHoc: lines.join('\n'), urlBaiHoc: null };
  }
  return {
    tieuDeBaiHoc,
    noiDungBaiHoc:
      number % 3 === 2
        ? exercises(chapter, origin)
        : `<p>Đọc trước chương ${number} của giáo trình và chuẩn bị câu hỏi để thảo luận trên lớp.</p>`,
    urlBaiHoc: documentAt(origin, chapter),
  };
}
