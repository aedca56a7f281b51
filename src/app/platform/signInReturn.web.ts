import { maybeCompleteAuthSession } from 'expo-web-browser';

import { Alert } from './alert';

const POPUP = 'provider';

/** True when this page is the popup that the provider sent back: it hands its answer to the app and closes. */
export function takeSignInAnswer() {
  if (window.opener && maybeCompleteAuthSession().type === 'success') return true;
  // Where the app's own page was closed, the app goes on in here, and the next sign-in mustn't take this for its popup.
  window.name = '';
  return false;
}

function openPopup() {
  const place = `left=${(screen.width - 500) / 2},top=${(screen.height - 650) / 2}`;
  return window.open('', POPUP, `width=500,height=650,${place}`);
}

/** One press opens one window: what needs another, or was blocked, asks for another press. */
const askToOpen = () =>
  new Promise<Window | null | undefined>((resolve) => {
    Alert.alert('Thông báo', 'Trình duyệt đã chặn cửa sổ của hệ thống đăng nhập.', [
      { text: 'Đóng', style: 'cancel', onPress: () => resolve(undefined) },
      { text: 'Mở cửa sổ', onPress: () => resolve(openPopup()) },
    ]);
  });

/**
 * Safari opens a window only in answer to a press, and the provider's address takes a moment to work out. So the window
 * opens empty at once, and the page comes into it by its name. Gives nothing when the person doesn't want the window.
 */
export async function onTop<Answer>(show: (options: object) => Promise<Answer>) {
  const popup = openPopup() ?? (await askToOpen());
  if (popup === undefined) return undefined;
  try {
    return await show({ windowName: POPUP });
  } catch (error) {
    popup?.close();
    throw error;
  }
}
