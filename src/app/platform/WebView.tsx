import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import { openUrl } from './links';
import type { WebViewProps } from './types';

const LastingWebView = lazy(() => import('./LastingWebView'));

/** The app's id, as an address. Video players refuse to play for somebody who doesn't say who they are. */
const headers = { Referer: 'https://vn.vuxa.tavlo/' };

/** Pages load here, contacts go to the system; whatever else a page asks for stays closed. */
function mayLoad({ url }: { url: string }) {
  if (/^(tel|mailto|sms):/i.test(url)) void openUrl(url);
  return /^(https?|about|blob):/i.test(url);
}

export function WebView({ address, style, onLoadStart, onLoadEnd }: WebViewProps) {
  return (
    <View style={style}>
      <Suspense>
        <LastingWebView
          source={{ uri: address, headers }}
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
