import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type GlyphKey } from '@/icons/glyphs';
import { VectorIcon } from '@/icons/VectorIcon';
import { Center } from '@/platform/kit/Box';
import { IconButton } from '@/platform/kit/IconButton';
import { Pressable } from '@/platform/kit/Pressable';
import { Spinner } from '@/platform/kit/Spinner';
import { Text } from '@/platform/kit/Text';
import type { ColorToken } from '@/platform/kit/theme';

type Props = {
  /** Somebody isn't marked yet. */
  enableCheckAll: boolean;
  isCheckingAll: boolean;
  onCheckAll: () => void;
  onOpen: () => void;
};

/** As long as people press twice or three times without a look, in milliseconds. */
const BLIND = 600;

/** What can be done with the attendance as a whole, behind a floating button. */
export function ViewStagger({ enableCheckAll, isCheckingAll, onCheckAll, onOpen }: Props) {
  const [isUnfolded, setIsUnfolded] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const turnedAt = useRef(0);
  useEffect(() => {
    turnedAt.current = performance.now();
  }, [isUnfolded]);
  const turn = () => {
    // Folded again by the second half of a double press, it would leave the next press to the row below.
    if (!isUnfolded || performance.now() - turnedAt.current > BLIND) setIsUnfolded(!isUnfolded);
  };
  // The entry itself would lie on a student's row.
  const isBusy = isCheckingAll && !isUnfolded;
  const foldAnd = (act: () => void) => () => {
    setIsUnfolded(false);
    act();
  };
  return (
    <View style={[styles.menu, { bottom: 32 + bottom }]}>
      {isUnfolded && (isCheckingAll || enableCheckAll) && (
        <Action
          icon="task_square"
          label="Có mặt tất cả"
          color="indigo.500"
          delay={30}
          isBusy={isCheckingAll}
          onPress={foldAnd(onCheckAll)}
        />
      )}
      {isUnfolded && (
        <Action icon="next" label="Kết thúc điểm danh" color="yellow.600" delay={0} onPress={foldAnd(onOpen)} />
      )}
      <IconButton
        icon={
          isBusy ? (
            <Spinner color="white" />
          ) : (
            <VectorIcon icon={isUnfolded ? 'add' : 'more'} color="white" style={isUnfolded && styles.cross} />
          )
        }
        accessibilityLabel="Chức năng điểm danh"
        aria-expanded={isUnfolded}
        aria-busy={isBusy}
        bg="cyan.500"
        style={styles.button}
        onPress={turn}
      />
    </View>
  );
}

type ActionProps = {
  icon: GlyphKey;
  label: string;
  color: ColorToken;
  delay: number;
  isBusy?: boolean;
  onPress: () => void;
};

/** Takes presses at its full size from the start: a quick one would reach the row below what is still growing. */
const Action = ({ icon, label, color, delay, isBusy = false, onPress }: ActionProps) => (
  <Animated.View exiting={ZoomOut.duration(100)}>
    <Pressable accessibilityLabel={label} aria-busy={isBusy} isDisabled={isBusy} onPress={onPress}>
      <Animated.View entering={ZoomIn.springify().delay(delay)} style={styles.action}>
        <Text fontSize="xs" fontWeight="500" style={styles.label}>
          {label}
        </Text>
        <Center bg={color} style={styles.button}>
          {isBusy ? <Spinner color="white" /> : <VectorIcon icon={icon} color="white" />}
        </Center>
      </Animated.View>
    </Pressable>
  </Animated.View>
);

const shadow = '0 4px 12px rgba(0, 0, 0, 0.2)';

const styles = StyleSheet.create({
  menu: { position: 'absolute', right: 16, alignItems: 'flex-end', gap: 12, pointerEvents: 'box-none' },
  action: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: 'white',
    boxShadow: shadow,
    overflow: 'hidden',
  },
  button: { width: 52, height: 52, borderRadius: 26, boxShadow: shadow },
  cross: { transform: [{ rotate: '45deg' }] },
});
