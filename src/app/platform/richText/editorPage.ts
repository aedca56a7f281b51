/*
 * Builds the page in which rich text is edited, as one string with its style, the purifier and the
 * editing script. The script trades JSON messages with whatever holds the page: it takes content,
 * format, fonts and look, and sends ready, height, formats, focus and change. Stored text passes
 * htmlOf, clean and closed on its way in, pasted or dropped text withoutLooks and closed. On the
 * way out, written strips the wrappers around formulas and an unused last paragraph. The script
 * keeps the last text it took or reported in known, so a change is sent only when the text
 * differs.
 */
import purifier from '../../../../generated/purifier.json';
import { TAG } from '../html/safeHtml';

/**
 * Some Android phones have a web view that was never updated, and this text is sent as it stands. It has to run from
 * Chrome 67 on: without "?.", "??", "replaceAll" and whatever else came later.
 */
const script = `
  const editor = document.getElementById('editor');
  const send = (message) => {
    const text = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  };
  // What isn't known stays as it was stored, but for what could do harm.
  const harmful = ['form', 'input', 'button', 'select', 'textarea'];
  const embedded = ['iframe', 'oembed', 'object', 'embed'];
  const clean = (html, forbidden = harmful) => DOMPurify.sanitize(html, {
    ADD_TAGS: [...embedded, 'o:p', 'semantics', 'annotation', 'mprescripts', 'none'],
    ADD_ATTR: ['target', 'allow', 'allowfullscreen', 'frameborder', 'scrolling', 'url', 'data', 'alttext'],
    FORBID_TAGS: forbidden,
    FORCE_BODY: true,
  });
  // A text without any tag keeps its lines, and an address its "&copy=3".
  const htmlOf = (text) => {
    if (${TAG}.test(text)) return text;
    const escaped = text.trim().replace(/&(?!#?\\w+;)/g, '&amp;').replace(/</g, '&lt;');
    return '<p>' + escaped.replace(/\\r?\\n/g, '<br>') + '</p>';
  };

  // Readers get a formula as it came, and nothing that was written into it. So it is one piece in here. Without the empty
  // element, a Backspace at the start of a line that begins with one took the whole line in Safari.
  // Both go without quotes: an attribute's text may have a "<math", too.
  const piece = '<x-formula-start></x-formula-start><x-formula contenteditable=false>$&</x-formula>';
  const closed = (html) => html.replace(/<math[^]*?<\\/math>/g, piece);

  const isBlank = () => !editor.textContent.trim() && !editor.querySelector('img, table, hr, li, video, audio, ' + embedded);
  const inHeading = () => document.queryCommandValue('formatBlock') === 'h1';
  // The portal's tables and pictures may stand in a "figure" with a caption.
  const tableAround = (node) => node && node.parentElement.closest('table, figure, math');
  const formulaAround = (node) => [...editor.querySelectorAll('x-formula')].find((each) => each.contains(node));
  const goBeside = (formula, side) => {
    getSelection().collapse(formula.parentNode, [...formula.parentNode.childNodes].indexOf(formula) + side);
  };
  let isComposing = false;
  let spare;
  // Else browsers put the first words outside any paragraph, and what follows a table or a formula into it.
  const keepParagraph = () => {
    const last = document.evaluate('(.//*|.//text()[normalize-space()])[last()]', editor, null, 9).singleNodeValue;
    if (isComposing || (editor.firstChild && !tableAround(last))) return;
    editor.insertAdjacentHTML('beforeend', '<p><br></p>');
    spare = editor.lastChild;
    if (spare === editor.firstChild && document.activeElement === editor) getSelection().collapse(spare, 0);
  };
  const written = () => {
    if (isBlank()) return '';
    const isSpare = editor.lastChild === spare && spare.innerHTML === '<br>';
    const html = editor.innerHTML.slice(0, isSpare ? -spare.outerHTML.length : undefined);
    return html.replace(/<\\/?x-formula[^>]*>/g, '');
  };
  let known;
  const showState = () => {
    editor.className = isBlank() ? 'blank' : '';
    send({ type: 'height', height: Math.ceil(editor.getBoundingClientRect().height) });
  };
  const looks = ['bold', 'italic', 'underline'];
  const isOn = (look) => document.queryCommandState(look);
  const showFormats = () => send({ type: 'formats', active: looks.filter(isOn).concat(inHeading() ? 'heading' : []) });
  const receive = {
    content({ html }) {
      editor.innerHTML = html.trim() && closed(clean(htmlOf(html)));
      keepParagraph();
      known = written();
      showState();
    },
    format({ format }) {
      // A command in the middle of a word that is being composed would write the word twice.
      if (isComposing) editor.blur();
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
  editor.addEventListener('compositionstart', () => (isComposing = true));
  const endComposing = () => {
    isComposing = false;
    keepParagraph();
  };
  editor.addEventListener('compositionend', endComposing);
  // Whoever leaves in the middle of a word has ended it, too.
  editor.addEventListener('blur', endComposing);
  editor.addEventListener('focus', () => send({ type: 'focus' }));
  editor.addEventListener('input', () => {
    keepParagraph();
    showState();
    // Safari also reports a format that nothing is written in yet.
    if (written() === known) return;
    known = written();
    send({ type: 'change', html: known });
  });
  // Other programs' texts come in with their links, lists, tables and formulas, but without their styles. Google Docs puts
  // everything into a "b" that isn't bold.
  const kept = /^(href|src|url|alt|colspan|rowspan|start|value|type|data(-.*)?|aria-.*)$/;
  const withoutLooks = (html) => {
    const page = '<body>' + html.replace(/<b [^>]*font-weight: *normal[^>]*>/g, '');
    const { body } = new DOMParser().parseFromString(page, 'text/html');
    // Many pages have a formula twice: whole for screen readers, and hidden from them as letters in their places.
    body.querySelectorAll('[aria-hidden=true]').forEach((twin) => {
      if (twin.parentNode.querySelector('math') && !/<math/.test(twin.outerHTML)) twin.remove();
    });
    // Chrome and Safari mark where a copied paragraph ends, and take either side of a formula for that, too. The caret
    // would go astray in what is empty behind one.
    const paragraphs = 'p, div, h1, h2, h3, h4, h5, h6, ul, ol, dl, table, figure, hr, blockquote, pre, center, ' +
      'section, article, main, aside, header, footer';
    const isInLine = ({ previousElementSibling: before }) => before && !before.matches(paragraphs);
    if (body.querySelector('math')) {
      body.querySelectorAll('span:empty').forEach((each) => each.remove());
      const ends = [...body.querySelectorAll('.Apple-interchange-newline')];
      ends.filter((each) => each.closest('math') || isInLine(each)).forEach((each) => each.remove());
    }
    body.querySelectorAll('*').forEach((each) => {
      const isLook = (name) => (each.closest('math') ? name === 'style' : !kept.test(name));
      each.getAttributeNames().filter(isLook).forEach((name) => each.removeAttribute(name));
    });
    return clean(body.innerHTML, [...harmful, 'style', 'font', 'o:p']);
  };
  const insert = (event, source) => {
    event.preventDefault();
    leaveRaised();
    const html = closed(withoutLooks(source.getData('text/html')));
    // What is only words, such as a program's code, keeps its lines and spaces as text.
    const isMore = /<(a|b|strong|i|em|u|sup|sub|h[1-6]|li|td|img|math|iframe|oembed|object|embed)\\b/.test(html);
    const outer = tableAround(getSelection().focusNode);
    if (/<math/.test(html)) {
      // At either end of a paragraph, Chrome and Safari would put a formula outside of it. In a table's cell they don't.
      // They join no cells, either, so what is replaced goes first.
      if (!getSelection().isCollapsed) document.execCommand('delete');
      editor.className = 'cells';
    }
    document.execCommand(isMore ? 'insertHTML' : 'insertText', false, isMore ? html : source.getData('text/plain'));
    showState();
    const { focusNode } = getSelection();
    const formula = formulaAround(focusNode);
    const isInNewTable = !outer && tableAround(formula || focusNode);
    // They also put the caret into one that comes last. From behind it, Safari finds no line below.
    if (formula) goBeside(formula, isInNewTable ? 0 : 1);
    if (!isInNewTable) return;
    // From the last cell of a table that came in to the line below.
    getSelection().modify('move', 'forward', 'line');
    getSelection().modify('move', 'backward', 'lineboundary');
  };
  editor.addEventListener('paste', (event) => insert(event, event.clipboardData));
  editor.addEventListener('drop', (event) => insert(event, event.dataTransfer));
  // Of a formula that is selected by itself, browsers copy only the letters.
  const copy = (event) => {
    const range = getSelection().getRangeAt(0);
    const copied = range.cloneContents();
    const formula = copied.querySelector('math');
    if (!formula || formula.textContent !== copied.textContent || copied.querySelector('table, p a, hr, img, ' + embedded)) return;
    event.preventDefault();
    // Browsers can select all of a link from the inside.
    const isAround = (link) => link.contains(range.commonAncestorContainer) &&
      link.textContent === formula.textContent && !link.querySelector('img');
    const whole = [...editor.querySelectorAll('a')].find(isAround) || formula.closest('a') || formula;
    event.clipboardData.setData('text/html', whole.outerHTML);
    event.clipboardData.setData('text/plain', formula.textContent);
    if (event.type === 'cut') document.execCommand('delete');
  };
  editor.addEventListener('copy', copy);
  editor.addEventListener('cut', copy);
  // No button ends a raised or lowered part: what is written after "m²" stands in the line again, but for more digits.
  const leaveRaised = () => {
    const { focusNode, focusOffset, isCollapsed } = getSelection();
    const raised = [...editor.querySelectorAll('sup, sub')].find((each) => each.contains(focusNode));
    if (!raised || !isCollapsed) return;
    const rest = document.createRange();
    rest.setStart(focusNode, focusOffset);
    rest.setEndAfter(raised);
    const command = raised.tagName === 'SUP' ? 'superscript' : 'subscript';
    if (!rest.toString() && document.queryCommandState(command)) document.execCommand(command);
  };
  editor.addEventListener('beforeinput', ({ inputType, data }) => {
    if (inputType.startsWith('insert') && !/^\\d+$/.test(data)) leaveRaised();
  });
  // Safari takes back nothing that can't be edited, such as a formula that was pasted.
  editor.addEventListener('beforeinput', ({ inputType }) => {
    if (inputType !== 'historyUndo') return;
    editor.className = 'undoing';
    setTimeout(showState);
  });
  // An iPhone's keyboard writes "đ" by deleting the "d" first. Browsers then go on in the look of the text before it, and
  // bold that was switched off came back. Whoever deletes by hand takes longer, and goes on like that text.
  let off = [];
  let deletedAt;
  editor.addEventListener('beforeinput', ({ inputType }) => {
    if (inputType.startsWith('delete')) off = looks.filter((look) => !isOn(look));
    if (inputType.startsWith('insert') && Date.now() - deletedAt < 50) {
      off.filter(isOn).forEach((look) => document.execCommand(look));
    }
  });
  editor.addEventListener('input', ({ inputType }) => {
    if (inputType.startsWith('delete')) deletedAt = Date.now();
  });
  document.addEventListener('selectionchange', () => {
    // A tap or a redo can leave the caret in a formula, where nothing can be written.
    const formula = getSelection().isCollapsed && formulaAround(getSelection().focusNode);
    if (formula) goBeside(formula, 1);
    showFormats();
  });
  // A tap below the text leads to its end.
  document.addEventListener('click', ({ target }) => {
    if (editor.contains(target)) return;
    editor.focus();
    if (getSelection().isCollapsed) getSelection().modify('move', 'forward', 'documentboundary');
  });
  new ResizeObserver(showState).observe(editor);
  send({ type: 'ready' });
`;

