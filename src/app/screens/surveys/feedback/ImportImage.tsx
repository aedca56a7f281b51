/*
 * A form field that holds at most one photo, kept as a list of files. Choosing a photo writes a
 * new list of one, and removing it writes an empty list, so the form's value is the only state.
 * The tile for adding stays visible next to a chosen photo, as it is also the way to replace it.
 */
import { StyleSheet, View } from 'react-native';

import { useField } from '@/common/components/fields/formState';
import type { InForm } from '@/common/components/fields/inForm';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { showImage } from '@/core/utils/interaction';
import { openGallery } from '@/core/utils/photos';
import { WIDTH } from '@/core/utils/sizing';
import type { LocalFile } from '@/network/records/files';
import { KitIcon } from '@/platform/kit/icons';
import { Pressable } from '@/platform/kit/Pressable';
import { Picture } from '@/platform/Picture';

/** One photo from the gallery. Another one takes its place. */
export function ImportImage<Values extends object>({ control, name }: InForm<Values, LocalFile[]>) {
  // Only the first file is read. The default covers a field that has no value yet, and an empty
  // list leaves `photo` undefined as well.
  const { value: [photo] = [], onChange } = useField<LocalFile[]>(control, name);
  // Renames what the gallery gives to the fields of a `LocalFile`. The old list is replaced, not
  // added to, which keeps the limit of one.
  const pick = () =>
    openGallery(({ url, mimetype, filename }) => onChange([{ uri: url, type: mimetype, name: filename }]));
  return (
    <View style={styles.row}>
      {photo && (
        <View>
          <Pressable
            accessibilityLabel={photo.name}
            hitSlop={0}
            onPress={() => showImage([{ source: { uri: photo.uri }, title: '' }])}
          >
            <Picture source={{ uri: photo.uri }} style={styles.tile} />
          </Pressable>
          <Pressable
            accessibilityLabel={`${translate('tavlo:Delete')} ${photo.name}`}
            hitSlop={12}
            style={styles.remove}
            onPress={() => onChange([])}
          >
            <KitIcon name="cross" size={12} color="white" />
          </Pressable>
        </View>
      )}
      <Pressable accessibilityLabel="Thêm ảnh" hitSlop={0} onPress={pick}>
        <Picture source={ThemeResources.images.addImage} style={styles.tile} />
      </Pressable>
    </View>
  );
}

/**
 * Shared by width and height, so the photo and the tile for adding are squares of the same size.
 */
const SIZE = WIDTH(80);

/**
 * `remove` is placed against the view around the photo, not the row, so the cross stays in the
 * photo's corner. Its dark, partly clear ground keeps the white cross visible on a bright picture.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: WIDTH(12) },
  tile: { width: SIZE, height: SIZE, borderRadius: 8 },
  remove: {
    position: 'absolute',
    top: 4,
    right: 4,
    padding: 4,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
