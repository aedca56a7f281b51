import { StyleSheet } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import { KitIcon } from '@/platform/kit/icons';
import { Menu } from '@/platform/kit/Menu';

import { MenuItemComponent, type MenuItemComponentProps } from './MenuItemComponent';

/** What else a screen can do, behind a sign at the right end of its header. */
export function MenuComponent({ listFunction }: { listFunction: MenuItemComponentProps[] }) {
  return (
    <Menu
      accessibilityLabel="Chức năng khác"
      style={styles.trigger}
      trigger={(isOpen) => <KitIcon name={isOpen ? 'menuFold' : 'menuUnfold'} size={ICON} color="white" />}
    >
      {listFunction.map((item) => (
        <MenuItemComponent key={item.title} {...item} />
      ))}
    </Menu>
  );
}

const ICON = WIDTH(22);
const TOUCHED = 44;

// The touch area reaches beyond the icon without moving it.
const styles = StyleSheet.create({ trigger: { padding: (TOUCHED - ICON) / 2, margin: (ICON - TOUCHED) / 2 } });
