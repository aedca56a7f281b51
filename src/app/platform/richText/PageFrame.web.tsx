import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';

import type { PageFrameProps } from '../types';
import { editorPage } from './editorPage';

export default function PageFrame({ ref, onMessage }: PageFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // Without an origin of its own, the page can't be named as the receiver.
  useImperativeHandle(ref, () => ({ send: (text) => frame.current?.contentWindow?.postMessage(text, '*') }), []);

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow) onMessage(String(data));
  });
  // The page says only once that it is ready, on a slow machine before other effects have run.
  useLayoutEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      srcDoc={editorPage}
      sandbox="allow-scripts"
      title="Soạn thảo"
      style={{ border: 0, width: '100%', height: '100%' }}
    />
  );
}
