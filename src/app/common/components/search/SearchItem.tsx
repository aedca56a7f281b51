/*
 * Draws the search bar over a screen and a dark backdrop behind it, both driven by the state that
 * `useListSearch` holds. Typing goes through `change` into that state and comes back as `text` for
 * the field and `typed` for the list. Closing happens in two steps: `isOpen` turns false at once
 * and starts the slide, and the bar is unmounted when the slide's time is over.
 */
import { useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, type TextInput as Field, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import { TextInput } from '@/library/libcomponents/textInput/TextInput';
import { KitIcon } from '@/platform/kit/icons';
import { heedNextPress } from '@/platform/kit/ownPress';
import { PlainPressable, Pressable } from '@/platform/kit/Pressable';
import { SlideFromTop } from '@/platform/kit/SlideFromTop';
import { Text } from '@/platform/kit/Text';

import { useStatusBarHeight } from '../screen/CustomStatusBar';
import type { ListSearch } from './useListSearch';

/**
 * In milliseconds, for the slide and for the timer that unmounts the bar. The two must agree: a
 * shorter timer would take the bar away while it is still moving.
 */
const SLIDE = 500;

/** The search bar of a list. It slides over the header; the frame closes it when something below is pressed. */
export function SearchItem({ search }: { search: ListSearch }) {
  const { isOpen, typed, close } = search;
  // The bar stays until it has slid out.
  const [isThere, setIsThere] = useState(isOpen);
  // Set while rendering, so that React renders again before it shows anything and the bar is there
  // from the start of the slide. The check of `isThere` keeps this from looping.
  if (isOpen && !isThere) setIsThere(true);
  useEffect(() => {
    if (isOpen) return undefined;
    const timer = setTimeout(() => setIsThere(false), SLIDE);
    // Opening again within the 500 ms drops the timer, which would otherwise remove a bar that is
    // in use.
    return () => clearTimeout(timer);
  }, [isOpen]);

  // The backdrop takes presses only while nothing is searched for. Once `typed` has a value it
  // goes, so that the found rows can be seen and pressed, and `ScreenFrame` closes the bar on such
  // a press.
  return (
    <>
      {isOpen && !typed && (
        <PlainPressable testID="backdrop" accessible={false} tabIndex={-1} style={styles.backdrop} onPress={close} />
      )}
      <SlideFromTop isOpen={isOpen} duration={SLIDE}>
        {isThere && <Bar search={search} />}
      </SlideFromTop>
    </>
  );
}

/**
 * Keeps no text of its own, so unmounting loses nothing: after `close` the next opening shows the
 * old text, after `cancel` an empty field.
 */
function Bar({ search: { isOpen, text, placeholder, change, close, cancel } }: { search: ListSearch }) {
  const { black0, blueLight, grayba } = ThemeResources.colors;
  // The bar covers the status bar too, and its row is aligned to the bottom, below the clock and
  // signs.
  const height = HEIGHT(100) + useStatusBarHeight();
  const field = useRef<Field>(null);
  // Opened again while it slides out, it is still there.
  useEffect(() => {
    // `autoFocus` works on mounting alone, which doesn't happen again when the bar is reopened
    // during its slide.
    if (isOpen) field.current?.focus();
  }, [isOpen]);
  const clear = () => {
    // Empties the field but leaves the bar open, unlike `cancel`, and gives the focus back for the
    // next words.
    change('');
    field.current?.focus();
  };
  return (
    <View style={[styles.bar, { height }]}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.row}>
        <TextInput
          ref={field}
          autoFocus
          accessibilityLabel={placeholder}
          value={text}
          // The next name replaces the last one.
          selectTextOnFocus
          onChangeText={(typed) => {
            // What is found may come up in the place of the sign that was pressed.
            heedNextPress();
            // This `typed` is the raw text of the field. The one in `search` is derived from it by
            // `searchedFor`.
            change(typed);
          }}
          placeholder={placeholder}
          placeholderTextColor={grayba}
          returnKeyType="search"
          onSubmitEditing={close}
          hasAnimation={false}
          styleView={styles.field}
          styleInput={styles.input}
          leftChildren={<VectorIcon icon="search_normal" size={WIDTH(20)} color={black0} />}
          rightChildren={text !== '' && <ClearButton onPress={clear} />}
        />
        <Pressable hitSlop={12} onPress={cancel}>
          <Text fontWeight="500" color={blueLight}>
            {translate('tavlo:Cancel')}
          </Text>
        </Pressable>
      </View>
    </View>
  );
}

const ClearButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable accessibilityLabel="Xoá chữ" hitSlop={10} style={styles.clear} onPress={onPress}>
    <KitIcon name="cross" size={WIDTH(12)} color="#ABABAB" />
  </Pressable>
);

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, zIndex: 2, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  bar: {
    justifyContent: 'flex-end',
    paddingHorizontal: WIDTH(16),
    paddingBottom: HEIGHT(8),
    backgroundColor: '#F8F9FF',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  field: {
    width: WIDTH(295),
    height: HEIGHT(40),
    paddingLeft: WIDTH(12),
    borderWidth: 0,
    backgroundColor: ThemeResources.colors.white,
  },
  // Alone on its bar, the field needs no ring.
  input: { height: HEIGHT(40), outlineStyle: 'solid', outlineWidth: 0 },
  clear: {
    width: WIDTH(20),
    height: WIDTH(20),
    marginRight: WIDTH(8),
    borderWidth: 1,
    borderColor: '#ABABAB',
    borderRadius: WIDTH(10),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
