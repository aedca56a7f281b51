import { StyleSheet, View } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import { KitIcon } from '@/platform/kit/icons';
import { Menu } from '@/platform/kit/Menu';

import { MenuItemComponent, type MenuItemComponentProps } from './MenuItemComponent';

/** What else a screen can do, behind a sign at the right end of its header. */
export function MenuComponent({ listFunction }: { listFunction: MenuItemComponentProps[] }) {
  return (
    <Menu
      accessibilityLabel="Chức năng khác"
      trigger={(isOpen) => (
        <View style={styles.trigger}>
          <KitIcon name={isOpen ? 'menuFold' : 'menuUnfold'} size={WIDTH(22)} color="white" />
        </View>
      )}
    >
      {listFunction.map((item) => (
        <MenuItemComponent key={item.title} {...item} />
      ))}
    </Menu>
  );
}

const styles = StyleSheet.create({ trigger: { padding: 11, margin: -11 } });
