import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import type { WebViewProps } from './types';

export function WebView({ address, style, onLoadStart, onLoadEnd }: WebViewProps) {
  // A frame doesn't tell when it begins to load: that is when it gets its address.
  const started = useEffectEvent(() => onLoadStart?.());
  useEffect(() => started(), [address]);
  return (
    <View style={style}>
      <iframe
        src={address}
        title={address}
        sandbox={sandboxFor(address)}
        allow="fullscreen"
        onLoad={onLoadEnd}
        style={{ border: 0, width: '100%', height: '100%' }}
      />
    </View>
  );
}

/** A page of the app's own origin must not act as the app; any other keeps its own origin, which players need. */
function sandboxFor(address: string) {
  const foreign = new URL(address, window.location.href).origin !== window.location.origin;
  return `allow-scripts allow-forms allow-popups${foreign ? ' allow-same-origin' : ''}`;
}
