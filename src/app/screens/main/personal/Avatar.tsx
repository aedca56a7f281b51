import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { Account } from '@/core/store/types';
import { ThemeResources } from '@/core/theme/resources';
import { showImage } from '@/core/utils/interaction';
import { avatarUser } from '@/core/utils/person';
import { WIDTH } from '@/core/utils/sizing';
import { onAppReturn } from '@/platform/appReturns';
import { Pressable } from '@/platform/kit/Pressable';
import { Picture, type PictureProps } from '@/platform/Picture';

type Props = {
  account: Account | null;
  label: string;
  /** The photo by which the person's face is recognised. */
  isFace?: boolean;
  style?: StyleProp<ViewStyle>;
  photoStyle?: PictureProps['style'];
};

/** The person's photo; a press shows it large. One that doesn't load gives way to a drawn one until the next look. */
export function Avatar({ account, label, isFace, style, photoStyle }: Props) {
  const [broken, setBroken] = useState<string>();
  useEffect(() => onAppReturn(() => setBroken(undefined)), []);
  const { isGiaoVien, gioiTinh } = account ?? {};
  const photo = avatarUser(account, isFace);
  const address = typeof photo === 'object' && 'uri' in photo ? photo.uri : undefined;
  const isBroken = !!address && address === broken;
  const source = isBroken ? avatarUser({ isGiaoVien, gioiTinh }) : photo;
  return (
    <Pressable
      accessibilityLabel={label}
      style={[styles.press, style]}
      onPress={() => showImage([{ source, title: '' }])}
    >
      <Picture
        // A new one also asks again for what has failed.
        key={String(isBroken)}
        source={source}
        onError={() => setBroken(address)}
        style={[styles.photo, photoStyle]}
      />
    </Pressable>
  );
}

const { primaryColor, white } = ThemeResources.colors;
const styles = StyleSheet.create({
  // Rounds the frame that a browser draws around what has the keyboard.
  press: { borderRadius: WIDTH(50) },
  photo: {
    width: WIDTH(100),
    height: WIDTH(100),
    borderWidth: 2,
    borderRadius: WIDTH(50),
    borderColor: primaryColor,
    backgroundColor: white,
  },
});
