import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect, useRef, useState } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { subscribeEvent } from '@/core/eventBus';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';

import { FORM_REFUSED, type WrongField, WrongFields } from '../fields/wrongFields';
import { PageScroll } from './PageScroll';
import { useWholeField } from './useWholeField';

/**
 * The scrolling part of a screen with a form. The field that is being filled in stays above the keyboard, and a form
 * that can't be sent yet leads to the first field that is to blame.
 */
export function FormScroll({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { list, content, wrongFields } = useFirstWrongField();
  const onFocus = useWholeField(list, content);
  return (
    <PageScroll
      ref={list}
      automaticallyAdjustKeyboardInsets
      // On iOS the keyboard covers the button at the foot, and the one for numbers has no key that puts it away.
      keyboardDismissMode="interactive"
      contentContainerStyle={styles.page}
    >
      <View ref={content} onFocus={onFocus} style={[styles.content, style]}>
        <WrongFields value={wrongFields}>{children}</WrongFields>
      </View>
    </PageScroll>
  );
}

function useFirstWrongField() {
  const list = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const [wrongFields] = useState(() => new Set<WrongField>());
  const navigation = use(NavigationContext);

  useEffect(() => {
    const withPlace = (field: WrongField) =>
      new Promise<{ field: WrongField; y: number }>((resolve) => {
        field.box.measureLayout(
          content.current!,
          (_, y) => resolve({ field, y }),
          () => resolve({ field, y: Infinity }),
        );
      });
    const showFirst = async () => {
      const places = await Promise.all([...wrongFields].map(withPlace));
      const [first] = places.sort((a, b) => a.y - b.y);
      if (!first || first.y === Infinity) return;
      list.current?.scrollTo({ y: Math.max(first.y - HEIGHT(16), 0) });
      first.field.enter();
    };
    return subscribeEvent(FORM_REFUSED, () => {
      // A screen further down the stack may hold another form. The messages are drawn a moment later.
      if (navigation?.isFocused() !== false) setTimeout(() => void showFirst());
    });
  }, [navigation, wrongFields]);

  return { list, content, wrongFields };
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 0, paddingVertical: 0 },
  content: { paddingTop: HEIGHT(24), paddingBottom: HEIGHT(30), paddingHorizontal: WIDTH(16) },
});
