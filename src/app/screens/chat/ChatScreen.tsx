import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { postChatBot } from '@/network/calls/outside';

import { ChatList } from './ChatList';
import { Composer } from './Composer';
import type { Message } from './Message';
import { Welcome } from './Welcome';

/** Questions to the university's answer service. The conversation is forgotten when the screen closes. */
export default function ChatScreen() {
  const { bottom } = useSafeAreaInsets();
  // The newest first.
  const [messages, setMessages] = useState<Message[]>([]);
  const [isWaiting, setIsWaiting] = useState(false);

  const ask = async (question: string) => {
    const _id = messages.length;
    const add = (message: Pick<Message, '_id' | 'text' | 'isOwn'>) =>
      setMessages((others) => [{ ...message, createdAt: new Date() }, ...others]);

    add({ _id, text: question, isOwn: true });
    setIsWaiting(true);
    const answer = await postChatBot(question);
    setIsWaiting(false);
    const text = answer?.data?.answer_chatbot;
    if (text) add({ _id: _id + 1, text, isOwn: false });
  };

  return (
    // The keyboard covers what the composer leaves free for the phone's own bar.
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.fill}>
      <ScreenFrame title={translate('tavlo:Chat_bot')} style={styles.toFoot}>
        {messages.length ? <ChatList messages={messages} isWaiting={isWaiting} /> : <Welcome />}
        <Composer isDisabled={isWaiting} onSend={(text) => void ask(text)} />
      </ScreenFrame>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, toFoot: { paddingBottom: 0 } });
