/**
 * Builds the HTML of the sign-in, password, sign-out and error pages and of the web site's front
 * page, each as one string. The exported functions assemble a body from small helpers and hand it
 * to one shared frame, which adds the head, styles and heading. The frame inserts its arguments as
 * they are, so text from outside has to go through the escaping here before it gets there. That
 * replaces five signs by numeric references in a single pass, so `a"b` becomes `a&#34;b` and no
 * reference is escaped twice.
 */
const escape = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

const shield =
  '<svg viewBox="0 0 48 56" width="48" height="56" aria-hidden="true"><path fill="#BC221B" d="M24 1 46 8v20c0 13-9 22-22 27C11 50 2 41 2 28V8z"/><path fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" d="m14 18 10 21 10-21"/></svg>';

/**
 * Neither argument is escaped here: titles are fixed texts, and content must arrive as finished
 * markup.
 */
const page = (title: string, content: string) => `<!doctype html>
<html lang="vi">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title} · VUXA</title>
<style>
  * { box-sizing: border-box }
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; padding: 24px; background: #f4f5f8; color: #1d2433; font: 16px/1.5 "Be Vietnam Pro", system-ui, sans-serif }
  main { width: 100%; max-width: 380px; padding: 32px 28px; background: #fff; border-radius: 16px; box-shadow: 0 8px 32px #1d243314 }
  header { text-align: center; margin-bottom: 24px }
  h1 { font-size: 22px; line-height: 1.3; margin: 12px 0 4px }
  p { margin: 0; color: #5b6475 }
  label { display: block; margin-top: 16px; font-size: 14px; font-weight: 600 }
  input { width: 100%; height: 48px; margin-top: 6px; padding: 0 14px; border: 1px solid #c6ccd8; border-radius: 10px; font: inherit; font-weight: 400 }
  input:focus { outline: 2px solid #BC221B; outline-offset: -1px; border-color: transparent }
  button { width: 100%; height: 48px; margin-top: 24px; border: 0; border-radius: 10px; background: #BC221B; color: #fff; font: inherit; font-weight: 600; cursor: pointer }
  button:hover { background: #a11c16 }
  button.quiet { margin-top: 8px; background: none; color: #5b6475 }
  [role=alert] { margin-top: 20px; padding: 10px 14px; border-radius: 10px; background: #fdeceb; color: #a11c16; font-size: 14px }
</style>
</head>
<body><main><header>${shield}<h1>${title}</h1><p>Cổng thông tin đại học VUXA</p></header>${content}</main></body>
</html>`;

/**
 * Escapes its text itself, so callers pass it raw; without a text it adds nothing to the page.
 */
const alert = (text?: string) => (text ? `<div role="alert">${escape(text)}</div>` : '');

/**
 * Every field is required. `more` lands inside the tag unescaped, so a value put there must be
 * escaped by the caller.
 */
const field = (label: string, name: string, type: string, more: string) =>
  `<label>${label}<input name="${name}" type="${type}" required ${more}></label>`;

/**
 * With a user name already known, as after a failed attempt, the name is filled in again and the
 * cursor starts in the password field; otherwise it starts in the name field.
 */
export const signInPage = (username = '', fault?: string) =>
  page(
    'Đăng nhập',
    `<form method="post">${alert(fault)}
    ${field('Tên đăng nhập', 'username', 'text', `value="${escape(username)}" autocomplete="username" autocapitalize="none" ${username ? '' : 'autofocus'}`)}
    ${field('Mật khẩu', 'password', 'password', `autocomplete="current-password" ${username ? 'autofocus' : ''}`)}
    <button>Đăng nhập</button></form>`,
  );

/**
 * The save button comes first because Enter presses a form's first submit button. `formnovalidate`
 * lets the cancel button send the form while the required fields are still empty, and the name
 * `cancel` is sent only when that button is pressed.
 */
export const passwordPage = (fault?: string) =>
  page(
    'Đổi mật khẩu',
    `<form method="post">${alert(fault)}
    ${field('Mật khẩu mới', 'password', 'password', 'autocomplete="new-password" autofocus')}
    ${field('Nhập lại mật khẩu mới', 'again', 'password', 'autocomplete="new-password"')}
    <button>Lưu mật khẩu</button><button class="quiet" name="cancel" formnovalidate>Huỷ</button></form>`,
  );

/** Confirms the end of the session by itself: whoever comes here pressed "sign out" in the app. */
export const leavingPage = (form: string) =>
  page(
    'Đang đăng xuất',
    `${form}<script>
  const form = document.forms[0];
  form.insertAdjacentHTML('beforeend', '<input type="hidden" name="logout" value="yes">');
  form.submit();
</script>`,
  );

export const errorPage = (text: string) => page('Không thực hiện được', alert(text));

/** The public web site's first page. Headlines are HTML, as posts have them. */
export const websitePage = (headlines: string[]) =>
  page(
    'Đại học VUXA',
    `<p>Nơi hơn 20.000 sinh viên học tập, nghiên cứu và khởi nghiệp.</p>
    <h2>Tin mới</h2><ul>${headlines.map((headline) => `<li>${headline}</li>`).join('')}</ul>`,
  );
