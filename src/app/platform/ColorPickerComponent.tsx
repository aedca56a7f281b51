import { useState } from 'react';
import { StyleSheet } from 'react-native';
import ColorPicker, { BrightnessSlider, Panel3 } from 'reanimated-color-picker';

type Props = {
  /** Where it starts. It keeps the colour itself from then on; with another `key` it starts anew. */
  defaultValue: string;
  /** Called all along a drag, with a text such as "#1b93cf". */
  onChangeColor?: (color: string) => void;
};

/** A colour wheel with a slider for the brightness beside it. */
export function ColorPickerComponent({ defaultValue, onChangeColor }: Props) {
  // Given back its own colours, the wheel would move against the finger.
  const [start] = useState(defaultValue);
  return (
    <ColorPicker
      value={start}
      thumbSize={20}
      sliderThickness={20}
      boundedThumb
      enableColorAnnouncements={false}
      style={styles.picker}
      onChangeJS={({ hex }) => onChangeColor?.(hex)}
    >
      <Panel3 accessibilityLabel="Màu" accessibilityHint="" style={styles.wheel} />
      <BrightnessSlider accessibilityLabel="Độ sáng" accessibilityHint="" vertical style={styles.slider} />
    </ColorPicker>
  );
}

const styles = StyleSheet.create({
  picker: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 28, paddingVertical: 12 },
  wheel: { width: 240 },
  slider: { height: 240 },
});
