/*
 * Shows a list of options and a separate cancel button in a modal that rises from the bottom. The
 * sheet keeps its own open state: a parent opens it through the ref, and it closes itself after an
 * option, a cancel or, unless told otherwise, a press on the backdrop. The callbacks only report
 * what happened.
 */
import { type ReactElement, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { translate } from '@/core/i18n/translate';

import { Button } from '../button/Button';
import { Divider } from '../divider/Divider';
import { fromBottom } from '../modal/fromBottom';
import { Modal } from '../modal/Modal';
import { Text } from '../text/Text';

export type SheetOption = { text: string };
export type ActionSheetHandle = { show: () => void; hide: () => void };

export type ActionSheetProps<Option extends SheetOption = SheetOption> = {
  ref?: Ref<ActionSheetHandle>;
  /** Their texts must differ. */
  option?: Option[];
  /**
   * Text and numbers get the sheet's own style and a divider; an element is drawn as it is. An
   * empty string or 0 shows no title.
   */
  title?: string | number | ReactElement;
  onPressOption?: (option: Option, index: number) => void;
  /** Also after the back key. */
  onPressCancel?: () => void;
  /**
   * Called even when `closeOnBackDropPress` is false and the sheet stays open.
   */
  onBackDropPress?: () => void;
  closeOnBackDropPress?: boolean;
  textCancel?: string;
  backDropColor?: string;
  /**
   * Comes after the sheet's own style, so a `paddingBottom` here replaces the one that keeps clear
   * of the screen's edge.
   */
  rootStyle?: StyleProp<ViewStyle>;
  wrapOptionStyle?: StyleProp<ViewStyle>;
  textOptionStyle?: StyleProp<TextStyle>;
  wrapCancelStyle?: StyleProp<ViewStyle>;
  textCancelStyle?: StyleProp<TextStyle>;
};

/** Offers a few actions and a way out, at the bottom edge. */
export function ActionSheet<Option extends SheetOption>(props: ActionSheetProps<Option>) {
  const { ref, option = [], title, onPressOption, onPressCancel, onBackDropPress, closeOnBackDropPress = true } = props;
  // The modal draws its backdrop at opacity 1, so the transparency must be part of this colour.
  const { textCancel = translate('tavlo:Cancel'), backDropColor = 'rgba(0,0,0,.5)' } = props;
  // The larger of this inset and 20 becomes the bottom padding: an inset of 34 gives 34, an inset
  // of 0 gives 20.
  const { bottom } = useSafeAreaInsets();
  const [isShown, setIsShown] = useState(false);
  const hide = () => setIsShown(false);
  // The empty list keeps one handle for the sheet's whole life. That works because `show` and
  // `hide` use nothing but the state setter, which never changes.
  useImperativeHandle(ref, () => ({ show: () => setIsShown(true), hide }), []);

  // Hiding comes last, so a `show` called from within `onPressCancel` is undone.
  const cancel = () => {
    onPressCancel?.();
    hide();
  };
  const pressBackdrop = () => {
    onBackDropPress?.();
    if (closeOnBackDropPress) hide();
  };
  return (
    <Modal
      {...fromBottom}
      isVisible={isShown}
      backdropColor={backDropColor}
      backdropOpacity={1}
      onBackButtonPress={cancel}
      onBackdropPress={pressBackdrop}
    >
      <View style={[styles.sheet, { paddingBottom: Math.max(bottom, 20) }, props.rootStyle]}>
        <View style={[styles.box, props.wrapOptionStyle]}>
          {!!title && <Title title={title} />}
          {option.map((item, index) => (
            <Button
              key={item.text}
              text={item.text}
              style={styles.row}
              textStyle={[styles.text, props.textOptionStyle]}
              onPress={() => {
                // Hiding comes first here, unlike in `cancel`, so an `onPressOption` that calls
                // `show` leaves the sheet open.
                hide();
                onPressOption?.(item, index);
              }}
            />
          ))}
        </View>
        <View style={[styles.box, props.wrapCancelStyle]}>
          <Button
            text={textCancel}
            style={styles.row}
            textStyle={[styles.text, styles.cancel, props.textCancelStyle]}
            onPress={cancel}
          />
        </View>
      </View>
    </Modal>
  );
}

function Title({ title }: { title: string | number | ReactElement }) {
  // Null can't get here, since the title is only drawn when it is truthy.
  if (typeof title === 'object') return title;
  return (
    <>
      <Text fontSize={15} style={styles.title}>
        {title}
      </Text>
      <Divider />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16, gap: 10 },
  box: { borderRadius: 10, backgroundColor: 'white', overflow: 'hidden' },
  title: { padding: 12, color: '#333333', textAlign: 'center' },
  row: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  text: { fontSize: 16, textAlign: 'center' },
  cancel: { color: 'rgba(255,0,0,0.8)' },
});
