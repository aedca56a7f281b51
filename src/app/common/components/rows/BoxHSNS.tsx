import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Link } from '@/platform/kit/Text';

import { TextLabelTCNS } from './TextLabelTCNS';

type Props = {
  title?: string;
  /** Adds an entry. */
  onPress?: () => void;
  /** Whether one can be added now. */
  visibleAdd?: boolean;
  children?: ReactNode;
  customeStyle?: StyleProp<ViewStyle>;
};

/** A section with its heading, and a link for adding to it. */
export function BoxHSNS({ title, onPress, visibleAdd = !!onPress, children, customeStyle }: Props) {
  return (
    <View style={[styles.box, customeStyle]}>
      {title && (
        <View style={styles.heading}>
          <TextLabelTCNS label={title} />
          {visibleAdd && (
            <Link
              accessibilityLabel={`${translate('tavlo:Add')} ${title}`}
              color="cyan.600"
              style={styles.add}
              onPress={() => onPress?.()}
            >
              {translate('tavlo:Add')}
            </Link>
          )}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: WIDTH(343), alignSelf: 'center', marginBottom: HEIGHT(12) },
  heading: { marginBottom: HEIGHT(8) },
  // The touch area reaches beyond the text without moving it.
  add: { alignSelf: 'flex-start', margin: -12, padding: 12 },
});
