/*
 * Checks what the list of surveys opens when forms arrive late, out of order or without the
 * earlier answers. One form is held back by the gateway before each test, so that a test can press
 * something else or leave the list in the meantime and then let it arrive through `bringForm`. The
 * current route tells which screen has opened.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { openSurvey } from '@/common/components/cards/openSurvey';
import { goBack, navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import KhaoSatTrucTuyen from './KhaoSatTrucTuyen';

const FORM = '/tavlo/khao-sat/form-services';

/**
 * Takes a pattern, so a survey can be found by the start of its text.
 */
const press = async (name: RegExp) => fireEvent.press(await screen.findByText(name));
/** The form that was asked for first comes only now. */
async function bringForm() {
  await app.gateway.release();
  await waitFor(async () => expect(await app.gateway.requests(FORM)).toMatchObject([{ status: 200 }]));
  // The tests then check that nothing has opened, which gives no event to wait for. The pause
  // leaves the app time to act on the late form if it were going to.
  await new Promise((resolve) => setTimeout(resolve, 200));
}
const busy = () => screen.queryAllByRole('button', { busy: true });

beforeEach(async () => {
  await renderScreen(KhaoSatTrucTuyen, { as: 'sv001' });
  // Set without `times`, after the list is rendered, so the form stays held until `release`.
  await app.gateway.fault({ path: FORM, isHeld: true });
});

it('shows which survey is opening, and opens the one that was pressed last', async () => {
  await press(/^Khảo sát dịch vụ/);
  expect(busy()).toHaveLength(1);
  await press(/^Góp ý về ứng dụng/);
  await waitFor(() => expect(currentScreen()[0]).toBe('DANHGIAGIANGVIEN'));
  await bringForm();
  // The form pressed first has arrived by now and must not have replaced the one pressed last.
  expect(currentScreen()[1]).toMatchObject({ idDot: 'round-app' });
});

it('opens nothing once its list was left, also when somebody has come back to it', async () => {
  await press(/^Khảo sát dịch vụ/);
  navigateScreen(APP_SCREEN.THONGBAO, {});
  await waitFor(() => expect(currentScreen()[0]).toBe('THONGBAO'));
  goBack();
  await waitFor(() => expect(currentScreen()[0]).toBe('TESTED'));
  await bringForm();
  // `TESTED` is the route of the list itself. Being back on it doesn't revive the opening that
  // leaving had ended.
  expect(currentScreen()[0]).toBe('TESTED');
  expect(busy()).toHaveLength(0);
});

// The columns after the name are the status of the failing service, `daLam` and the screen
// expected. Only a 500 together with `daLam` false opens the form; a 503 keeps it shut even then.
it.each([
  ['opens a first time while that service is broken', 500, false, 'DANHGIAGIANGVIEN'],
  ['stays shut where there are some', 500, true, 'TESTED'],
  ['stays shut where another try may bring some', 503, false, 'TESTED'],
])('without the earlier answers, a survey %s', async (_, status, daLam, shown) => {
  await app.gateway.fault({ path: '/tavlo/cau-tra-loi-khao-sat/me/*', status });
  await openSurvey({ _id: 'round-app', idKhaoSat: 'form-app', kichHoat: true, daLam }, { isReadOnly: false });
  await waitFor(() => expect(currentScreen()[0]).toBe(shown));
});
