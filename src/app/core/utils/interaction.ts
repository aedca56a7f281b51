import { Alert } from '@/platform/alert';

import { translate } from '../i18n/translate';
import { popupActions, type ViewerImage, viewImageActions } from '../store/overlaySlices';
import { dispatch } from '../store/RXStore';
import { showToast, type ToastOptions } from '../toast/toastRef';

const nothing = () => {};

/** Tells something in a dialog with one button; the handler runs after it has closed. */
export const popupOk = (title: string, content: string, onPress = nothing) =>
  dispatch(popupActions.setPopupOK({ isVisible: true, title, content, onPress, type: true }));

/** Asks something in a dialog with Cancel and Agree. */
export const popupCancel = (title: string, content = '', onPress = nothing, onPressCancel = nothing) =>
  dispatch(popupActions.setPopupCancel({ isVisible: true, title, content, onPress, onPressCancel, type: false }));

type ButtonStyle = 'default' | 'cancel' | 'destructive';

/** Asks something in the system's own dialog, which only its two buttons close. */
export const FuntionAler = (
  title: string,
  message?: string,
  onCancel?: () => void,
  onAgree?: () => void,
  cancelText?: string,
  agreeText?: string,
  cancelStyle?: ButtonStyle,
  agreeStyle?: ButtonStyle,
) =>
  Alert.alert(
    title,
    message,
    [
      { text: cancelText || translate('tavlo:Cancel'), onPress: onCancel, style: cancelStyle },
      { text: agreeText || translate('tavlo:Agree'), onPress: onAgree, style: agreeStyle },
    ],
    { cancelable: false },
  );

const notice = (type: ToastOptions['type']) => (msg?: string) => {
  if (msg) showToast({ msg, type });
};
export const showToastError = notice('error');
export const showToastWarn = notice('warning');
export const showToastSuccess = notice('success');

export const showImage = (image: ViewerImage[], index?: number) =>
  dispatch(viewImageActions.setviewImage({ isVisible: true, image, index }));
