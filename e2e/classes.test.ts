/*
 * Lets a student fill in the evaluation of a lecturer, send it and open it a second time. Class
 * and lecturer come from the gateway's own data, so the names pressed are those that the screens
 * show.
 */
import { studiedBy } from '../gateway/data/classes';
import { lecturersOf } from '../gateway/data/lecturers';
import { fullName, known } from '../gateway/data/people';
import { codeOf } from '../gateway/data/records';
import { appTest } from './support/appTest';

appTest(
  'a student evaluates a lecturer from the page of a class, and finds the answers there again',
  async ({ page, press, fill, see }) => {
    // More than one lecturer is needed for the choice by name and code below.
    const held = studiedBy(known('sv001'), 0).find((one) => lecturersOf(one).length > 1)!;
    const lecturer = held.lecturer;
    const idea = page.getByLabel('Góp ý thêm cho giảng viên').last();
    const evaluate = async () => {
      await press('Đánh giá giảng viên');
      await press(`${fullName(lecturer)} (${codeOf(lecturer)})`);
      await idea.waitFor();
    };

    await press('Lớp tín chỉ');
    await press(held.course.name);
    await see(held.code);
    await evaluate();
    // all() takes the rows that are there at once, without waiting. That works because evaluate
    // has waited for the text field of the form.
    for (const row of await page.getByRole('radiogroup').all()) await press(row.getByRole('radio').first());
    await fill('Góp ý thêm cho giảng viên', 'Thêm bài tập về chỉ mục');
    await press('Tôi cam kết trả lời trung thực');
    await press('Gửi');

    await see(held.code);
    await evaluate();
    expect(await idea.inputValue()).toBe('Thêm bài tập về chỉ mục');
  },
  { as: 'sv001' },
);
