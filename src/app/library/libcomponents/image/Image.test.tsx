/*
 * Calls the picture's onError by hand and checks how long the failure cover stays.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Picture, type PictureProps } from '@/platform/Picture';

import { Image } from './Image';

/**
 * Builds a new source record at each call, so rerendering 'a.png' proves that equal content keeps
 * the failure.
 */
const tree = (uri: string) => <Image source={{ uri }} childrenError={<Text>Không tải được ảnh</Text>} />;
const picture = () => screen.UNSAFE_getByType(Picture).props as PictureProps;
const failure = () => screen.queryByText('Không tải được ảnh');

it('covers a picture that fails, until another one is shown', () => {
  render(tree('a.png'));
  act(() => picture().onError?.());
  expect(failure()).toBeTruthy();
  screen.rerender(tree('a.png'));
  expect(failure()).toBeTruthy();
  screen.rerender(tree('b.png'));
  expect(failure()).toBeNull();
});
