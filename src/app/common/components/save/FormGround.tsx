import { useSyncExternalStore } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useScreenWork } from './unsavedWork';

/** Lies below the fields of a screen or modal. Nobody can enter them while their form is being sent. */
export function FormGround({ style, ...props }: ViewProps) {
  const work = useScreenWork();
  const isClosed = useSyncExternalStore(work.subscribe, work.isClosed);
  return <View {...props} {...{ inert: isClosed }} style={[style, isClosed && styles.closed]} />;
}

const styles = StyleSheet.create({ closed: { pointerEvents: 'none' } });
