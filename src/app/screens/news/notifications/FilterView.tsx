/*
 * Draws the bar above a notification list, with a time choice that folds out below it, a button to
 * mark all as read, and a mute button. The chosen time and the reading of notifications belong to
 * the parent: presses go up through the two callbacks, and the new choice comes back down as
 * `filter`. Whether the choices are unfolded is kept here. Muting goes past the parent altogether,
 * as `MuteButton` reads and writes it through `isMuted`, `mute` and `unmute`, and holds a copy in
 * state so that the bell is redrawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SelectActionSheet } from '@/common/components/picker/SelectActionSheet';
import { ARRAY_FILTER, MUTE_NOTIFICATION_OPTIONS, UNMUTE_NOTIFICATION_OPTIONS } from '@/core/constants/news';
import { ThemeResources } from '@/core/theme/resources';
import { isMuted, mute, unmute } from '@/core/utils/muting';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import type { GlyphKey } from '@/icons/glyphs';
import { VectorIcon } from '@/icons/VectorIcon';
import { Collapse } from '@/platform/kit/Collapse';
import { IconButton } from '@/platform/kit/IconButton';
import { KitIcon } from '@/platform/kit/icons';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

type Props = {
  /** The position of the choice in `ARRAY_FILTER`. */
  filter: number;
  onChangeTimeFilter: (filter: number) => void;
  /**
   * Reports just the press. `ThongBao` asks for confirmation before it sends anything.
   */
  onReadAllNotif: () => void;
};

/** The bar above the notifications: chooses a time, marks all as read, and mutes new ones on this phone. */
export function FilterView({ filter, onChangeTimeFilter, onReadAllNotif }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <Pressable aria-expanded={isOpen} hitSlop={0} baseStyle={styles.choice} onPress={() => setIsOpen(!isOpen)}>
          <VectorIcon icon="filter" size={WIDTH(20)} color={INK} />
          <Text fontWeight="500" numberOfLines={1} style={styles.label}>
            {ARRAY_FILTER[filter]}
          </Text>
          <KitIcon name={isOpen ? 'chevronUp' : 'chevronDown'} />
        </Pressable>
        <Sign icon="task_square" label="Đánh dấu tất cả đã đọc" onPress={onReadAllNotif} />
        <MuteButton />
      </View>
      <Collapse isOpen={isOpen}>
        <SelectModeView
          filter={filter}
          onChange={(chosen) => {
            // The parent keeps the choice, so the bar shows the new label once `filter` comes back
            // changed. Folding up is this component's own part.
            onChangeTimeFilter(chosen);
            setIsOpen(false);
          }}
        />
      </Collapse>
    </View>
  );
}

/**
 * The position in `ARRAY_FILTER` is the value that travels, not the label: a press on the third
 * row reports 2, and the bar then shows `ARRAY_FILTER[2]`. Reordering the labels therefore changes
 * what each choice asks for in `createdWithin`. Labels serve as keys and must differ.
 */
const SelectModeView = ({ filter, onChange }: { filter: number; onChange: (filter: number) => void }) =>
  ARRAY_FILTER.map((label, index) => (
    <Pressable
      key={label}
      accessibilityRole="radio"
      aria-checked={index === filter}
      hitSlop={0}
      baseStyle={styles.option}
      onPress={() => onChange(index)}
    >
      <Text style={styles.label}>{label}</Text>
      {index === filter && <KitIcon name="check" color="primary.500" />}
    </Pressable>
  ));

function MuteButton() {
  // `isMuted` is passed uncalled, so React runs it once, for the first render. After that the
  // state is a copy that must be set by hand.
  const [isSilent, setIsSilent] = useState(isMuted);
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    // The muted time may have run out since the last look, so the copy is read again before the
    // sheet chooses its title and options by it.
    setIsSilent(isMuted());
    setIsOpen(true);
  };
  const choose = (minutes: number) => {
    // A value of 0 unmutes; any other goes to `mute` as minutes. An option that is meant to mute
    // must therefore not have the value 0.
    if (minutes) mute(minutes);
    else unmute();
    // Asks again instead of assuming the outcome, so that the stroke across the bell shows what
    // was really stored.
    setIsSilent(isMuted());
    setIsOpen(false);
  };
  const title = isSilent ? 'Thông báo đã được tắt' : 'Tắt thông báo cho ứng dụng';
  const options = isSilent ? UNMUTE_NOTIFICATION_OPTIONS : MUTE_NOTIFICATION_OPTIONS;
  return (
    <View>
      <Sign icon="notification" label={title} onPress={open} />
      {isSilent && <View style={styles.stroke} />}
      <SelectActionSheet
        isOpen={isOpen}
        title={title}
        note={isSilent ? undefined : 'Hết giờ, thông báo có lại khi bạn mở ứng dụng.'}
        data={options.map((option) => ({ label: option.title, value: option.value }))}
        onChange={choose}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
}

const Sign = ({ icon, label, onPress }: { icon: GlyphKey; label: string; onPress: () => void }) => (
  <IconButton
    icon={<VectorIcon icon={icon} size={WIDTH(22)} color={INK} />}
    accessibilityLabel={label}
    onPress={onPress}
  />
);

/**
 * Must stand above `styles`, which reads it as soon as the module loads. The components use it
 * only when they are drawn, so they may come first.
 */
const INK = ThemeResources.colors.secondaryColor;

const styles = StyleSheet.create({
  bar: { backgroundColor: ThemeResources.colors.white, ...ThemeResources.themes.shadowOffset },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: WIDTH(16), paddingRight: WIDTH(6) },
  choice: { flex: 1, minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: WIDTH(8) },
  label: { flexShrink: 1 },
  option: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: WIDTH(16),
    paddingVertical: HEIGHT(8),
  },
  // Crosses the bell out.
  stroke: {
    position: 'absolute',
    left: 10,
    top: 21,
    width: 24,
    height: 2,
    borderRadius: 1,
    backgroundColor: INK,
    transform: [{ rotate: '45deg' }],
    pointerEvents: 'none',
  },
});
