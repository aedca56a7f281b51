/*
 * Checks when a told type beats the name's ending, also for an ending that a plain object would
 * find on its prototype.
 */
import { mimeTypeOf } from './fileTypes';

test.each([
  ['anh.jpg', 'image/png', 'image/png'],
  ['Bảng điểm.PDF', undefined, 'application/pdf'],
  [
    'bao.cao.docx',
    'application/octet-stream',
    'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  ],
  ['khong-duoi', undefined, ''],
  ['la.constructor', null, ''],
])('%s, told as %s, is of type "%s"', (name, told, type) => {
  expect(mimeTypeOf(name, told)).toBe(type);
});
