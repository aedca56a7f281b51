/*
 * Draws alerts in the browser, where the app has to show its own. `Alert.alert` passes a question
 * through `ask` to the mounted `AlertHost`, which keeps a queue and shows the first one. An answer
 * takes that question off the queue and then runs the pressed button's action.
 */
import { useEffect, useState } from 'react';
import { type AlertButton, type AlertStatic, StyleSheet, View } from 'react-native';

import { Button } from './kit/Button';
import { Dialog } from './kit/Dialog';
import { Heading, Text } from './kit/Text';
import { useBackKey } from './kit/useBackKey';
import { holdingAlert } from './holdNotifications';

type Question = { title: string; message?: string; buttons: AlertButton[] };

/**
 * The link between plain calls and React's state: `AlertHost` puts its own function here while it
 * is mounted.
 */
let ask: (question: Question) => void = () => {};

export const Alert: Pick<AlertStatic, 'alert'> = {
  alert(title, message, given) {
    // `holdingAlert` gives a list of arguments for the system's alert. Only the buttons are needed
    // here, and they are drawn even if the caller gave none.
    const [buttons] = holdingAlert(given);
    ask({ title, message, buttons });
  },
};

/** Shows one question after the other, above everything else. */
export function AlertHost() {
  const [questions, setQuestions] = useState<Question[]>([]);
  useEffect(() => {
    ask = (question) => setQuestions((waiting) => [...waiting, question]);
    return () => {
      ask = () => {};
    };
  }, []);

  const [question] = questions;
  return question ? <AlertDialog {...question} onAnswer={() => setQuestions(([, ...others]) => others)} /> : null;
}

function AlertDialog({ title, message, buttons, onAnswer }: Question & { onAnswer: () => void }) {
  const press = (button: AlertButton) => {
    // The question leaves first, so it is gone even if the action throws. An alert that the action
    // asks for joins the end of the queue.
    onAnswer();
    button.onPress?.();
  };
  // What the back key answers: the button marked `cancel`, or else a single button. With two
  // unmarked buttons, say "Yes" and "No", it chooses neither, and the question stays.
  const cancel = buttons.find(({ style }) => style === 'cancel') ?? (buttons.length === 1 ? buttons[0] : undefined);
  useBackKey(() => cancel && press(cancel));

  return (
    <View style={styles.backdrop}>
      <Dialog role="alertdialog" style={styles.card}>
        <Heading fontSize="md">{title}</Heading>
        {message ? <Text color="gray.600">{message}</Text> : null}
        <View style={styles.buttons}>
          {buttons.map((button, i) => (
            <Button
              key={i}
              variant={i < buttons.length - 1 ? 'outline' : 'solid'}
              flex={1}
              onPress={() => press(button)}
            >
              {button.text}
            </Button>
          ))}
        </View>
      </Dialog>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: 30,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  card: { width: '100%', maxWidth: 340, gap: 8, padding: 20, borderRadius: 12, backgroundColor: 'white' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
});
