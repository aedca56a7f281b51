/*
 * Checks what the label rows and the table cell draw, what a screen reader finds in them, and
 * which handler a press reaches. Links go to a mocked `showLink`, so the tests read its recorded
 * arguments and open nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { showLink } from '@/core/utils/showLink';

import { ItemInfor } from '../table/ItemInfor';
import { ItemLabel, type ItemLabelProps } from './ItemLabel';

jest.mock('@/core/utils/showLink', () => ({ showLink: jest.fn() }));
const opened = jest.mocked(showLink);

it.each<[string, ItemLabelProps, string[]]>([
  ['a number', { value: 0 }, ['0']],
  ['nothing for a missing value', { value: undefined }, []],
  ['how many documents a list holds', { value: ['a', 'b'] }, ['Tài liệu 1', 'Tài liệu 2']],
  ['a text with a lone "<" as it is', { value: 'a < b', typeHTML: true }, ['a < b']],
  ['no markup unless it is asked to', { value: '<b>a</b>' }, ['<b>a</b>']],
])('shows %s', (_, props, shown) => {
  render(<ItemLabel {...props} />);
  // The pattern matches any text of at least one character, so the whole list is compared, in
  // order. An extra text fails a case, and an empty list proves that nothing was drawn.
  expect(screen.queryAllByText(/./).map((text) => text.props.children as string)).toEqual(shown);
});

it('reads label and value at one stop on phones, but keeps a link apart', () => {
  render(
    <View>
      <ItemLabel label="Ngày sinh" value="02-09-2004" />
      <ItemLabel label="Tệp" value="bang-diem.pdf" link="a.pdf" />
    </View>,
  );
  screen.getByLabelText('Ngày sinh: 02-09-2004');
  screen.getByRole('link', { name: 'bang-diem.pdf' });
  expect(screen.queryByLabelText(/^Tệp/)).toBeNull();
});

it('lets the row go before the link, and the link before the cell', () => {
  const onPress = jest.fn();
  render(
    <View>
      <ItemLabel label="Tệp" value="một" link="a.pdf" onPress={onPress} />
      <ItemLabel label="Tệp" value="hai" link="b.pdf" />
      <ItemLabel label="Tệp" value="ba" />
      <ItemInfor content="bốn" link="c.pdf" onPress={onPress} />
    </View>,
  );
  // In turn: "một" has both and runs `onPress`, "hai" opens its link, "ba" does nothing, and "bốn"
  // opens its link despite its `onPress`.
  for (const value of ['một', 'hai', 'ba', 'bốn']) fireEvent.press(screen.getByText(value));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(opened.mock.calls).toEqual([['b.pdf', 'Tệp'], ['c.pdf']]);
});
