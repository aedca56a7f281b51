/*
 * Shows the editor page in a native web view and carries text both ways: send, offered through the
 * ref, posts into the page, and what the page posts reaches onMessage as an unparsed string.
 */
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type NativeWebView from 'react-native-webview';

import LastingWebView from '../LastingWebView';
import type { PageFrameProps } from '../types';
import { editorPage } from './editorPage';

/**
 * Lets the view load only the page itself, so a link in the text can't replace the editor. The
 * whitelist below admits every origin because the web view hands other addresses to the system to
 * open before this check is asked.
 */
const isOwnPage = ({ url }: { url: string }) => /^(about|data):/.test(url);

export default function PageFrame({ ref, onMessage }: PageFrameProps) {
  const page = useRef<NativeWebView>(null);
  // Text sent while no web view is mounted is dropped, not queued.
  useImperativeHandle(ref, () => ({ send: (text) => page.current?.postMessage(text) }), []);
  return (
    <LastingWebView
      ref={page}
      source={{ html: editorPage }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={isOwnPage}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      hideKeyboardAccessoryView
      keyboardDisplayRequiresUserAction={false}
      nestedScrollEnabled
      // Drawn by the graphics chip, the page is blank on some phones while it grows.
      androidLayerType="software"
      style={styles.frame}
    />
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: 'transparent' } });
