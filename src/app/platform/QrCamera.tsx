import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Vibration, View } from 'react-native';

import { onAppReturn } from './appReturns';
import { Text } from './kit/Text';
import type { QrCameraProps } from './types';

export function QrCamera({ ref, onRead, deniedText, children }: QrCameraProps) {
  const [permission, askPermission, checkPermission] = useCameraPermissions();
  const hasAsked = useRef(false);
  // The camera reports a code many times a second, faster than a state would change.
  const waiting = useRef(false);
  useImperativeHandle(ref, () => ({ readAgain: () => (waiting.current = false) }), []);

  // Once each time it opens: Android lets an app ask again after a first refusal.
  useEffect(() => {
    if (hasAsked.current || !permission || permission.granted || !permission.canAskAgain) return;
    hasAsked.current = true;
    void askPermission();
  }, [permission, askPermission]);
  // Somebody may come back from the phone's settings, where they have allowed it.
  useEffect(() => onAppReturn(() => void checkPermission()), [checkPermission]);

  const read = ({ data }: { data: string }) => {
    if (waiting.current) return;
    waiting.current = true;
    Vibration.vibrate();
    onRead(data);
  };

  return (
    <View style={styles.area}>
      {permission?.granted && (
        <CameraView
          style={StyleSheet.absoluteFill}
          barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
          onBarcodeScanned={read}
        />
      )}
      {permission?.status === 'denied' ? <Text style={styles.denied}>{deniedText}</Text> : children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: 'black' },
  denied: { margin: 24, textAlign: 'center', color: 'white' },
});
