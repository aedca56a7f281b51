import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { type ReactNode, useEffect, useLayoutEffect, useSyncExternalStore } from 'react';

import { translate } from '@/core/i18n/translate';
import { navigationRef } from '@/core/navigation/navigation';
import { noPopup, popupActions } from '@/core/store/overlaySlices';
import { dispatch, getState } from '@/core/store/RXStore';
import { popupCancel } from '@/core/utils/interaction';
import { holdNotifications, openWhenFree } from '@/platform/holdNotifications';
import { comeIntoSight } from '@/platform/kit/ownPress';

import { type UnsavedWork, useScreenWork, workOf } from './unsavedWork';

/**
 * Stands around every screen. Whatever would take the screen away (header, back key, a tapped notification) waits for
 * the person's answer while something on it would be lost.
 */
export function LeaveGuard({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const work = workOf(navigation);
  const isHeld = useSyncExternalStore(work.subscribe, work.question) !== undefined;
  usePreventRemove(isHeld, ({ data: { action } }) =>
    ask(work, () => navigationRef.dispatch(action), action.type === 'GO_BACK'),
  );

  // iOS would let a swiped screen go and bring it back.
  useEffect(() => {
    if (!isHeld) return undefined;
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [navigation, isHeld]);

  useEffect(() => {
    const stop = work.subscribe(() => follow(work));
    return () => {
      stop();
      // The session has ended, or the screen has been left by itself. An answer on its way still counts.
      if (question?.work === work && (isOpen(question) || question.endsWithScreen)) forget();
    };
  }, [work]);

  // A press that comes just after this may have been meant for the screen below.
  useLayoutEffect(comeIntoSight, []);
  return children;
}

/** For a window that holds its screen's only form: whatever closes it asks first, too, while something would be lost. */
export function useGuardedClosing() {
  const work = useScreenWork();
  return (close: () => void) => () => ask(work, close, true);
}

/** While this is so, a tapped notification needs no question of its own: it takes the place of what was asked for. */
export const isAskingToLeave = () => !!question && isOpen(question);

type Question = {
  work: UnsavedWork;
  leave: () => void;
  /** Nothing is left to do once the screen has gone. */
  endsWithScreen: boolean;
  onAgree: () => void;
  onCancel: () => void;
};

/** There is one for all screens: the newest thing that was asked for counts. */
let question: Question | undefined;
/** The person has agreed, which holds for all screens that go. */
let isAgreed = false;

function ask(work: UnsavedWork, leave: () => void, endsWithScreen: boolean) {
  const text = work.question();
  // What the guard heard while its screen was covered may be out of date.
  if (isAgreed || !text) {
    leave();
    return;
  }
  // A press is heard only a moment later. By then something newer may have been asked for.
  const unlessNewer = (act: () => void) => () => {
    if (question !== asked) return;
    question = undefined;
    act();
  };
  const asked: Question = {
    work,
    leave,
    endsWithScreen,
    onCancel: unlessNewer(() => {}),
    onAgree: unlessNewer(() => {
      isAgreed = true;
      try {
        leave();
      } finally {
        isAgreed = false;
      }
    }),
  };
  question = asked;
  show(asked, text);
  if (endsWithScreen) return;
  // A message, such as that of a save, may take the question's place. Once it was read, this asks again if need be. The
  // hold lasts until the dialog has its own.
  holdNotifications()();
  openWhenFree(() => {
    if (question === asked && getState('popup').isVisible === false) ask(work, leave, endsWithScreen);
  });
}

const show = ({ onAgree, onCancel }: Question, text: string) =>
  popupCancel(translate('tavlo:Notice_t'), text, onAgree, onCancel);

/** False from the press of a button, which is heard only a moment later. */
const isOpen = ({ onAgree }: Question) => getState('popup').onPress === onAgree;

/** Keeps an open question true to what would be lost. Once that is saved, what was asked for happens. */
function follow(work: UnsavedWork) {
  if (question?.work !== work || !isOpen(question)) return;
  const text = work.question();
  if (text) {
    show(question, text);
    return;
  }
  const { leave } = question;
  forget();
  if (!work.hasFailed) leave();
}

function forget() {
  if (question && isOpen(question)) dispatch(popupActions.setPopupCancel(noPopup));
  question = undefined;
}
