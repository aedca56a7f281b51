/*
 * Draws the empty-folder picture with a text, either as a centred column with a large picture or,
 * when small, as one low row. The caller can replace the text and adjust the outer box.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Text } from '@/platform/kit/Text';
import { Picture } from '@/platform/Picture';

type Props = {
  /**
   * Only undefined brings the default text; an empty string leaves the picture alone.
   */
  content?: string;
  /** One line, for a part of a page that has others beside it. */
  isSmall?: boolean;
  /**
   * Comes last in the style array, so it overrides the box's own margins and padding.
   */
  customStyle?: StyleProp<ViewStyle>;
};

/** Stands where a list or section has nothing to show. */
export function ItemTrong({ content = translate('tavlo:No_data'), isSmall = false, customStyle }: Props) {
  return (
    <View style={[isSmall ? styles.line : styles.box, customStyle]}>
      <Picture
        source={ThemeResources.images.emptyFolder}
        resizeMode="contain"
        style={isSmall ? styles.sign : styles.picture}
      />
      <Text color={ThemeResources.colors.grayText} style={!isSmall && styles.text}>
        {content}
      </Text>
    </View>
  );
}

/**
 * Sizes are worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    marginTop: HEIGHT(56),
    marginBottom: HEIGHT(12),
    paddingHorizontal: WIDTH(50),
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 8 },
  sign: { width: 28, height: 28 },
  picture: { width: WIDTH(100), height: WIDTH(100) },
  text: { marginTop: HEIGHT(12), textAlign: 'center' },
});
