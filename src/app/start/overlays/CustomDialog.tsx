/*
 * Draws the popup that lies in the store and holds tapped notifications back while it shows. A
 * press clears the store first, which hides the dialog, and calls the button's callback 300 ms
 * later. Notifications are released after the same pause, so a tapped one can't open over a
 * question that is still unanswered.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { noPopup, popupActions } from '@/core/store/overlaySlices';
import { popupConfig } from '@/core/store/selectors';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Modal } from '@/library/libcomponents/modal/Modal';
import { Heading, Text } from '@/platform/kit/Text';
import { holdNotifications } from '@/platform/holdNotifications';

/** Lets the dialog leave the screen first: what a button does may open the next one. */
const AFTER_CLOSING = 300;

/** The dialog of `popupOk` and `popupCancel`. Only its buttons close it. */
export function CustomDialog() {
  // A truthy `type` leaves the agreeing button alone, and then `onPressCancel` can't be called.
  const { isVisible, title, content, onPress, onPressCancel, type: hasOneButton } = useSelector(popupConfig);
  const dispatch = useDispatch();
  useEffect(() => {
    if (!isVisible) return undefined;
    const answered = holdNotifications();
    // Runs when the dialog closes and also when it is unmounted while open, so the hold ends
    // either way.
    return () => void setTimeout(answered, AFTER_CLOSING);
  }, [isVisible]);
  if (!isVisible) return null;

  const closeAnd = (callback?: () => void) => () => {
    dispatch(popupActions.setPopupCancel(noPopup));
    // The callback mustn't come later than the release of notifications: a form that was agreed to
    // be sent has to start sending before a waiting notification takes its screen away. `callback`
    // was read when the buttons were drawn, so clearing the store doesn't lose it.
    setTimeout(() => callback?.(), AFTER_CLOSING);
  };

  return (
    <Modal isVisible>
      <View style={styles.card}>
        <Heading fontSize="md" color="black" style={styles.text}>
          {title || translate('tavlo:Notice_t')}
        </Heading>
        {!!content && (
          <Text color="gray.500" style={[styles.text, styles.message]}>
            {content}
          </Text>
        )}
        <View style={styles.buttons}>
          {!hasOneButton && (
            <BaseButtonNB
              title={translate('tavlo:Cancel')}
              variant="outline"
              width={WIDTH(140)}
              onPress={closeAnd(onPressCancel)}
            />
          )}
          <BaseButtonNB
            title={translate('tavlo:Agree')}
            borderWidth={1}
            borderColor="primary.500"
            width={WIDTH(140)}
            onPress={closeAnd(onPress)}
          />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH(343),
    alignSelf: 'center',
    paddingHorizontal: WIDTH(16),
    paddingVertical: HEIGHT(40),
    borderRadius: WIDTH(12),
    backgroundColor: 'white',
  },
  text: { textAlign: 'center' },
  message: { marginTop: 8, marginBottom: HEIGHT(8) },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
