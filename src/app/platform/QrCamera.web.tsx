/*
 * Hands typed text to the caller the way the camera hands over a code. Submitting passes the text
 * on once and then blocks, until the caller allows the next one with `readAgain` through the ref.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { faceOf } from './kit/textStyle';
import type { QrCameraProps } from './types';

/** In place of a camera, a field that takes a code's text: for tests and demos. */
export function QrCamera({ ref, onRead, children }: QrCameraProps) {
  const [text, setText] = useState('');
  const waiting = useRef(false);
  useImperativeHandle(ref, () => ({ readAgain: () => (waiting.current = false) }), []);

  const read = () => {
    // An empty field is no code. A text submitted while blocked stays in the field, since clearing
    // comes later, and can be submitted again after `readAgain`.
    if (waiting.current || !text) return;
    waiting.current = true;
    setText('');
    onRead(text);
  };

  return (
    <View style={styles.area}>
      {children}
      <TextInput
        aria-label="Nội dung mã QR"
        placeholder="Nội dung mã QR, rồi Enter"
        placeholderTextColor="#5d6572"
        value={text}
        onChangeText={setText}
        onSubmitEditing={read}
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: '#2e3642' },
  field: {
    position: 'absolute',
    bottom: 24,
    left: 24,
    right: 24,
    height: 48,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: 'white',
    fontFamily: faceOf('400'),
    fontSize: 16,
  },
});
