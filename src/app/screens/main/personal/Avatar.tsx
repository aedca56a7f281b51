import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { Account } from '@/core/store/types';
import { ThemeResources } from '@/core/theme/resources';
import { showImage } from '@/core/utils/interaction';
import { avatarUser } from '@/core/utils/person';
import { WIDTH } from '@/core/utils/sizing';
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

/** The person's photo; a press shows it large. A photo that doesn't load gives way to a drawn one. */
export function Avatar({ account, label, isFace, style, photoStyle }: Props) {
  const [broken, setBroken] = useState<string>();
  const { isGiaoVien, gioiTinh } = account ?? {};
  const photo = avatarUser(account, isFace);
  const address = typeof photo === 'object' && 'uri' in photo ? photo.uri : undefined;
  const source = address && address === broken ? avatarUser({ isGiaoVien, gioiTinh }) : photo;
  return (
    <Pressable
      accessibilityLabel={label}
      style={[styles.press, style]}
      onPress={() => showImage([{ source, title: '' }])}
    >
      <Picture source={source} fade={150} onError={() => setBroken(address)} style={[styles.photo, photoStyle]} />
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
