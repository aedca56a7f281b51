import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import { openUrl } from './links';
import type { WebViewProps } from './types';

const NativeWebView = lazy(async () => ({ default: (await import('react-native-webview')).WebView }));

/** Pages load here, contacts go to the system; whatever else a page asks for stays closed. */
function mayLoad({ url }: { url: string }) {
  if (/^(tel|mailto|sms):/i.test(url)) void openUrl(url);
  return /^(https?|about|blob):/i.test(url);
}

export function WebView({ address, style, onLoadStart, onLoadEnd }: WebViewProps) {
  return (
    <View style={style}>
      <Suspense>
        <NativeWebView
          source={{ uri: address }}
          originWhitelist={['*']}
          onShouldStartLoadWithRequest={mayLoad}
          allowsFullscreenVideo
          onLoadStart={onLoadStart}
          onLoadEnd={onLoadEnd}
        />
      </Suspense>
    </View>
  );
}
