/*
 * Edits rich text in a page of its own and talks with it in JSON messages. The page's `ready`
 * starts everything: it gets the text, then its look, and the fonts whenever they have loaded.
 * Edits come back as `change`, are kept in `content` and passed to the caller, while the toolbar
 * sends formats in and hears which ones are active.
 */
import { lazy, Suspense, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Format, FromPage, ToPage } from './richText/messages';
import { Toolbar } from './richText/Toolbar';
import type { PageFrameHandle, RichTextEditorProps } from './types';

const PageFrame = lazy(() => import('./richText/PageFrame'));

/** Taller texts scroll inside the editor, where the line that is being written stays in sight. */
const TALLEST = 320;

export function RichTextEditor(props: RichTextEditorProps) {
  const { ref, startHtml = '', onChange, placeholder = '', isDisabled = false, startHeight = 100, style } = props;
  const { backgroundColor: background = 'white', placeholderColor = '#6e7683', contentCss: css = '' } = props;
  const whole = useRef<View>(null);
  const frame = useRef<PageFrameHandle>(null);
  // The newest text, kept outside the state because edits needn't redraw anything. A page that
  // starts anew gets it from here, so later edits aren't replaced by `startHtml`, which is read
  // only at the first render.
  const content = useRef(startHtml);
  // A page that is out of sight for long may be dropped by the phone. It starts anew when it is seen again.
  const [starts, setStarts] = useState(0);
  const [active, setActive] = useState<Format[]>([]);
  // Zero until the page tells its height. With a `startHeight` of 100 the box is 100 high at
  // first, 250 for a text of 250, and 320 for one of 500.
  const [height, setHeight] = useState(0);

  const send = (message: ToPage) => frame.current?.send(JSON.stringify(message));
  const sendContent = () => send({ type: 'content', html: content.current });

  const sendFonts = async () => {
    const { editorFonts } = await import('./richText/editorFonts');
    send({ type: 'fonts', fonts: await editorFonts() });
  };

  useImperativeHandle(ref, () => ({
    replaceHtml(html) {
      content.current = html;
      // Before the first `ready` the text only waits in `content`, and goes out with that message.
      if (starts) sendContent();
    },
  }));

  useEffect(() => {
    // Opens the page for typing, so it comes after the text.
    if (starts) send({ type: 'look', placeholder, placeholderColor, background, css, editable: !isDisabled });
  }, [starts, placeholder, placeholderColor, background, css, isDisabled]);

  const receive = (text: string) => {
    const message = JSON.parse(text) as FromPage;
    switch (message.type) {
      case 'ready':
        // A count and not a flag: each new page changes it, so the effect above sends the look
        // again. That effect runs after the render, hence after the content sent here.
        setStarts((before) => before + 1);
        sendContent();
        void sendFonts();
        break;
      case 'focus':
        props.onTyping?.(whole.current!);
        break;
      case 'change':
        content.current = message.html;
        onChange(message.html);
        props.onTyping?.(whole.current!);
        break;
      case 'formats':
        setActive(message.active);
        break;
      case 'height':
        setHeight(message.height);
        break;
    }
  };

  return (
    <View ref={whole}>
      <View style={[styles.box, style, { height: Math.min(Math.max(height, startHeight), TALLEST) }]}>
        <Suspense>
          <PageFrame ref={frame} onMessage={receive} />
        </Suspense>
      </View>
      <Toolbar active={active} isDisabled={isDisabled} onPress={(format) => send({ type: 'format', format })} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
