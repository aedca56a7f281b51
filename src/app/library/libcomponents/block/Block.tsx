/*
 * Lets layout be written as properties of a view instead of a style object. The properties are
 * split by name: those in `styleNames` become style, a few shorthands are translated, and the rest
 * goes to the View untouched. The shorthands are laid down first, the named styles over them and
 * `style` on top.
 */
import type { Ref } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';

import { type ColorTheme, useThemeColor } from '@/core/theme/navigationTheme';

// prettier-ignore
const styleNames = [
  'margin', 'marginLeft', 'marginRight', 'marginTop', 'marginBottom',
  'padding', 'paddingRight', 'paddingBottom', 'paddingLeft', 'paddingTop', 'paddingHorizontal', 'paddingVertical',
  'width', 'height', 'maxHeight', 'maxWidth', 'minHeight', 'minWidth', 'borderWidth', 'borderColor',
  'justifyContent', 'alignItems', 'alignSelf', 'borderRadius', 'flex', 'position', 'flexWrap', 'left', 'right',
  'bottom', 'top', 'zIndex', 'overflow', 'borderBottomColor', 'borderBottomLeftRadius', 'borderBottomRightRadius',
  'borderLeftColor', 'borderRightColor', 'borderStyle', 'borderTopColor', 'borderTopLeftRadius',
  'borderTopRightRadius', 'opacity', 'borderBottomWidth', 'borderLeftWidth', 'borderRightWidth', 'borderTopWidth',
] as const;
/**
 * Typed as a set of strings so that any property name can be tested against it.
 */
const isStyleName = new Set<string>(styleNames);

type Shadow = Pick<ViewStyle, 'shadowColor' | 'shadowOffset' | 'shadowOpacity' | 'shadowRadius' | 'elevation'>;

/**
 * The type is taken from the same list that splits the properties at run time, so a name added
 * there is both accepted and treated as style.
 */
export type BlockProps = ViewProps &
  Pick<ViewStyle, (typeof styleNames)[number]> & {
    ref?: Ref<View>;
    /** Takes the free space. */
    block?: boolean;
    border?: boolean;
    /** Colours of the navigation theme; `color` and `borderColor` go before them. */
    colorTheme?: ColorTheme;
    borderColorTheme?: ColorTheme;
    middle?: boolean;
    shadow?: boolean;
    /**
     * Merged over the default shadow, and ignored unless `shadow` is set.
     */
    shadowConfig?: Shadow;
    direction?: ViewStyle['flexDirection'];
    color?: string;
  };

/** A view with its layout in its properties. */
export function Block(props: BlockProps) {
  const { block, border, colorTheme, borderColorTheme, middle, shadow, shadowConfig, ...others } = props;
  const { direction, color, style, ...more } = others;
  const themeColor = useThemeColor(colorTheme);
  const themeBorder = useThemeColor(borderColorTheme);

  // Null and undefined are left out; otherwise `borderWidth={undefined}` would wipe out the 1 that
  // `border` sets.
  const given = Object.entries(more).filter(([name, value]) => isStyleName.has(name) && value != null);
  const rest = Object.fromEntries(Object.entries(more).filter(([name]) => !isStyleName.has(name)));
  // Later entries win, so their order matters: `block` with `flex={2}` first gives 1, then 2, and
  // `color` replaces the background from `colorTheme`. A condition that fails spreads nothing.
  const look: ViewStyle = {
    ...(block === true && { flex: 1 }),
    ...(border === true && { borderWidth: 1, borderColor: '#bbb' }),
    ...(themeColor && { backgroundColor: themeColor }),
    ...(themeBorder && { borderColor: themeBorder }),
    ...(middle && { alignItems: 'center' }),
    ...(shadow && { ...defaultShadow, ...shadowConfig }),
    ...(direction && { flexDirection: direction }),
    ...(color && { backgroundColor: color }),
    ...Object.fromEntries(given),
  };
  return <View {...rest} style={[look, style]} />;
}

const defaultShadow: Shadow = {
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.25,
  shadowRadius: 3.84,
  elevation: 5,
};
