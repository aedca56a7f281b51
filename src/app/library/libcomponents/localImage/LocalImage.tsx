/*
 * Shows one picture that fills a box sized from outside. A string source is looked up as a key
 * among the theme's images, and anything else goes to the picture unchanged.
 */
import type { ImageStyle, ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { Picture, type PictureProps } from '@/platform/Picture';

const { images } = ThemeResources;

export type LocalImageProps = Pick<PictureProps, 'resizeMode'> & {
  /** One of the app's pictures, itself or by its name. */
  source?: keyof typeof images | ImageSourcePropType;
  /**
   * The picture takes 100% of this box both ways, so a size has to come from here or from `style`,
   * which is merged last and wins.
   */
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ImageStyle>;
};

export function LocalImage({ source, containerStyle, style, resizeMode }: LocalImageProps) {
  return (
    <View style={containerStyle}>
      <Picture
        source={typeof source === 'string' ? images[source] : source}
        resizeMode={resizeMode}
        style={[{ width: '100%', height: '100%' }, style]}
      />
    </View>
  );
}
