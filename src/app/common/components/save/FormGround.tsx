import { StyleSheet, View, type ViewProps } from 'react-native';

import { useIsClosed } from './unsavedWork';

/** Lies below the fields of a screen or modal. Nobody can enter them while their form is being sent. */
export function FormGround({ style, ...props }: ViewProps) {
  const isClosed = useIsClosed();
  return <View {...props} {...{ inert: isClosed }} style={[style, isClosed && styles.closed]} />;
}

const styles = StyleSheet.create({ closed: { pointerEvents: 'none' } });
