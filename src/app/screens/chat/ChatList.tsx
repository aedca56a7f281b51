/*
 * Draws a conversation in an inverted list: index 0, the newest message, is at the foot, and the
 * list's header lies below it. The header therefore holds what follows the newest question, either
 * the typing dots or the offer to retry. Scroll offsets count upwards from the foot, and both the
 * button and a new message of one's own lead back to offset 0.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ThemeResources } from '@/core/theme/resources';
import { formatDate } from '@/core/utils/dateText';
import { WIDTH } from '@/core/utils/sizing';
import { IconButton } from '@/platform/kit/IconButton';
import { KitIcon } from '@/platform/kit/icons';

import { ChatMessage, DayLine, type Message } from './Message';
import { Typing } from './Typing';

/** What became of the newest question. */
export type ChatState = 'ready' | 'waiting' | 'failed';

/**
 * The messages must come newest first; scrolling and the day lines rely on it.
 */
type Props = { messages: Message[]; state: ChatState; onRetry: () => void };

/**
 * Offset beyond which the button to the foot appears; at exactly 200 it is still hidden.
 */
const FAR = 200;

/** The newest message stands at the foot, from where the list begins. */
export function ChatList({ messages, state, onRetry }: Props) {
  const list = useRef<FlatList<Message>>(null);
  const [isFarUp, setIsFarUp] = useState(false);
  const toFoot = () => list.current?.scrollToOffset({ offset: 0 });

  const newest = messages[0];
  // Runs when the newest message is another object, not when only the state changes. An answer
  // doesn't scroll, so whoever reads further up stays there.
  useEffect(() => {
    if (newest?.isOwn) toFoot();
  }, [newest]);

  // The next index is the older message. With Tuesday, Tuesday, Monday at 0, 1 and 2, lines stand
  // above 1 and 2; the oldest has nothing to compare with and gets one too.
  const isFirstOfDay = (index: number) =>
    formatDate(messages[index]?.createdAt) !== formatDate(messages[index + 1]?.createdAt);
  return (
    <View style={styles.area}>
      <FlatList
        ref={list}
        inverted
        data={messages}
        keyExtractor={({ _id }) => String(_id)}
        renderItem={({ item, index }) => (
          <View>
            {isFirstOfDay(index) && <DayLine date={item.createdAt} />}
            <ChatMessage {...item} />
          </View>
        )}
        ListHeaderComponent={
          <>
            {state === 'waiting' && <Typing />}
            {state === 'failed' && <NotLoaded what="Câu trả lời" onRetry={onRetry} />}
          </>
        }
        onScroll={({ nativeEvent }) => setIsFarUp(nativeEvent.contentOffset.y > FAR)}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      />
      {isFarUp && (
        <IconButton
          icon={<KitIcon name="chevronDown" color="black" />}
          accessibilityLabel="Đến tin nhắn mới nhất"
          style={styles.toFoot}
          onPress={toFoot}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { paddingHorizontal: WIDTH(16), paddingVertical: 8 },
  toFoot: {
    position: 'absolute',
    right: WIDTH(16),
    bottom: 12,
    backgroundColor: ThemeResources.colors.white,
    ...ThemeResources.themes.shadowGray,
  },
});
