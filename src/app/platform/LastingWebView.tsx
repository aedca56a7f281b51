import { type ComponentPropsWithRef, useState } from 'react';
import NativeWebView from 'react-native-webview';

/** Phones end the pages of apps in the background, which then stay blank: this one starts its page anew. */
export default function LastingWebView(props: ComponentPropsWithRef<typeof NativeWebView>) {
  const [starts, setStarts] = useState(0);
  const startAnew = () => setStarts(starts + 1);
  return (
    <NativeWebView
      key={starts}
      {...props}
      // One is told on iPhones, the other on Android.
      onContentProcessDidTerminate={startAnew}
      onRenderProcessGone={startAnew}
    />
  );
}
