import { lazy, Suspense, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { editorPage, type Format, type FromPage, type ToPage } from './richText/editorPage';
import { Toolbar } from './richText/Toolbar';
import type { PageFrameHandle, RichTextEditorProps } from './types';

const PageFrame = lazy(() => import('./richText/PageFrame'));

/** Taller texts scroll inside the editor, where the line that is being written stays in sight. */
const TALLEST = 320;

export function RichTextEditor(props: RichTextEditorProps) {
  const { ref, startHtml = '', onChange, placeholder = '', isDisabled = false, startHeight = 100, style } = props;
  const { backgroundColor: background = 'white', placeholderColor = '#6e7683', contentCss: css = '' } = props;
  const frame = useRef<PageFrameHandle>(null);
  const content = useRef(startHtml);
  // A page that is out of sight for long may be dropped by the phone. It starts anew when it is seen again.
  const [starts, setStarts] = useState(0);
  // What is typed before the stored text has come would be mixed with it.
  const [hasContent, setHasContent] = useState(false);
  const [active, setActive] = useState<Format[]>([]);
  const [height, setHeight] = useState(0);

  const send = (message: ToPage) => frame.current?.send(JSON.stringify(message));
  const sendContent = async () => {
    const { cleanHtml } = await import('./html/late');
    send({ type: 'content', html: cleanHtml(content.current) });
    setHasContent(true);
  };

  const sendFonts = async () => {
    const { editorFonts } = await import('./richText/editorFonts');
    send({ type: 'fonts', fonts: await editorFonts() });
  };

  useImperativeHandle(ref, () => ({
    replaceHtml(html) {
      content.current = html;
      if (starts) void sendContent();
    },
  }));

  useEffect(() => {
    const editable = hasContent && !isDisabled;
    if (starts) send({ type: 'look', placeholder, placeholderColor, background, css, editable });
  }, [starts, placeholder, placeholderColor, background, css, hasContent, isDisabled]);

  const receive = (text: string) => {
    const message = JSON.parse(text) as FromPage;
    switch (message.type) {
      case 'ready':
        setStarts((before) => before + 1);
        setHasContent(false);
        void sendContent();
        void sendFonts();
        break;
      case 'change':
        content.current = message.html;
        onChange(message.html);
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
    <View>
      <View style={[styles.box, style, { height: Math.min(Math.max(height, startHeight), TALLEST) }]}>
        <Suspense>
          <PageFrame ref={frame} html={editorPage} onMessage={receive} />
        </Suspense>
      </View>
      <Toolbar active={active} isDisabled={isDisabled} onPress={(format) => send({ type: 'format', format })} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
