import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { postChatBot } from '@/network/calls/outside';
import { isIos } from '@/platform/device';

import { ChatList, type ChatState } from './ChatList';
import { Composer } from './Composer';
import type { Message } from './Message';
import { Welcome } from './Welcome';

/** Questions to the university's answer service. The conversation is forgotten when the screen closes. */
export default function ChatScreen() {
  const { bottom } = useSafeAreaInsets();
  // The newest first.
  const [messages, setMessages] = useState<Message[]>([]);
  const [state, setState] = useState<ChatState>('ready');

  const add = (text: string, isOwn: boolean) =>
    setMessages((others) => [{ _id: others.length, text, isOwn, createdAt: new Date() }, ...others]);

  const answer = async (question: string) => {
    setState('waiting');
    const text = (await postChatBot(question))?.data?.answer_chatbot;
    if (text) add(text, false);
    setState(text ? 'ready' : 'failed');
  };
  const ask = (question: string) => {
    add(question, true);
    void answer(question);
  };
  const askAgain = () => void answer(messages[0]!.text);

  return (
    // On Android the whole app makes room. The keyboard covers what the composer leaves free for the phone's own bar.
    <KeyboardAvoidingView enabled={isIos} behavior="padding" keyboardVerticalOffset={-bottom} style={styles.fill}>
      <ScreenFrame title={translate('tavlo:Chat_bot')}>
        {messages.length ? <ChatList messages={messages} state={state} onRetry={askAgain} /> : <Welcome />}
        <Composer isDisabled={state === 'waiting'} onSend={ask} />
      </ScreenFrame>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
