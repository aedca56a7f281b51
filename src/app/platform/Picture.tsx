import { Image, type ImageProps } from 'expo-image';

import type { PictureSource } from './types';

type Fit = 'cover' | 'contain' | 'stretch' | 'center';

export type PictureProps = Pick<
  ImageProps,
  | 'style'
  | 'onLoadStart'
  | 'onLoadEnd'
  | 'accessibilityLabel'
  | 'accessibilityRole'
  | 'testID'
  | 'pointerEvents'
  | 'allowDownscaling'
> & {
  /** An address, a record with one, or a picture of the build. */
  source?: PictureSource;
  resizeMode?: Fit;
  tintColor?: string;
  /** Shown until the picture has loaded, and for good when it fails: a blurred one, or one of the build. */
  blurhash?: string;
  placeholder?: PictureSource;
  /** Milliseconds of the fade from placeholder to picture. */
  fade?: number;
  /** Gets the picture's natural size. */
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
};

const fits = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'scale-down' } as const;

/** A picture that is kept on the phone once it has been loaded. Animated ones play. */
export function Picture({
  source,
  resizeMode = 'cover',
  blurhash,
  placeholder,
  fade,
  accessibilityLabel = '',
  onLoad,
  onError,
  ...rest
}: PictureProps) {
  return (
    <Image
      {...rest}
      // Without one, a browser's screen reader would read out the file name.
      accessibilityLabel={accessibilityLabel}
      source={source as ImageProps['source']}
      contentFit={fits[resizeMode]}
      placeholder={blurhash ? { blurhash } : (placeholder as ImageProps['placeholder'])}
      placeholderContentFit="cover"
      transition={fade}
      cachePolicy="memory-disk"
      onLoad={({ source: { width, height } }) => onLoad?.({ width, height })}
      onError={() => onError?.()}
    />
  );
}
