/*
 * Drives signing in and out in a real browser, against a gateway that can be told to fail, stay
 * silent or expire its tokens. Each test gets an app of its own from `appTest` and runs beside the
 * others, so faults and recorded requests belong to one test. A test sets its fault first, acts as
 * the user would, then waits for a text that proves the state, often again after a reload. Where
 * requests are counted, earlier ones are forgotten first.
 */
import { PASSWORD } from '../gateway/data/people';
import { appTest } from './support/appTest';
import type { App } from './support/startApp';
import { userOf } from './support/user';

const SIGN_IN = 'Đăng nhập với VUXA Tavlo';

/** From now on each page keeps its greeting, which goes by itself, for whoever looks late. */
const keepGreeting = ({ page }: App) =>
  page.addInitScript(() => {
    // The script runs before the page has a body, hence the `?.`. It writes to an attribute, which
    // this observer doesn't watch, so it can't set itself off.
    new MutationObserver(() => {
      const greeting = /Xin chào, .+?!/.exec(document.body?.textContent ?? '');
      if (greeting) document.documentElement.title = greeting[0];
    }).observe(document, { subtree: true, childList: true });
  });
const greeted = ({ page }: App, name: string) => page.locator(`html[title="Xin chào, ${name}!"]`).waitFor();

const people = [
  { who: 'a student', username: 'sv001', name: 'Nguyễn Văn An' },
  { who: 'a lecturer', username: 'gv001', name: 'Trần Thị Hương' },
];

for (const { who, username, name } of people) {
  appTest(`${who} stays signed in over a reload, and signed out too`, async (app) => {
    await app.signIn(username);
    await app.see(name);
    // An init script takes effect from the next navigation, so this has to come before the reload.
    await keepGreeting(app);
    await app.page.reload();
    await greeted(app, name);
    await app.see(name);

    await app.signOut();
    await app.see(SIGN_IN);
    await app.page.reload();
    await app.see(SIGN_IN);

    // The provider's session has ended too: it asks for the password again.
    await app.signIn(username);
    await app.see(name);
  });
}

appTest('whoever closes the app during a sign-in goes on in the provider’s window', async ({ page, press }) => {
  // The wait starts before the press; the other way round, the popup could open unheard.
  const [popup] = await Promise.all([page.waitForEvent('popup'), press(SIGN_IN)]);
  const { fill, ...user } = userOf(popup);
  await fill('Tên đăng nhập', 'sv001');
  await page.close();
  await fill('Mật khẩu', PASSWORD);
  await user.press('Đăng nhập');
  // `user` acts in the popup, the only window left, and no password is filled in after this press.
  await user.press(SIGN_IN);
  await user.see('Nguyễn Văn An');
});

appTest('whoever closes the provider’s sign-out page is signed out, and lets nobody else in', async (app) => {
  // Shuts the popup that `act` opens, then looks for the sign-in button twice: the reload shows
  // that being signed out doesn't live in the page's memory alone.
  const closeEarly = async (act: () => Promise<void>) => {
    const [popup] = await Promise.all([app.page.waitForEvent('popup'), act()]);
    await popup.close();
    await app.see(SIGN_IN);
    await app.page.reload();
    await app.see(SIGN_IN);
  };
  await app.signIn('sv001');
  await app.gateway.fault({ path: '/sso/*/logout', status: 503 });
  await closeEarly(app.signOut);
  await closeEarly(() => app.press(SIGN_IN));
  // The provider still knows them, and asks for a password all the same.
  await app.signIn('gv001');
  await app.see('Trần Thị Hương');

  // Where it can end the session after all, it does so before it asks.
  await closeEarly(app.signOut);
  await app.gateway.clearFaults();
  await app.signIn('sv001');
  await app.see('Nguyễn Văn An');
});

appTest('whoever signs out is out, though the app is closed before the provider has answered', async (app) => {
  await app.signIn('sv001');
  await app.gateway.fault({ path: '/sso/*/logout', broken: 'silence' });
  await app.signOut();
  // Asks until the logout request has reached the gateway; a reload before that could overtake it.
  while (!(await app.gateway.requests('/logout')).length);
  await app.page.reload();
  await app.see(SIGN_IN);
});

appTest(
  'whoever signs out in one tab is out in the others, before somebody else signs in',
  async ({ page, gateway, see }) => {
    const other = await page.context().newPage();
    await other.goto(gateway.address);
    await userOf(other).signOut();
    // `see` looks at the first tab, which nobody has touched or reloaded since the other one
    // signed out.
    await see(SIGN_IN);
  },
  { as: 'gv001' },
);

appTest('an expired token is refreshed once, and nobody notices', async (app) => {
  await app.signIn('sv001');
  await app.see('Nguyễn Văn An');
  // Closed first: a page that goes while it refreshes takes the new token with it.
  await app.page.goto('about:blank');
  await app.gateway.expireTokens();
  // Drops the token request of the sign-in above, so the one counted at the end is the refresh.
  await app.gateway.forgetRequests();

  await keepGreeting(app);
  await app.page.goto(app.gateway.address);
  await greeted(app, 'Nguyễn Văn An');
  await app.see('Nguyễn Văn An');
  expect(await app.gateway.requests('/openid-connect/token')).toHaveLength(1);
});

appTest('whoever has a portal gets in though the provider doesn’t tell their name', async (app) => {
  await app.gateway.fault({ path: '/sso/*/userinfo', status: 503 });
  await app.signIn('sv001');
  await app.see('Nguyễn Văn An');
});

const TOKEN = '/sso/*/token';
/**
 * The order counts: in the second case the first fault takes one token request and merely delays
 * it, and the 503 meets the next.
 */
const failures = {
  'no token': [{ path: TOKEN, status: 503 }],
  'no permissions': [
    { path: TOKEN, times: 1, delay: 1 },
    { path: TOKEN, status: 503 },
  ],
};

appTest('a sign-in that fails says so, and can be tried again', async (app) => {
  for (const faults of Object.values(failures)) {
    for (const fault of faults) await app.gateway.fault(fault);
    await app.signIn('sv001');
    await app.see('Đã có lỗi xảy ra');
    await app.press('Đồng ý');
    await app.gateway.clearFaults();
    await app.page.context().clearCookies();
  }
  // Forgets the failed rounds, so that the count below covers the successful sign-in alone.
  await app.gateway.forgetRequests();
  await app.signIn('sv001');
  await app.see('Nguyễn Văn An');
  expect(await app.gateway.requests('/tavlo/user/me')).toHaveLength(1);
});
