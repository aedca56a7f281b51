/*
 * Runs one scenario against both tab bars: a page is built late, a press is reported, and typed
 * text survives leaving the page and coming back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Input } from '@/platform/kit/Input';
import { Text } from '@/platform/kit/Text';

import { TabbarCustome } from './TabbarCustome';
import { TabbarLong } from './TabbarLong';

/**
 * getByRole throws unless exactly one tab matches, so this also checks that two tabs are never
 * selected together.
 */
const current = () => screen.getByRole('tab', { selected: true });

it.each([TabbarCustome, TabbarLong])(
  'builds a page when it is first shown and keeps what was typed there: %p',
  (Bar) => {
    const told = jest.fn();
    const bar = (index?: number) => (
      <Bar
        index={index}
        onIndexChange={told}
        tabs={[
          { title: 'Thông tin', page: <Input accessibilityLabel="Ghi chú" /> },
          { title: 'Tài liệu', page: <Text>Chưa có tài liệu</Text> },
        ]}
      />
    );
    render(bar(0));
    expect(screen.queryByText('Chưa có tài liệu')).toBeNull();
    fireEvent.changeText(screen.getByLabelText('Ghi chú'), 'xem lại');

    fireEvent.press(screen.getByText('Tài liệu'));
    expect(told).toHaveBeenLastCalledWith(1);
    screen.getByText('Chưa có tài liệu');

    // The screen followed, and now asks for the first one itself, as a form does for its first mistake.
    screen.rerender(bar(1));
    // The step through 1 is needed: useTabs reacts only to an index that differs from the last one
    // it was given, so 0 after 0 would leave the pressed tab showing.
    screen.rerender(bar(0));
    expect(current()).toHaveTextContent('Thông tin');
    expect(screen.getByLabelText('Ghi chú')).toHaveDisplayValue('xem lại');
  },
);
