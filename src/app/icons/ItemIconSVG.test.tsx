/*
 * Draws icons by title and checks the size and the clip ids in the result.
 */
import { render } from '@testing-library/react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

import { WIDTH } from '@/core/utils/sizing';

import { ItemIconSVG } from './ItemIconSVG';

type Props = Parameters<typeof ItemIconSVG>[0];

const draw = (props: Props) => {
  // Reads the outermost element, which is the picture itself only for icons without a top margin.
  const { width, height } = (render(<ItemIconSVG {...props} />).toJSON() as ReactTestRendererJSON).props;
  return [width, height];
};

// A drawing may overrule what is asked: 32 by 32 stays 10 by 11 for one, and 30 by 40 becomes 30
// by 30 for another.
test('takes the default for each side that is missing or 0, and keeps fixed sizes', () => {
  expect(draw({ title: 'Tin tức' })).toEqual([WIDTH(22), WIDTH(22)]);
  expect(draw({ title: 'Tin tức', width: 32, height: 0 })).toEqual([32, WIDTH(22)]);
  expect(draw({ title: 'Arrow right', width: 32, height: 32 })).toEqual([10, 11]);
  expect(draw({ title: 'Arrow Tin Tức', width: 0 })).toEqual([0, 18]);
  expect(draw({ title: 'TouchID', width: 30, height: 40 })).toEqual([30, 30]);
});

test('gives every drawn icon a clip of its own', () => {
  const page = render(
    <>
      <ItemIconSVG title="send" />
      <ItemIconSVG title="send" />
      <ItemIconSVG title="LogoWhite" />
    </>,
  );
  // The set drops repeated ids, so 3 means that even the two equal icons share none.
  const ids = JSON.stringify(page.toJSON()).match(/"name":"[^"]+"/g);
  expect(new Set(ids).size).toBe(3);
});
