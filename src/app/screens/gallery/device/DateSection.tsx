/*
 * Tries the date picker in its three modes. A button sets the mode, which also opens the picker;
 * confirming stores the new date, cancelling keeps the old one, and both close it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { DateTimePicker } from '@/platform/DateTimePicker';
import { Button } from '@/platform/kit/Button';
import type { DateTimeMode } from '@/platform/types';

import { Section, styles } from './Section';

export function DateSection() {
  // Undefined means closed, so no second flag can disagree with the mode. While closed, the picker
  // is given 'date'.
  const [mode, setMode] = useState<DateTimeMode>();
  // Months count from zero, so this is 5 March 2024 at 00:30 local time.
  const [value, setValue] = useState(new Date(2024, 2, 5, 0, 30));
  const pick = (picked: Date) => {
    setMode(undefined);
    setValue(picked);
  };
  return (
    <Section title="DateTimePicker" result={value.toLocaleString('vi')}>
      <View style={styles.row}>
        {(['date', 'time', 'datetime'] as const).map((each) => (
          <Button key={each} variant="outline" onPress={() => setMode(each)}>
            {each}
          </Button>
        ))}
      </View>
      <DateTimePicker
        isVisible={mode !== undefined}
        mode={mode ?? 'date'}
        value={value}
        confirmText="Đồng ý"
        cancelText="Huỷ"
        onConfirm={pick}
        onCancel={() => setMode(undefined)}
      />
    </Section>
  );
}
