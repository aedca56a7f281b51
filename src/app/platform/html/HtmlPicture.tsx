import { useState } from 'react';
import { Pressable, Text, type TextStyle } from 'react-native';

import { Picture } from '../Picture';
import type { HtmlAttributes } from './safeHtml';

type Props = Pick<HtmlAttributes, 'src' | 'alt' | 'width' | 'height'> & {
  textStyle: TextStyle;
  onPress?: (address: string) => void;
};

const places: Partial<Record<NonNullable<TextStyle['textAlign']>, 'center' | 'flex-end'>> = {
  center: 'center',
  right: 'flex-end',
};

/** A picture in its own proportions, never wider than the text. */
export function HtmlPicture({ src, alt, width, height, textStyle, onPress }: Props) {
  const [size, setSize] = useState({ width, height });
  const [failed, setFailed] = useState(false);
  if (!src || failed) return alt ? <Text style={textStyle}>{alt}</Text> : null;

  const known = size.width && size.height;
  const picture = (
    <Picture
      source={src}
      accessibilityLabel={alt}
      resizeMode="contain"
      style={{
        width: width ?? size.width ?? '100%',
        maxWidth: '100%',
        aspectRatio: known ? size.width! / size.height! : 16 / 9,
        alignSelf: places[textStyle.textAlign ?? 'left'] ?? 'flex-start',
      }}
      onLoad={setSize}
      onError={() => setFailed(true)}
    />
  );
  if (!onPress) return picture;
  return (
    <Pressable accessibilityRole="imagebutton" onPress={() => onPress(src)}>
      {picture}
    </Pressable>
  );
}
