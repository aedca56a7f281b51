/*
 * Runs one long test on android and again on ios, where each step goes on from the screen the step
 * before left. It signs in, follows a link, loses the session, signs in anew and signs out, then
 * opens the gallery pages by name. A step that fails ends the run for that system, and the phone
 * is closed either way.
 */
import { startPhone } from './support/phone/startPhone';

const pages = ['controls', 'overlays', 'fields', 'cards', 'processForm', 'recordForm', 'kit', 'device', 'icons'];
const SIGN_IN = 'Đăng nhập với VUXA Tavlo';

it.each(['android', 'ios'] as const)(
  'on %s the app signs in and out, opens links and draws its shared parts',
  async (system) => {
    const phone = await startPhone(system, 'sv001');
    try {
      await phone.see(SIGN_IN);
      expect(phone.hasSplash()).toBe(true);
      // Whatever else ran would make each start longer.
      expect(phone.filesRun().filter((file) => /\/app\/(forms|screens)\/(?!signIn\/)/.test(file))).toEqual([]);

      await phone.restartWindow();
      await phone.press(SIGN_IN);
      await phone.see('Nguyễn Văn An');

      phone.openLink('tavlo://app/profile/1');
      await phone.see('Thông tin tài khoản');
      await phone.press('Quay lại');

      // The session ends by itself: the provider has to be told at the next sign-in, on a page of its own.
      await phone.gateway.expireTokens();
      // The token endpoint refuses just once, so the sign-in further down gets its tokens again.
      await phone.gateway.fault({ path: '*/protocol/openid-connect/token', status: 400, times: 1 });
      phone.openLink('tavlo://app/profile/1');
      await phone.see('Phiên đăng nhập của bạn đã hết hạn. Vui lòng đăng nhập lại');
      await phone.press('Đồng ý');
      await phone.press(SIGN_IN);
      await phone.see('Nguyễn Văn An');

      await phone.press('Cá nhân');
      await phone.press('Đăng xuất');
      await phone.press('Đồng ý');
      await phone.see(SIGN_IN);

      for (const page of pages) {
        await phone.open('GALLERY', { page });
        await phone.see(page);
      }
      // The loop above waits for a page's own name. This page is judged by a cell of its table and
      // by what a press brings up.
      await phone.open('GALLERY', { page: 'tables' });
      await phone.see('B22DCCN002');
      await phone.press('Thống kê');
      await phone.see('Đại học chính quy');
      expect(phone.errors).toEqual([]);
    } finally {
      phone.close();
    }
  },
);
