/*
 * Offers the two buttons for a declaration that can still be changed. Editing opens the form with
 * all the props, so it finds the declaration, its type, the year and the refresh. Deleting asks
 * first, then fetches the stored declaration and lets canChange judge it, since the one in the
 * list may be outdated; if that says no, delKhaiBao isn't called.
 */
import { StyleSheet } from 'react-native';

import { askToDelete } from '@/common/components/save/askToDelete';
import { canChange } from '@/common/components/save/edits';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { delKhaiBao } from '@/network/calls/research';
import type { ResearchDeclaration } from '@/network/records/research';
import { HStack } from '@/platform/kit/Box';
import { Button } from '@/platform/kit/Button';

import type { ResearchFormParams } from '../params';
import { storedWork, whyClosed } from './declaration';

/**
 * The form may come without data, which means a new declaration; here there has to be one to
 * change or delete.
 */
type Props = ResearchFormParams & Required<Pick<ResearchFormParams, 'data'>>;

/** Unless the list is out of date. */
const remove = async (work: ResearchDeclaration) =>
  canChange(await storedWork(work), whyClosed) && delKhaiBao(work._id);

/** Changes or deletes a declaration. */
export function ViewButton(props: Props) {
  // Tells the buttons of several cards apart for a screen reader.
  const name = props.data.searchValue1 || props.dataLoaiHinh.ten;
  return (
    <HStack space={3} marginTop={4}>
      <Button
        accessibilityLabel={`${translate('tavlo:Edit')} ${name}`}
        backgroundColor="green.600"
        style={styles.button}
        onPress={() => navigateScreen(APP_SCREEN.VIEWRENDERNCKH, props)}
      >
        {translate('tavlo:Edit')}
      </Button>
      <Button
        accessibilityLabel={`Xoá ${name}`}
        backgroundColor="red.600"
        style={styles.button}
        onPress={() => askToDelete(() => remove(props.data), props.onRefresh)}
      >
        Xoá
      </Button>
    </HStack>
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
