import { appTest } from './support/appTest';
import { openGallery } from './support/openGallery';

appTest('pictures are turned over and put away by hand', async (app) => {
  await openGallery(app, 'device', 'Thông báo nghỉ lễ');
  const { mouse } = app.page;
  const drag = async ([x, y]: [number, number], [toX, toY]: [number, number]) => {
    await mouse.move(x, y);
    await mouse.down();
    await mouse.move(toX, toY, { steps: 10 });
    await mouse.up();
  };
  await app.press('Mở ảnh 1');
  await app.see('1 / 3');
  // Two quick drags are no double tap: the picture isn't zoomed, so that it can be put away.
  await drag([300, 400], [100, 405]);
  await app.see('2 / 3');
  await drag([300, 400], [100, 405]);
  await app.see('3 / 3');
  await drag([187, 300], [190, 500]);
  await app.missing('3 / 3');

  await app.press('Mở ảnh 1');
  await app.see('1 / 3');
  await app.page.keyboard.press('Escape');
  await app.missing('1 / 3');
});

appTest('the editor gives back what is written, and takes stored and pasted HTML without its scripts', async (app) => {
  await openGallery(app, 'device', 'Thông báo nghỉ lễ');
  // It takes no keys until its stored text has come.
  const text = app.page.frameLocator('iframe[title="Soạn thảo"]').first().locator('[contenteditable=true]');
  const bold = app.page.getByLabel('Đậm').first();
  // Nobody types as soon as this test. The screen gives the keyboard to its heading first, and a frame takes its time.
  await app.page.locator('h1:focus').waitFor();
  // A frame that takes the keyboard just when the page gives it to something else may be left without it.
  const enter = async () => {
    do await text.focus();
    while (await app.page.evaluate(() => document.activeElement?.tagName !== 'IFRAME'));
  };

  await enter();
  await text.pressSequentially('Xin ');
  await app.press(bold);
  await bold.and(app.page.locator('[aria-checked=true]')).waitFor();
  await enter();
  await text.pressSequentially('chào <b>');
  await app.see('<p>Xin <b>chào &lt;b&gt;</b></p>');

  await app.press(bold);
  await bold.and(app.page.locator('[aria-checked=false]')).waitFor();
  await enter();
  await text.press('d');
  const setClock = (time: number) =>
    text.evaluate((_, now) => {
      Date.now = () => now;
    }, time);
  // A keyboard that writes "đ" deletes the "d" in the same moment. People take longer.
  await setClock(0);
  await text.press('Backspace');
  await text.pressSequentially('đ');
  await app.see('<p>Xin <b>chào &lt;b&gt;</b>đ</p>');
  await text.press('Backspace');
  await setClock(100);
  await text.press('!');
  await app.see('<p>Xin <b>chào &lt;b&gt;!</b></p>');

  await enter();
  await text.selectText();
  await text.press('Backspace');
  // As on phones: a word grows while it is written, and a format is chosen before it has ended.
  const frame = app.page.frames().find((each) => each.parentFrame() && each.url() === 'about:srcdoc')!;
  const keyboard = await app.page.context().newCDPSession(frame);
  for (const word of ['L', 'Lơ', 'Lớ', 'Lớp']) {
    await keyboard.send('Input.imeSetComposition', {
      text: word,
      selectionStart: word.length,
      selectionEnd: word.length,
    });
  }
  await app.press(app.page.getByLabel('Tiêu đề').first());
  await app.see('<h1>Lớp</h1>');

  await app.press('Thay nội dung');
  await text.getByText('chương 1').waitFor();
  await enter();
  await text.selectText();
  await text.press('ArrowRight');
  await text.pressSequentially('!');
  await app.see('<h1>Buổi 1</h1><p>Ôn <b>chương 1</b><img src="x">!</p>');

  const paste = (html: string) =>
    text.evaluate((editor, pasted) => {
      const clipboardData = new DataTransfer();
      clipboardData.setData('text/html', pasted);
      editor.dispatchEvent(new ClipboardEvent('paste', { clipboardData, cancelable: true }));
    }, html);
  await paste('<p style="color: white">Họp <a href="https://a.example" onclick="x()">ở đây</a></p>');
  const notice = '<h1>Buổi 1</h1><p>Ôn <b>chương 1</b><img src="x">!Họp <a href="https://a.example">ở đây</a></p>';
  await app.see(notice);

  const table = '<table><tbody><tr><td>Ca</td><td>7</td></tr></tbody></table>';
  await paste(table);
  await app.see(notice + table);
  await text.pressSequentially('Phòng A');
  await app.see(`${notice}${table}<p>Phòng A</p>`);

  const captioned = `<figure>${table}<figcaption>Lịch trực</figcaption></figure>`;
  await paste(captioned);
  await text.pressSequentially('Hết');
  await app.see(`${notice}${table}<p>Phòng A</p>${captioned}<p>Hết</p>`);

  await paste('10<sup>1</sup>');
  await text.pressSequentially('5.');
  await app.see(`${notice}${table}<p>Phòng A</p>${captioned}<p>Hết10<sup>15</sup>.</p>`);

  const formula = '<math><mi>x</mi></math>';
  const content = JSON.stringify({ type: 'content', html: `<p>Tính</p><p>${formula} ạ</p>` });
  await text.evaluate((_, message) => postMessage(message, '*'), content);
  await text.getByText('Tính').waitFor();
  await text.selectText();
  for (const key of ['ArrowRight', 'Home', 'Backspace', ':']) await text.press(key);
  await app.see(`<p>Tính:${formula} ạ</p>`);

  const binomial = '<math display="inline"><mfrac linethickness="0"><mi>n</mi><mi>k</mi></mfrac></math>';
  const styled = binomial.replace('<mi>', '<mi style="color: white" onclick="x()">');
  await text.press('End');
  await paste(`<span>${styled}<span aria-hidden="true">nk</span></span>`);
  await text.pressSequentially('!');
  await app.see(`<p>Tính:${formula} ạ${binomial}!</p>`);

  // A tap leaves the caret in it, and the next letter stands behind it. Selected by itself, it is cut as a whole.
  await text.locator('mfrac').evaluate((fraction) => getSelection()!.collapse(fraction, 1));
  await text.pressSequentially('?');
  await app.see(`<p>Tính:${formula} ạ${binomial}?!</p>`);
  for (const key of ['ArrowLeft', 'Shift+ArrowLeft', 'Control+x', 'End', 'Control+v', '.']) await text.press(key);
  await app.see(`<p>Tính:${formula} ạ?!${binomial}.</p>`);

  // What begins and ends with one comes back without a line break.
  const both = JSON.stringify({ type: 'content', html: `<p>${formula} và ${formula}.</p>` });
  await text.evaluate((_, message) => postMessage(message, '*'), both);
  await text.getByText('và').waitFor();
  for (const key of ['Control+End', 'ArrowLeft', 'Shift+Home', 'Control+c', 'Control+End', 'Control+v', '!']) {
    await text.press(key);
  }
  await app.see(`<p>${formula} và ${formula}.${formula} và ${formula}!</p>`);

  // The end of what was copied whole stays one: what follows is no part of it.
  await paste(`<section>Cho ${formula}</section><br class="Apple-interchange-newline">`);
  await text.pressSequentially('Hết');
  await app.see(`<p>${formula} và ${formula}.${formula} và ${formula}!</p><section>Cho ${formula}</section><p>Hết</p>`);

  // With a table or a link around it, that is cut, too.
  const around = `<table><tbody><tr><td>${formula}</td></tr></tbody></table>`;
  const filled = JSON.stringify({ type: 'content', html: around });
  await text.evaluate((_, message) => postMessage(message, '*'), filled);
  await text.locator('td').waitFor();
  await text.selectText();
  for (const key of ['Control+x', 'Control+v']) await text.press(key);
  await app.see(new RegExp(`^${around}`));
});

