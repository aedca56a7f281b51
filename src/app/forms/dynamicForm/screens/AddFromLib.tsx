/*
 * Lists a person's own works with check boxes and hands the ticked ones back as table rows. The
 * route brings the kind of table, which selects both the source to load from and the way a work is
 * turned into a row. Ticks are kept as ids in the screen's state, apart from the loaded list, and
 * are matched with the works only on saving. The rows go to the onAddItem callback of the route,
 * through handBack.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { PagedList } from '@/common/components/list/PagedList';
import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { SlideAnimatedItem } from '@/common/components/screen/SlideAnimatedItem';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { Box } from '@/platform/kit/Box';
import { Checkbox } from '@/platform/kit/Checkbox';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

import { useHandBack } from '../../shared/useHandBack';
import type { CvTableRow } from '../research/cvTables';
import { cvRowOf, type OwnWork, ownWorks, titlesOf } from '../research/ownWorks';
import type { SubFormParams } from '../subForm';

/**
 * Merges this screen's params into the app-wide map, so that ScreenProps<'ADDFROMLIB'> knows the
 * type of route.params. onAddItem takes an array here, as several rows can be added at once.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    ADDFROMLIB: SubFormParams<CvTableRow[]>;
  }
}

/** Takes rows for a table of the scientific CV over from what the research service lists of the person. */
export default function AddFromLib({ route }: ScreenProps<'ADDFROMLIB'>) {
  // The id is the kind of the table, such as 'giaiThuong', not the id of a row.
  const { id = '', onAddItem } = route.params;
  const list = useLoad(() => ownWorks(id), [id]);
  const [picked, setPicked] = useState<string[]>([]);
  const handBack = useHandBack();

  // Until there is data the list counts as empty, which also hides the box that ticks everything.
  const works = list.data ?? [];
  const isPicked = ({ _id }: OwnWork) => picked.includes(_id);
  // This is true for an empty list as well, but the box that shows it is drawn only when there are
  // works.
  const hasAll = works.every(isPicked);
  // Filtering the works keeps their order in the list, not the order of ticking: with A, B and C
  // listed and C ticked before A, the rows are A, C. With nothing ticked, onAddItem gets an empty
  // array. cvRowOf adds the idType by which displayTable finds the columns.
  const save = () => handBack(() => onAddItem(works.filter(isPicked).map((work) => cvRowOf(id, work))));

  return (
    <ScreenFrame
      title={translate('tavlo:Add')}
      right={
        <Pressable accessibilityLabel={translate('tavlo:Save')} hitSlop={12} onPress={save}>
          <ItemIconSVG title="Save" color="white" width={WIDTH(24)} height={WIDTH(24)} />
        </Pressable>
      }
    >
      {works.length > 0 && (
        <Box px={4} pt={3}>
          <Checkbox isChecked={hasAll} onChange={() => setPicked(hasAll ? [] : works.map(({ _id }) => _id))}>
            Chọn tất cả
          </Checkbox>
        </Box>
      )}
      <PagedList
        list={list}
        renderItem={({ item, index }) => (
          <SlideAnimatedItem index={index}>
            <ItemCongTrinh
              work={item}
              isPicked={isPicked(item)}
              onPick={(isNow) =>
                setPicked(isNow ? [...picked, item._id] : picked.filter((other) => other !== item._id))
              }
            />
          </SlideAnimatedItem>
        )}
      />
    </ScreenFrame>
  );
}

/**
 * onPick receives the new state of the box, so the screen adds or removes the id accordingly and
 * the card needs no state.
 */
type ItemProps = { work: OwnWork; isPicked: boolean; onPick: (isPicked: boolean) => void };

function ItemCongTrinh({ work, isPicked, onPick }: ItemProps) {
  // An award without a level gets a kind such as 'Giải: A - Cấp: --'; a work shows its category,
  // and '--' stands for a missing text.
  const [kind, name] = titlesOf(work);
  return (
    <Checkbox
      isChecked={isPicked}
      onChange={onPick}
      accessibilityLabel={name}
      bg="white"
      borderColor={isPicked ? 'primary.500' : 'white'}
      style={styles.card}
    >
      <Box flex={1}>
        <Text fontSize="xs" color="gray.500">
          {kind}
        </Text>
        <Text fontWeight="500">{name}</Text>
      </Box>
    </Checkbox>
  );
}

/**
 * The border is there even when the card isn't ticked, only white, so ticking doesn't shift the
 * layout.
 */
const styles = StyleSheet.create({
  card: { padding: WIDTH(12), borderWidth: 1, borderRadius: 8 },
});
