/*
 * Runs the whole progress screen against the test gateway with some answers replaced. The tests
 * cover switching majors when a request fails, keeping the semester over a reload, and the grades
 * that open from a card.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { PullToReload } from '@/common/components/load/PullToReload';
import { app, renderScreen } from '@/testing/renderScreen';

import { courses, programme, type ProgrammeCode } from '../../../../../gateway/data/programmes';
import TienTrinhHocTap from './TienTrinhHocTap';

/**
 * The first entry of the plan's first semester is a key into `courses`, which holds the name.
 */
const firstOf = (code: ProgrammeCode) => courses[programme(code).plan[0]![0]!]!.name;

it("shows no other major's courses when those of the second one can't be had", async () => {
  // Fails once only, so that pressing 'Thử lại' later brings the second major's courses.
  await app.gateway.fault({ path: '/qldt/chuong-trinh-dao-tao/tien-trinh-khung/song-nganh', status: 500, times: 1 });
  await renderScreen(TienTrinhHocTap, { as: 'sv005' });
  fireEvent.press(await screen.findByText('Chương trình đào tạo'));
  // The page of what was taken may have it by then, too.
  const ofFirstMajor = (await screen.findAllByText(firstOf('CN'))).at(-1);

  fireEvent.press(screen.getByLabelText('Đổi ngành'));
  fireEvent.press(await screen.findByText('Thử lại'));
  await screen.findAllByText(firstOf('KD'));
  // Checks the element found earlier, not its text: it must be gone once the second major's
  // courses are there.
  expect(ofFirstMajor).not.toBeOnTheScreen();
});

it('keeps the chosen semester when its courses are renewed', async () => {
  await renderScreen(TienTrinhHocTap, { as: 'sv001' });
  fireEvent.press(await screen.findByText('Tất cả'));
  // Picks the first semester by the way its label ends, with a number of credits in brackets.
  const [semester] = await screen.findAllByText(/tín chỉ\)$/);
  fireEvent.press(semester!);
  // The filter no longer reads 'Tất cả', which shows that the choice has taken effect before the
  // reload starts.
  await waitFor(() => expect(screen.queryByText('Tất cả')).not.toBeOnTheScreen());
  // Calls the reload straight from the component's props, in place of the pull gesture. `act`
  // waits until the renewed courses are drawn.
  await act(() => screen.UNSAFE_getByType(PullToReload).props.of.reload({ silent: true }));
  expect(screen.queryByText('Tất cả')).toBeNull();
});

it('opens the attempt that counts, weighed by its own weights when the syllabus has none', async () => {
  // Each attempt brings its own weight of 10 and a score of 9, which is where 'Chuyên cần (10%):
  // 9' comes from.
  const attempt = (diemTongKet: number, diemChu: string) => ({ diemTongKet, diemChu, trongSo1: 10, diemThanhPhan1: 9 });
  // The best attempt, 7.2, stands between the other two, so taking simply the first or the last
  // would fail. The 0 in `soTinChiTuChonPhaiHoc` makes the card fall back on the 7 credits.
  const course = {
    ten: 'Kinh tế lượng',
    soTinChi: 7,
    soTinChiTuChonPhaiHoc: 0,
    chuyenNganh: null,
    lichSuDiem: [attempt(1.5, 'F'), attempt(7.2, 'B'), attempt(4.5, 'D')],
    lopHocPhan: { deCuong: { deCuongId: 'none' } },
  };
  const ungraded = { ten: 'Thực tập', lichSuDiem: [attempt(0, '')] };
  await app.gateway.fault({ path: '/qldt/chuong-trinh-dao-tao/tien-trinh-khung', body: { data: [course, ungraded] } });
  // The syllabus answers but has no weight, so the weights must come from the attempt.
  await app.gateway.fault({ path: '/qldt/de-cuong-hp/none', body: { data: { trongSo1: null } } });
  // The forms fail once, which puts the 'Thử lại' that is pressed below into the opened grades.
  await app.gateway.fault({ path: '/qldt/hinh-thuc-danh-gia/many', status: 500, times: 1 });
  await renderScreen(TienTrinhHocTap, { as: 'sv001' });
  fireEvent.press(await screen.findByText('Chương trình đào tạo'));
  await screen.findByText('7 tín chỉ');
  fireEvent.press(screen.getByText(course.ten));
  await screen.findByText(/Điểm thành phần/);
  fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByLabelText('Chuyên cần (10%): 9');
  expect(screen.getByLabelText('Tổng kết (Hệ 10): 7.2')).toBeTruthy();

  fireEvent.press(screen.getByText(ungraded.ten));
  // A final score of 0 without a letter reads as not graded yet, not as a zero.
  expect(await screen.findByLabelText('Tổng kết (Hệ 10): --')).toBeTruthy();
});
