/*
 * Draws a round, pressable photo whose source is worked out from the account. The same source goes
 * to the small picture and to the large view, so both show one image.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { Account } from '@/core/store/types';
import { ThemeResources } from '@/core/theme/resources';
import { showImage } from '@/core/utils/interaction';
import { avatarUser } from '@/core/utils/person';
import { WIDTH } from '@/core/utils/sizing';
import { Pressable } from '@/platform/kit/Pressable';
import { Picture, type PictureProps } from '@/platform/Picture';

/**
 * `style` is for the pressable area and `photoStyle` for the picture inside, where it comes after
 * the default style and so overrides it.
 */
type Props = {
  account: Account | null;
  label: string;
  /** The photo by which the person's face is recognised. */
  isFace?: boolean;
  style?: StyleProp<ViewStyle>;
  photoStyle?: PictureProps['style'];
};

/** The person's photo; a press shows it large. */
export function Avatar({ account, label, isFace, style, photoStyle }: Props) {
  const source = avatarUser(account, isFace);
  // Without an account both are undefined. The placeholder is worked out from these two alone, so
  // it depends on nothing else in the account.
  const { isGiaoVien, gioiTinh } = account ?? {};
  return (
    <Pressable accessibilityLabel={label} style={style} onPress={() => showImage([{ source, title: '' }])}>
      <Picture source={source} placeholder={avatarUser({ isGiaoVien, gioiTinh })} style={[styles.photo, photoStyle]} />
    </Pressable>
  );
}

const { primaryColor, white } = ThemeResources.colors;
const styles = StyleSheet.create({
  photo: {
    width: WIDTH(100),
    height: WIDTH(100),
    borderWidth: 2,
    borderRadius: WIDTH(50),
    borderColor: primaryColor,
    backgroundColor: white,
  },
});
