/*
 * Shows the portrait of a record, or a drawn picture where there is none, and on a press either
 * asks for another one or shows it large.
 */
import { StyleSheet, View } from 'react-native';

import type { PersonnelRecord } from '@/core/store/types';
import { ThemeResources } from '@/core/theme/resources';
import { showImage } from '@/core/utils/interaction';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Pressable } from '@/platform/kit/Pressable';
import { Spinner } from '@/platform/kit/Spinner';
import { Picture } from '@/platform/Picture';

type Props = {
  /**
   * May be missing, and then the drawn picture is shown.
   */
  record?: PersonnelRecord;
  /** Asks for another picture. Without it, a press shows the portrait large. */
  onChange?: () => void;
  /**
   * Blocks presses and lays a spinner over the picture.
   */
  isBusy?: boolean;
};

const { giangVienNam, giangVienNu } = ThemeResources.images;

export function Portrait({ record, onChange, isBusy = false }: Props) {
  const { urlAnhDaiDien, gioiTinh } = record ?? {};
  // Any value other than 'Nam', a missing one included, gives giangVienNu. The drawn picture is
  // also the placeholder for a portrait with an address.
  const drawn = gioiTinh === 'Nam' ? giangVienNam : giangVienNu;
  const source = urlAnhDaiDien ? { uri: urlAnhDaiDien } : drawn;
  return (
    <Pressable
      accessibilityLabel={onChange ? 'Đổi ảnh chân dung' : 'Ảnh chân dung'}
      isDisabled={isBusy}
      style={styles.press}
      onPress={onChange ?? (() => showImage([{ source, title: '' }]))}
    >
      <Picture source={source} placeholder={drawn} resizeMode="contain" style={styles.photo} />
      {isBusy && (
        <View style={[StyleSheet.absoluteFill, styles.busy]}>
          <Spinner />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  press: { alignSelf: 'center', marginBottom: HEIGHT(10) },
  photo: { width: WIDTH(80), height: WIDTH(100) },
  busy: { alignItems: 'center', justifyContent: 'center' },
});
