/*
 * Renders the planner as student sv001 against the test gateway and checks what becomes of picked
 * classes. The tests don't choose a class in the detail screen: they take onChangeLHP from the
 * params of the current screen, call it with a class made up here, go back and read the plan.
 * Faults on the gateway fail or hold chosen answers, so a test decides which answer comes last.
 */
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';

import { goBack } from '@/core/navigation/navigation';
import type { ScreenParams } from '@/core/navigation/screens';
import type { RegistrationClass } from '@/network/records/courseRegistration';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { studiedBy } from '../../../../../gateway/data/classes';
import { openCourses } from '../../../../../gateway/data/offers';
import { known } from '../../../../../gateway/data/people';
import { semester } from '../../../../../gateway/data/semesters';
import DangKyTinChiSinhVien from './DangKyTinChiSinhVien';

const [open] = openCourses(known('sv001'), 'lop_hanh_chinh');

/**
 * Classes made here share one maHocPhanHocKy, so the plan takes them for classes of the same
 * course, while _id and credits tell them apart.
 */
const offered = (soThuTuLop: number, soTinChi: number): RegistrationClass => ({
  _id: `offer-${soThuTuLop}`,
  maHocPhanHocKy: 'offer',
  soThuTuLop,
  hocPhan: { ten: 'Thị giác máy tính', ma: 'CV', soTinChi },
});

it('plans one class of a course at a time, takes it out again and registers nothing', async () => {
  await renderScreen(DangKyTinChiSinhVien, { as: 'sv001' });
  // Turns the text of the total into a number, so "12 tín chỉ" gives 12. The pattern is anchored
  // at both ends, which keeps longer texts with credits in them from matching.
  const credits = async () => parseInt(String((await screen.findByText(/^\d+ tín chỉ$/)).props.children), 10);
  const before = await credits();

  fireEvent.press(await screen.findByText(new RegExp(`^${open?.name}`)));
  const [key, params] = currentScreen() as [string, ScreenParams['CHITIETHOCPHAN']];
  expect(key).toBe('CHITIETHOCPHAN');
  await act(async () => {
    // Both picks come before the screen renders again, so the second must build on the result of
    // the first and not on the picks last rendered.
    params.onChangeLHP(offered(1, 2));
    params.onChangeLHP(offered(2, 3));
    goBack();
  });
  // The picks have 2 and 3 credits. A rise of 3 and not 5 shows that the second took the place of
  // the first.
  expect(await credits()).toBe(before + 3);

  fireEvent.press(screen.getByText(/^Thị giác máy tính/));
  fireEvent.press(await screen.findByText('Bỏ chọn lớp này'));
  expect(screen.queryByText(/^Thị giác máy tính/)).toBeNull();
  expect(await credits()).toBe(before);
  expect((await app.gateway.requests('/')).filter(({ method }) => method !== 'GET')).toEqual([]);
});

it('keeps what was picked through answers that come later, and says what can’t be had any more', async () => {
  // It carries the code of the open course, but an _id that the offers don't have, so the plan
  // must keep it and mark it.
  const picked = { ...offered(14, 3), _id: 'gone', maHocPhan: open!.code };
  const path = '*/muc-thu-hoc-phi/*';
  // The fees fail once, which puts a retry button on the page. The retry is then held, so that the
  // pick is made while the reload is still under way.
  await app.gateway.fault({ path, status: 500, times: 1 });
  await renderScreen(DangKyTinChiSinhVien, { as: 'sv001' });
  await app.gateway.fault({ path, isHeld: true, times: 1 });
  fireEvent.press(await screen.findByText('Thử lại'));
  fireEvent.press(await screen.findByText(new RegExp(`^${open!.name}`)));
  const [, params] = currentScreen() as [string, ScreenParams['CHITIETHOCPHAN']];
  await act(async () => {
    params.onChangeLHP(picked);
    goBack();
  });
  await app.gateway.release();
  await waitForElementToBeRemoved(() => screen.queryByText('Thử lại'));
  expect(screen.getByText(/^Thị giác máy tính/)).toBeTruthy();
  expect(await screen.findByText('Lớp không còn mở đăng ký')).toBeTruthy();
});

it('isn’t misled by the classes of another semester that come late', async () => {
  const [running, last] = [semester(0), semester(1)];
  const classOf = (ago: number) => new RegExp(`^${studiedBy(known('sv001'), ago)[0]!.course.name}`);
  const path = `/lop-dang-ky/hoc-ky/${running.code}`;
  // The answer for the running semester is held until the student has moved on to the one before.
  await app.gateway.fault({ path: `*${path}`, isHeld: true });
  await renderScreen(DangKyTinChiSinhVien, { as: 'sv001' });
  fireEvent.press((await screen.findAllByRole('combobox'))[0]!);
  fireEvent.press(await screen.findByText(last.name));
  await screen.findByText(classOf(1));
  await app.gateway.release();
  // Something that must not appear can't be waited for. So the test waits until the late answer
  // has gone out, then gives the screen 200 ms in which it could wrongly show it.
  await waitFor(async () => expect(await app.gateway.requests(path)).toMatchObject([{ status: 200 }]));
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(screen.getByText(classOf(1))).toBeTruthy();
  expect(screen.queryByText(classOf(0))).toBeNull();
});