/**
 * The editor's class is a short-lived state: the script sets cells while a formula is inserted and
 * undoing while an undo runs, and showState puts back blank or nothing. In a blank editor the
 * placeholder comes from what the look message set. It is positioned absolutely, so it adds no
 * height, and it lets taps through to the editor. Text stands in sans-serif until the fonts
 * message has brought the font called app. The body is at least as high as the window, but the
 * height reported is the editor's own, so this minimum doesn't feed back into it.
 */
const css = `
  * { box-sizing: border-box; }
  body { margin: 0; min-height: 100vh; font-family: app, sans-serif; overflow-wrap: anywhere; cursor: text; }
  #editor { position: relative; outline: none; }
  #editor.blank::before { content: attr(data-placeholder); color: var(--placeholder); position: absolute; pointer-events: none; }
  #editor.cells p, #editor.cells div, #editor.cells h1, #editor.cells h2, #editor.cells h3 { display: table-cell; }
  #editor > :first-child { margin-top: 0; }
  img, iframe, video, object, embed { max-width: 100%; }
  img { height: auto; }
  /* No video plays in here: a black box stands for it. */
  iframe { border: 0; filter: brightness(0); }
  object, embed { background: #c4c4c4; }
  oembed::before { content: '▶ ' attr(url); }
  /* Safari loses a "contenteditable" where it joins two lines; Firefox knows nothing else. Without a box of its own, a tap
     behind a formula that ends its line leads in front of it in Safari. */
  x-formula { display: inline-block; -webkit-user-modify: read-only; }
  #editor.undoing x-formula { -webkit-user-modify: read-write; }
  /* With their own size, the paragraph after a list would get it, too. */
  sup, sub { font-size: inherit; }
  td, th { border: 1px solid #c4c4c4; padding: 4px; }
`;

/** Even if something harmful came in, the page may run no script but its own and reach no server but for pictures. */
const policy = `default-src 'none'; img-src https: data:; font-src data:; style-src 'unsafe-inline'; script-src 'nonce-editor'; upgrade-insecure-requests`;

/**
 * The order in the body matters. The script looks up the editor element and attaches to it as soon
 * as it runs, so the element comes first, and clean needs the DOMPurify global that the purifier's
 * script defines. Both scripts must carry the nonce that the policy names, or the browser won't
 * run them. Neither text may contain a closing script tag, even within a string or a comment,
 * since the HTML parser would end the script there. The ready message is the script's last step,
 * so whoever waits for it finds the message listeners already attached.
 */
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
    <script nonce="editor">${purifier}</script>
    <script nonce="editor">${script}</script>
  </body>
</html>`;
