/*
 * Checks where showLink sends a target: to the PDF screen, the picture viewer, the system or a
 * warning. These ends are mocks, so each case calls showLink and looks at which of them was
 * reached. The system's answer comes later than the call, and the last test waits for it.
 */
import { openUrl } from '@/platform/links';

import { navigateScreen } from '../navigation/navigation';
import { showToast } from '../toast/toastRef';
import { showImage } from './interaction';
import { showLink } from './showLink';

jest.mock('@/platform/links', () => ({ openUrl: jest.fn(() => Promise.resolve(true)) }));
jest.mock('../navigation/navigation', () => ({ navigateScreen: jest.fn() }));
jest.mock('../toast/toastRef', () => ({ showToast: jest.fn() }));
// showToastWarn stays real, so that a warning arrives at the mocked showToast beneath it.
jest.mock('./interaction', () => ({ ...jest.requireActual<object>('./interaction'), showImage: jest.fn() }));

const host = 'https://gateway.test';

it.each([
  `${host}/files/quy-che.pdf`,
  { url: `${host}/files/1`, mimetype: 'application/pdf' },
  { uri: '/cache/1', type: 'application/pdf' },
])('opens a PDF inside the app: %j', (target) => {
  // The PDF screen gets a fixed title, not the one passed here.
  showLink(target, 'Quy chế');
  const source = typeof target === 'string' ? target : (target.uri ?? target.url);
  expect(navigateScreen).toHaveBeenCalledWith('SEEPDF', { content: { title: 'Xem chi tiết', sourcePDF: source } });
});

it.each([
  `${host}/anh.png`,
  { uri: '/var/mobile/photo', type: 'image/heic' },
  { uri: 'blob:https://app/1', type: 'image/png' },
  { url: `${host}/1`, mimetype: 'image/png' },
])('shows a picture in the viewer: %j', (target) => {
  showLink(target, 'Ảnh');
  const uri = typeof target === 'string' ? target : (target.uri ?? target.url);
  expect(showImage).toHaveBeenCalledWith([{ source: { uri }, title: 'Ảnh' }]);
});

it.each([
  `${host}/anh.JPEG`,
  `${host}/bai.docx`,
  'mailto:hotro@vuxa.edu.vn',
  'tel:0241234567',
  'market://details?id=vn.vuxa',
  'itms://apps.example/vuxa',
])('leaves anything else to the system: %s', (address) => {
  showLink(address);
  expect(openUrl).toHaveBeenCalledWith(address);
  expect(showToast).not.toHaveBeenCalled();
});

it.each([
  ['www.nxb.vn/sach', 'https://www.nxb.vn/sach'],
  [' https://a.vn/1 ', 'https://a.vn/1'],
  // Phones load no picture this way, and the viewer would stay black.
  ['http://a.vn/anh.png', 'http://a.vn/anh.png'],
])('opens "%s" in the browser', (written, address) => {
  showLink(written);
  expect(openUrl).toHaveBeenCalledWith(address);
});

// The address is checked before the kind of file, so a .pdf ending or a PDF type opens nothing by
// itself. Of the data: addresses only data:image/ passes, and a file: address needs allowPicked to
// have added it.
it.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)//.pdf',
  'javascript:alert(1)//.png',
  { url: 'data:text/html,<script>', mimetype: 'application/pdf' },
  'intent://scan/#Intent;end',
  'file:///data/data/vn.vuxa.tavlo/files/mmkv/store',
  { uri: 'FILE:///data/data/vn.vuxa.tavlo/files/1.pdf', type: 'application/pdf' },
  'content://contacts/people/1',
  'bai-giang.pdf',
  '',
  undefined,
])('refuses %j', (address) => {
  showLink(address);
  expect(showToast).toHaveBeenCalledWith({ msg: 'Không tìm thấy tệp hoặc liên kết', type: 'warning' });
  // Calls from earlier cases must be cleared before this, or the openings above would fail it.
  for (const opened of [openUrl, navigateScreen, showImage]) expect(opened).not.toHaveBeenCalled();
});

it('says so when the system cannot open a link', async () => {
  jest.mocked(openUrl).mockResolvedValueOnce(false);
  showLink('sms:123');
  // showLink returns no promise to wait for. The rest of openOutside was queued before this await,
  // so one turn of the microtask queue is enough.
  await Promise.resolve();
  expect(showToast).toHaveBeenCalledTimes(1);
});
