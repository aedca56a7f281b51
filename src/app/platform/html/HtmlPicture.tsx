import { useState } from 'react';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { PlainPressable } from '../kit/Pressable';
import { Link } from '../kit/Text';
import { Picture } from '../Picture';
import { type HtmlAttributes, type KnownSizes, LINE_PICTURE } from './safeHtml';

type Props = Pick<HtmlAttributes, 'src' | 'alt' | 'width' | 'height'> & {
  /** How wide it can be. */
  room: number;
  textStyle: TextStyle;
  onPress?: (address: string) => void;
  /** Told of one that could stand within its sentence. */
  onSmall: (sizes: KnownSizes) => void;
};

const places: Partial<Record<NonNullable<TextStyle['textAlign']>, 'center' | 'flex-end'>> = {
  center: 'center',
  right: 'flex-end',
};

/** A picture in its own proportions, never wider than the text. */
export function HtmlPicture({ src, alt, width, height, room, textStyle, onPress, onSmall }: Props) {
  const [natural, setNatural] = useState<{ width: number; height: number }>();
  const [failed, setFailed] = useState(false);
  if (!src) return alt ? <Text style={textStyle}>{alt}</Text> : null;
  if (failed) {
    // A scanned notice is nothing but its picture.
    return (
      <Link accessibilityRole="button" onPress={() => setFailed(false)}>
        {`${alt ? `${alt}: ảnh` : 'Ảnh'} chưa tải được. Thử lại`}
      </Link>
    );
  }

  const ratio = natural ? natural.width / natural.height : width && height ? width / height : 16 / 9;
  const wanted = width ?? (height ? height * ratio : natural?.width);
  // In numbers: a phone takes the height from the wanted width, not from what is left of it.
  const shown = Math.min(wanted ?? room, room);
  const picture = (
    <Picture
      source={src}
      accessibilityLabel={alt}
      resizeMode="contain"
      style={{
        width: shown,
        height: shown / ratio,
        alignSelf: places[textStyle.textAlign ?? 'left'] ?? 'flex-start',
        // Tells that something is still coming.
        backgroundColor: natural ? undefined : '#ECEEF2',
      }}
      onLoad={(size) => {
        setNatural(size);
        if (!width && !height && size.height <= LINE_PICTURE) onSmall({ [src]: size });
      }}
      onError={() => setFailed(true)}
    />
  );
  if (!onPress) return picture;
  return (
    <PlainPressable accessibilityRole="button" accessibilityLabel={alt || 'Ảnh'} onPress={() => onPress(src)}>
      {picture}
    </PlainPressable>
  );
}

/** A small one within a line of text, no higher than the line. */
export function LinePicture({ src, alt, width = LINE_PICTURE, height = LINE_PICTURE, lineHeight = 24 }: LineProps) {
  const high = Math.min(height, lineHeight);
  return (
    <View style={[styles.inLine, { width: (width * high) / height, height: high }]}>
      <Picture source={src} accessibilityLabel={alt} resizeMode="contain" style={{ width: '100%', height: '100%' }} />
    </View>
  );
}

type LineProps = Pick<HtmlAttributes, 'src' | 'alt' | 'width' | 'height'> & { lineHeight?: number };

// Phones stand it on the line by themselves; a browser has to be told.
const styles = StyleSheet.create({ inLine: { verticalAlign: 'middle' } as ViewStyle });
