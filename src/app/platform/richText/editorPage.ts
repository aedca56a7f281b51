// The editor is a page of its own in a frame: in a web view on phones, in the browser in a sandbox without the
// app's origin. App and page only exchange messages, so a text is always data and never part of a script.

export const formats = ['bold', 'italic', 'underline', 'heading'] as const;
export type Format = (typeof formats)[number];

export type ToPage =
  | { type: 'content'; html: string }
  | { type: 'format'; format: Format }
  | { type: 'fonts'; fonts: Record<number, string> }
  | { type: 'look'; placeholder: string; placeholderColor: string; background: string; css: string; editable: boolean };

export type FromPage =
  | { type: 'ready' }
  | { type: 'change'; html: string }
  | { type: 'formats'; active: Format[] }
  | { type: 'height'; height: number };

const script = `
  const editor = document.getElementById('editor');
  const send = (message) => {
    const text = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  };
  const isBlank = () => !editor.textContent.trim() && !editor.querySelector('img, table, hr, li');
  const inHeading = () => document.queryCommandValue('formatBlock') === 'h1';
  const showState = () => {
    editor.classList.toggle('blank', isBlank());
    send({ type: 'height', height: Math.ceil(editor.getBoundingClientRect().height) });
  };
  const showFormats = () => send({
    type: 'formats',
    active: ['bold', 'italic', 'underline'].filter((each) => document.queryCommandState(each)).concat(inHeading() ? 'heading' : []),
  });
  const receive = {
    content({ html }) {
      editor.innerHTML = html;
      showState();
    },
    format({ format }) {
      editor.focus();
      if (format === 'heading') document.execCommand('formatBlock', false, inHeading() ? 'p' : 'h1');
      else document.execCommand(format);
      showFormats();
    },
    fonts({ fonts }) {
      for (const [weight, font] of Object.entries(fonts)) {
        document.fonts.add(new FontFace('app', 'url(' + font + ')', { weight }));
      }
    },
    look({ placeholder, placeholderColor, background, css, editable }) {
      editor.style.cssText = css;
      editor.style.setProperty('--placeholder', placeholderColor);
      document.body.style.background = background;
      editor.dataset.placeholder = placeholder;
      editor.setAttribute('aria-label', placeholder);
      editor.contentEditable = editable;
      showState();
    },
  };
  const onMessage = ({ data }) => {
    const message = JSON.parse(data);
    receive[message.type](message);
  };
  // A web view reports to the document on Android and to the window on iOS; a frame always to the window.
  window.addEventListener('message', onMessage);
  document.addEventListener('message', onMessage);

  document.execCommand('defaultParagraphSeparator', false, 'p');
  editor.addEventListener('input', () => {
    // Browsers put the first words outside any paragraph.
    if (editor.firstChild?.nodeType === Node.TEXT_NODE) document.execCommand('formatBlock', false, 'p');
    showState();
    send({ type: 'change', html: isBlank() ? '' : editor.innerHTML });
  });
  // Other programs' styles and scripts stay outside: only the words come in.
  const insertWords = (event, source) => {
    event.preventDefault();
    document.execCommand('insertText', false, source.getData('text/plain'));
  };
  editor.addEventListener('paste', (event) => insertWords(event, event.clipboardData));
  editor.addEventListener('drop', (event) => insertWords(event, event.dataTransfer));
  document.addEventListener('selectionchange', showFormats);
  document.addEventListener('click', ({ target }) => editor.contains(target) || editor.focus());
  new ResizeObserver(showState).observe(editor);
  send({ type: 'ready' });
`;

const css = `
  * { box-sizing: border-box; }
  body { margin: 0; min-height: 100vh; font-family: app, sans-serif; overflow-wrap: anywhere; cursor: text; }
  #editor { position: relative; outline: none; }
  #editor.blank::before { content: attr(data-placeholder); color: var(--placeholder); position: absolute; pointer-events: none; }
  #editor > :first-child { margin-top: 0; }
  img { max-width: 100%; height: auto; }
  td, th { border: 1px solid #c4c4c4; padding: 4px; }
`;

/** Even if something harmful came in, the page may run no script but its own and reach no server. */
const policy = `default-src 'none'; img-src https: data:; font-src data:; style-src 'unsafe-inline'; script-src 'nonce-editor'`;

export const editorPage = `<!doctype html>
<html lang="vi">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
    <meta http-equiv="Content-Security-Policy" content="${policy}">
    <style>${css}</style>
  </head>
  <body>
    <div id="editor" role="textbox" aria-multiline="true"></div>
    <script nonce="editor">${script}</script>
  </body>
</html>`;
