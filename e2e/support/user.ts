import type { Locator, Page } from 'playwright-core';
import { PASSWORD, personNamed } from '../../gateway/data/people';

declare global {
  interface Window {
    /** Set by the app in development builds and by those with the gallery. */
    tavlo?: { open: (screen: string, params?: object) => void };
  }
}

/** Not on another tab's page, nor below a dialog. */
const REACHABLE = ':not([inert] *)';

export type User = ReturnType<typeof userOf>;

/** Uses a page as a person does: by what can be read on it. */
export function userOf(page: Page) {
  let pressed = { x: 0, y: 0 };

  /** What has only just come into sight takes no press at the place of the last one. People look first. */
  const lookFirst = async (thing: Locator) => {
    const { x, y, width, height } = (await thing.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    const place = { x: x + width / 2, y: y + height / 2 };
    if (Math.hypot(place.x - pressed.x, place.y - pressed.y) < 25) await page.waitForTimeout(600);
    return place;
  };

  const user = {
    /** Presses what carries the text, or the label when it is a picture. */
    press: async (what: string | Locator) => {
      const thing = typeof what === 'string' ? shown(page, what, REACHABLE) : what;
      // Comes into view first: a press on a page that still scrolls counts as part of the scrolling.
      await thing.click({ trial: true });
      const place = await lookFirst(thing);
      await thing.click();
      pressed = place;
    },
    /** Types into the field with that label, placeholder or text, in place of what stands there. */
    fill: async (label: string, value: string) => {
      const named = page.getByLabel(label).or(page.getByPlaceholder(label));
      // What opens a field can bear the field's name.
      const field = named.and(page.locator('input, textarea, [contenteditable]').and(page.locator(REACHABLE)));
      await type(field.filter({ visible: true }).last(), value);
    },
    /** Waits until the text can be read. */
    see: (text: string | RegExp) => shown(page, text).waitFor(),
    /** Waits until the text can't be read any more. */
    missing: (text: string) =>
      page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor({ state: 'hidden' }),

    /** From the app's sign-in screen through the provider's window until that has closed. */
    signIn: async (username: string, password = PASSWORD) => {
      const isParent = personNamed(username)?.children;
      const [popup] = await Promise.all([
        page.waitForEvent('popup', { predicate: asksForName }),
        user.press(isParent ? 'Vai trò Phụ huynh' : 'Đăng nhập với VUXA Tavlo'),
      ]);
      await popup.getByLabel('Tên đăng nhập').fill(username);
      await popup.getByLabel('Mật khẩu').fill(password);
      await Promise.all([popup.waitForEvent('close'), popup.getByRole('button', { name: 'Đăng nhập' }).click()]);
    },
    /**
     * As far as the tabs and until the account has come, which forms start from. Takes the first portal or child where
     * there is a choice. Somebody who is signed in stays so.
     */
    enter: async (username: string) => {
      const home = page.getByText('Trang chủ', { exact: true }).first();
      const signInButton = page.getByText('Đăng nhập với VUXA Tavlo');
      const choice = page.getByText(personNamed(username)?.children ? /^MSV/ : /^Cổng (cán bộ|học viên)$/).first();

      await home.or(signInButton).or(choice).first().waitFor();
      if (await signInButton.isVisible()) {
        await user.signIn(username);
        await home.or(choice).first().waitFor();
      }
      if (await choice.isVisible()) await choice.click();
      await home.waitFor();
      await page.getByLabel('Ảnh đại diện', { exact: true }).first().waitFor();
    },
    /** Opens a screen by its key, as another screen would. */
    open: async (screen: string, params: object = {}) => {
      await page.waitForFunction(() => window.tavlo);
      // Runs in the page, where helpers of the compiler are missing: no destructuring.
      await page.evaluate((asked) => window.tavlo?.open(asked.screen, asked.params), { screen, params });
    },
    /** From the tabs to the provider's window, which closes by itself when all goes well. */
    signOut: async () => {
      await user.press('Cá nhân');
      await user.press('Đăng xuất');
      await user.press('Đồng ý');
    },
  };
  return user;
}

/** Types as phones' keyboards do: they compose each word. Numbers, addresses and passwords are typed by the letter. */
async function type(field: Locator, text: string) {
  const page = field.page();
  const is = (selector: string) => field.evaluate((element, matched) => element.matches(matched), selector);
  if (await is('[type=date], [type=datetime-local], [type=time]')) return field.fill(text);
  await field.selectText();
  if (!text) return page.keyboard.press('Backspace');
  if (await is('[inputmode], [type=email], [type=password]')) return page.keyboard.type(text);

  const keyboard = await page.context().newCDPSession(page);
  for (const word of text.match(/\S+\s*|\s+/g) ?? []) {
    for (let end = 1; end <= word.trimEnd().length; end++) {
      const letters = { text: word.slice(0, end), selectionStart: end, selectionEnd: end };
      await keyboard.send('Input.imeSetComposition', letters);
    }
    await keyboard.send('Input.insertText', { text: word });
  }
  return keyboard.detach();
}

/** What a sign-out couldn't end at the provider is ended first, in a window that closes by itself. */
const asksForName = (popup: Page) =>
  popup
    .getByLabel('Tên đăng nhập')
    .waitFor()
    .then(() => true)
    .catch(() => false);

/** The topmost screen comes last in the page, so the last match is the one that a person sees. */
function shown(page: Page, text: string | RegExp, among = '*'): Locator {
  const exact = typeof text === 'string';
  const named = page.getByText(text, { exact }).or(page.getByLabel(text, { exact }));
  // Buttons that fill a field say it after their name.
  const required = page.getByLabel(`${text}, Bắt buộc`, { exact: true });
  return named.or(required).and(page.locator(among)).filter({ visible: true }).last();
}
