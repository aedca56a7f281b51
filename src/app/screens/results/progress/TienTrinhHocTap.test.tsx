import { fireEvent, screen } from '@testing-library/react-native';

import { app, renderScreen } from '@/testing/renderScreen';

import { courses, programme, type ProgrammeCode } from '../../../../../gateway/data/programmes';
import TienTrinhHocTap from './TienTrinhHocTap';

const firstOf = (code: ProgrammeCode) => courses[programme(code).plan[0]![0]!]!.name;

it("shows no other major's courses when those of the second one can't be had", async () => {
  await app.gateway.fault({ path: '/qldt/chuong-trinh-dao-tao/tien-trinh-khung/song-nganh', status: 500, times: 1 });
  await renderScreen(TienTrinhHocTap, { as: 'sv005' });
  fireEvent.press(await screen.findByText('Chương trình đào tạo'));
  const ofFirstMajor = await screen.findByText(firstOf('CN'));

  fireEvent.press(screen.getByLabelText('Đổi ngành'));
  fireEvent.press(await screen.findByText('Thử lại'));
  await screen.findAllByText(firstOf('KD'));
  expect(ofFirstMajor).not.toBeOnTheScreen();
});
