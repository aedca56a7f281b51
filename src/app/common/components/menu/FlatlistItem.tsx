/*
 * Draws a scrolling menu in which each row opens the screen of its title. It reads account and
 * permissions from the store, so the rows follow when either changes. The account goes on to each
 * row, where a press uses it to choose between the common screen and the one for staff.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { selectAppConfig } from '@/core/store/selectors';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';

import type { MenuFunctionItem } from './functionScreens';
import { ItemChucNangApp } from './ItemChucNangApp';

type Props = {
  data?: MenuFunctionItem[];
  ListHeaderComponent?: ReactElement;
  ListFooterComponent?: ReactElement;
};

/** A menu of functions, less those that the person has no permission for. */
export function FlatlistItem({ data = [], ...ends }: Props) {
  const { account, codePhanQuyen } = useSelector(selectAppConfig);
  // Titles are the keys too, so they must differ within one menu.
  return (
    <FlatList
      {...ends}
      data={data.filter(({ code }) => !code || codePhanQuyen.includes(code))}
      keyExtractor={({ title }) => title}
      renderItem={({ item }) => (
        <ItemChucNangApp
          content={item.title}
          icon={item.title}
          item={item}
          account={account}
          disabled={item.disabled}
        />
      )}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { marginTop: HEIGHT(24), paddingHorizontal: WIDTH(16), paddingBottom: HEIGHT(150) },
});
