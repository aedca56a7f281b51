/*
 * Draws a field that shows the current choice and, while open, a modal with the list of options. A
 * press on the field calls open, which first renders the list unseen; the layouts of the list and
 * of the area around it supply the measurements for place, and only then does the list become
 * visible. A tap on a row goes through onPressItem into picked, from which the field's text, its
 * colour and the rows' marks are derived.
 */
import type { ReactNode } from 'react';
import {
  FlatList,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { FadeIn, FadeOut, type DerivedValue, useDerivedValue, withTiming } from 'react-native-reanimated';

import { ThemeResources } from '@/core/theme/resources';
import { sizeScale, WIDTH } from '@/core/utils/sizing';
import { KitIcon } from '@/platform/kit/icons';
import { PlainPressable } from '@/platform/kit/Pressable';
import { colorOf } from '@/platform/kit/theme';

import { Modal } from '../modal/Modal';
import { Text } from '../text/Text';
import { DropDownItem, type RowLook } from './DropDownItem';
import { describe, valueOf } from './selection';
import { useOpenList } from './useOpenList';
import { type ChoiceProps, usePicked } from './usePicked';

/**
 * ChoiceProps is a union told apart by multiple: when that is true, defaultValue and onChangeItem
 * deal in lists, otherwise in a single string.
 */
export type DropDownProps = ChoiceProps &
  Pick<PressableProps, 'onFocus' | 'onBlur' | 'accessibilityLabel'> &
  RowLook & {
    placeHolder?: string;
    /** Stands for two or more choices; "%d" becomes their number. */
    multipleText?: string;
    /**
     * Called when the modal reports that it is shown, not at the press itself.
     */
    onOpen?: () => void;
    onClose?: () => void;
    disabled?: boolean;
    showArrow?: boolean;
    /** Draws the arrow; its value goes from 0 to 1 as the list opens. */
    renderArrow?: (opening: DerivedValue<number>) => ReactNode;
    arrowColor?: string;
    containerDropDownStyle?: StyleProp<ViewStyle>;
    style?: StyleProp<ViewStyle>;
    containerStyle?: StyleProp<ViewStyle>;
    /**
     * Applies to the field's text whether that is a choice or the placeholder, and a colour in it
     * wins over the computed one.
     */
    placeholderStyle?: StyleProp<TextStyle>;
    dropDownStyle?: StyleProp<ViewStyle>;
  };

/** A one-line field whose options open in a list right below or above it. */
export function DropDown(props: DropDownProps) {
  const {
    data,
    placeHolder = 'Chọn',
    multipleText = '%d - Đã chọn',
    disabled,
    onOpen,
    onClose,
    onFocus,
    onBlur,
  } = props;
  const { showArrow = true, renderArrow, arrowColor = 'black', accessibilityLabel } = props;
  const { isOpen, open, close, place, fieldRef, areaRef, onAreaLayout, onListLayout } = useOpenList();
  // Takes the props whole, so that multiple keeps its tie to the types of defaultValue and
  // onChangeItem. It also gets close: a tap in single mode closes the list, while in multiple mode
  // the list stays open.
  const [picked, onPressItem] = usePicked(props, close);
  // Becomes the height of the area inside the modal, so a new window height lays that area out
  // again and onAreaLayout measures the field anew.
  const { height } = useWindowDimensions();

  // With the default text, three chosen values give "3 - Đã chọn". The placeholder also stands in
  // for a single value that no option has.
  const text = describe(picked, data, multipleText) ?? placeHolder;
  // An empty single choice is [''] and not [], so the length alone would not tell; some(Boolean)
  // is false for both.
  const color = colorOf(picked.some(Boolean) ? 'black' : 'gray.500');
  const { customTickIcon, labelStyle, activeLabelStyle, containerStyleItem, activeItemStyle } = props;
  const look = { customTickIcon, labelStyle, activeLabelStyle, containerStyleItem, activeItemStyle };

  return (
    <View style={props.containerDropDownStyle}>
      <PlainPressable
        ref={fieldRef}
        accessibilityRole="combobox"
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={{ text }}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={open}
        onFocus={onFocus}
        onBlur={onBlur}
        style={({ pressed }) => [
          styles.field,
          place && (place.opensUp ? styles.fieldBelow : styles.fieldAbove),
          props.style,
          pressed && styles.pressed,
        ]}
      >
        <View style={[styles.content, props.containerStyle]}>
          <Text numberOfLines={1} style={[styles.text, { color }, props.placeholderStyle]}>
            {text}
          </Text>
          {showArrow &&
            (renderArrow ? (
              <CustomArrow isOpen={isOpen} render={renderArrow} />
            ) : (
              <KitIcon name="chevronDown" size={WIDTH(22)} color={arrowColor} />
            ))}
        </View>
      </PlainPressable>
      <Modal
        isVisible={isOpen}
        backdropColor="transparent"
        entering={FadeIn.duration(0)}
        exiting={FadeOut.duration(0)}
        onModalShow={onOpen}
        onModalHide={onClose}
        onBackdropPress={close}
        onBackButtonPress={close}
        style={styles.fromTop}
      >
        <View ref={areaRef} style={{ height }} pointerEvents="box-none" onLayout={onAreaLayout}>
          <View style={[styles.place, place ? place.style : styles.unplaced]}>
            <FlatList
              data={data}
              extraData={picked}
              keyExtractor={(_, i) => String(i)}
              renderItem={({ item }) => (
                <DropDownItem
                  item={item}
                  multiple={props.multiple}
                  selected={picked.includes(valueOf(item))}
                  onPressItem={onPressItem}
                  {...look}
                />
              )}
              initialNumToRender={12}
              showsVerticalScrollIndicator={false}
              onLayout={onListLayout}
              style={[styles.list, props.dropDownStyle, place?.opensUp ? styles.roundTop : styles.roundBottom]}
            />
          </View>
        </View>
      </Modal>
    </View>
  );
}

/**
 * A component of its own because it calls a hook, which DropDown could not do under the condition
 * that renderArrow is given.
 */
function CustomArrow({ isOpen, render }: { isOpen: boolean; render: (opening: DerivedValue<number>) => ReactNode }) {
  return render(useDerivedValue(() => withTiming<number>(isOpen ? 1 : 0), [isOpen]));
}

const line = StyleSheet.hairlineWidth;
/**
 * The field's borders are there from the start but transparent, so opening the list changes their
 * colour and not the field's height. The unplaced style hides by opacity because the list has to
 * be laid out to report its height.
 */
const styles = StyleSheet.create({
  field: { borderTopWidth: line, borderBottomWidth: line, borderColor: 'transparent' },
  fieldAbove: { borderBottomColor: '#bbb', borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  fieldBelow: { borderTopColor: '#bbb', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  pressed: { opacity: 0.8 },
  content: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, fontFamily: ThemeResources.fonts.BeVietnamProRegular },
  fromTop: { justifyContent: 'flex-start' },
  place: { position: 'absolute' },
  unplaced: { opacity: 0 },
  list: {
    maxHeight: sizeScale(250),
    paddingHorizontal: sizeScale(5),
    backgroundColor: '#FFFFFF',
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)',
  },
  roundTop: { borderTopLeftRadius: 3, borderTopRightRadius: 3 },
  roundBottom: { borderBottomLeftRadius: 3, borderBottomRightRadius: 3 },
});
