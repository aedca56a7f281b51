import { useDismissKeyboard } from '@/core/utils/hooks';
import { Collapse } from '@/platform/kit/Collapse';

import { MonthYearPicker, type WheelPanelProps, YearPicker } from './MonthYearPicker';

export type WheelType = 'month' | 'year';

const panels = { month: MonthYearPicker, year: YearPicker };

/** The wheels of a field, which open below it. Each opening starts from the value. */
export function WheelsBelow({ type, isOpen, ...panel }: WheelPanelProps & { type: WheelType; isOpen: boolean }) {
  const Panel = panels[type];
  // The keyboard would cover the wheels of a field near the foot.
  useDismissKeyboard(isOpen);
  return <Collapse isOpen={isOpen}>{isOpen && <Panel {...panel} />}</Collapse>;
}
