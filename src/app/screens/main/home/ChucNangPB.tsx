/*
 * Draws the short grid of functions on the home page. The role in the account picks the list,
 * functionsFor filters it, and the first few titles become tiles that open their function. The
 * heading's link leads to the tab with the utilities by handing its number up to the owner of the
 * tab state.
 */
import { StyleSheet, View } from 'react-native';

import { openFunction } from '@/common/components/menu/functionScreens';
import { Enter } from '@/common/components/screen/Enter';
import { TAB_MAIN } from '@/core/constants/core';
import { translate } from '@/core/i18n/translate';
import type { Account } from '@/core/store/types';
import { useAccount } from '@/core/store/useAccount';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

import { functionsFor, popular } from '../functions';
import { ItemTextBlue } from './ItemTextBlue';

/**
 * Fills two rows of three. Cut after the filter, so a function that is not offered makes room for
 * the next: with seven titles and the second one missing, the seventh still gets a tile.
 */
const SHOWN = 6;

type Props = { onChangeIndex: (index: number) => void };

/** The functions that most people of the role come for. */
export function ChucNangPB({ onChangeIndex }: Props) {
  // While the account is null the role is undefined, and the grid shows the student's list.
  const { account } = useAccount();
  return (
    <>
      <ItemTextBlue label={translate('tavlo:Func')} onPress={() => onChangeIndex(TAB_MAIN.TIEN_ICH)} />
      <View style={styles.grid}>
        {functionsFor(popular, account?.isGiaoVien)
          .slice(0, SHOWN)
          .map((title) => (
            <ItemChucNangPB key={title} title={title} account={account} />
          ))}
      </View>
    </>
  );
}

/**
 * The title is all that identifies a function here: it is the key in the grid, picks the icon and
 * tells openFunction what to open. It must therefore be unique within a menu.
 */
function ItemChucNangPB({ title, account }: { title: string; account: Account | null }) {
  return (
    <Enter from="below" style={styles.place}>
      <Pressable style={styles.tile} accessibilityLabel={title} onPress={() => openFunction({ title, account })}>
        <View style={styles.circle}>
          <ItemIconSVG title={title} width={32} height={32} color={ThemeResources.colors.primaryColor} />
        </View>
        <Text fontSize="xs" fontWeight="500" style={styles.label}>
          {onTwoLines(title)}
        </Text>
      </Pressable>
    </Enter>
  );
}

/** Four words read best as two and two. */
function onTwoLines(title: string) {
  // "One two three four" becomes "One two" above "three four"; three or five words stay as they
  // are and wrap where they must. The spoken label keeps the title without the break.
  const words = title.split(' ');
  return words.length === 4 ? `${words.slice(0, 2).join(' ')}\n${words.slice(2).join(' ')}` : title;
}

/**
 * Three places of a third each fill the row exactly. A gap between columns would push the third
 * tile into the next row, so the space between them comes from the padding inside the tiles.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, marginTop: 20, paddingHorizontal: WIDTH(16) },
  place: { width: `${100 / 3}%` },
  tile: { alignItems: 'center', gap: 8, paddingHorizontal: 4, paddingBottom: 8 },
  circle: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: ThemeResources.colors.white,
    ...ThemeResources.themes.shadow,
  },
  label: { textAlign: 'center' },
});
