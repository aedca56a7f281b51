/*
 * Lists the icons of one set at a time in a grid, each cell with its name and the icon in several
 * sizes. The chosen set decides both the names in the list and the component that draws them, so
 * these two have to change together.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { lookUp } from '@/core/i18n/instance';
import { colors } from '@/core/theme/colors';
import { getWidth } from '@/core/utils/sizing';
import { drawings } from '@/icons/catalogue';
import { type GlyphKey, ICONS } from '@/icons/glyphs';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { VectorIcon } from '@/icons/VectorIcon';
import { Button } from '@/platform/kit/Button';

const CELL_WIDTH = 172;
/**
 * A width of 390 gives 2 columns, as 390 / 172 is 2.27; the lower limit of 1 covers narrower
 * windows. It is worked out once, and FlatList does not allow numColumns to change while it is
 * mounted.
 */
const columns = Math.max(1, Math.floor(getWidth() / CELL_WIDTH));

/**
 * The texts are looked up while the module loads, so a later change of language does not reach
 * them.
 */
const sets = {
  Drawings: drawings.flatMap(({ titles }) => titles).map((title) => lookUp(title, { name: 'VUXA' })),
  Glyphs: Object.keys(ICONS),
};
type SetName = keyof typeof sets;
const setNames = Object.keys(sets) as SetName[];

/** Every icon with the text or the key that brings it up. */
export default function IconGallery() {
  const [shown, setShown] = useState<SetName>('Drawings');
  // Both components take just a name, so the cell below need not know which set it draws. The
  // index is part of each key there because two titles may come out as the same text.
  const Icons = shown === 'Drawings' ? DrawingSizes : GlyphSizes;
  return (
    <>
      <View style={styles.row}>
        {setNames.map((name) => (
          <Button key={name} variant={name === shown ? 'solid' : 'outline'} onPress={() => setShown(name)}>
            {name}
          </Button>
        ))}
      </View>
      <FlatList
        data={sets[shown]}
        numColumns={columns}
        keyExtractor={(name, index) => `${index} ${name}`}
        renderItem={({ item }) => (
          <View style={styles.cell}>
            <View style={styles.row}>
              <Icons name={item} />
            </View>
            <Text style={styles.name}>{item}</Text>
          </View>
        )}
      />
    </>
  );
}

/** As it is by itself, on a ground that shows white too, then in the sizes of a menu and of a tile. */
const DrawingSizes = ({ name }: { name: string }) => (
  <>
    <View style={styles.ground}>
      <ItemIconSVG title={name} />
    </View>
    <ItemIconSVG title={name} width={24} height={24} color={colors.primaryColor} />
    <ItemIconSVG title={name} width={48} height={48} color={colors.primaryColor} />
  </>
);

/**
 * The casts hold because this is rendered only for the Glyphs set, whose names are the keys of
 * ICONS.
 */
const GlyphSizes = ({ name }: { name: string }) => (
  <>
    <VectorIcon icon={name as GlyphKey} />
    <VectorIcon icon={name as GlyphKey} size={48} colorTheme="primary" />
  </>
);

/**
 * The cell has the same width that columns is worked out from; changing one without the other
 * would leave gaps or overflow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 8 },
  cell: { width: CELL_WIDTH },
  ground: { backgroundColor: colors.borderCE },
  name: { paddingHorizontal: 8, fontSize: 11 },
});