appTest('a day that is picked gets an hour far from midnight', async (app) => {
  await openGallery(app, 'device', 'Thông báo nghỉ lễ');
  await app.press('date');
  await app.fill('Ngày', '2024-03-06');
  await app.press('Đồng ý');
  await app.see('17:00:00 6/3/2024');
});

appTest(
  'a document that came broken can be asked for again',
  async ({ gateway, open, press, page }) => {
    await gateway.fault({ path: '/documents/*', broken: 'page', times: 1 });
    await open('SEEPDF', { content: { sourcePDF: `${gateway.address}/documents/a.pdf` } });
    await press('Thử lại');
    await page.getByTitle('PDF').waitFor();
  },
  { as: 'sv001' },
);

appTest(
  'what fills the screen keeps to its width when the phone is folded',
  async ({ page, open, press, see }) => {
    await open('THOIKHOABIEUV2');
    await see('Cơ sở dữ liệu');
    // In browsers, a list that has only just opened goes back to its day after a scroll, such as to a later lesson.
    await page.waitForTimeout(1000);
    await press('Cơ sở dữ liệu');
    const places = {
      cross: await page.getByLabel('Đóng').elementHandle(),
      title: await page.getByText('Thời khoá biểu').last().elementHandle(),
    };
    await page.setViewportSize({ width: 280, height: 812 });
    await page.waitForFunction(({ cross, title }) => {
      const header = title!.getBoundingClientRect();
      return header.left + header.right === innerWidth && cross!.getBoundingClientRect().right < innerWidth;
    }, places);
  },
  { as: 'sv001' },
);

appTest(
  'a screen that was opened without a connection comes once that is back',
  async ({ page, open, see }) => {
    const setOffline = async (isOffline: boolean) => {
      await page.context().setOffline(isOffline);
      // On a machine without a network the browser has nothing new to tell.
      await page.evaluate((event) => dispatchEvent(new Event(event)), isOffline ? 'offline' : 'online');
    };
    await setOffline(true);
    await open('LOPTINCHI');
    await see('Không có Internet');
    await setOffline(false);
    await see('Cơ sở dữ liệu');
  },
  { as: 'sv001' },
);

appTest(
  'a screen that the server keeps back says so, and can be asked for again',
  async ({ page, open, press, see }) => {
    await page.route('**/*.js', (route) => route.abort());
    await open('LOPTINCHI');
    await see('Thử lại');
    await page.unroute('**/*.js');
    await press('Thử lại');
    await see('Cơ sở dữ liệu');
  },
  { as: 'sv001' },
);

appTest(
  'a screen whose code got lost on the way comes by itself',
  async ({ page, open, see }) => {
    await page.route('**/LopTinChi-*.js', (route) => route.abort(), { times: 1 });
    await open('LOPTINCHI');
    await see('Cơ sở dữ liệu');
  },
  { as: 'sv001' },
);

appTest(
  'a screen that was opened while the server was away comes with the next try',
  async ({ page, open, press, see }) => {
    // On a machine without a network the browser never tells of a change.
    await page.evaluate("Object.defineProperty(navigator, 'onLine', { value: false })");
    await page.route('**', (route) => route.abort());
    await open('LOPTINCHI');
    await see('Không có Internet');
    await page.unroute('**');
    await press('Thử lại');
    await see('Cơ sở dữ liệu');
  },
  { as: 'sv001' },
);
