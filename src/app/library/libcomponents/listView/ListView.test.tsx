/*
 * Reads the props that ListView gives to FlatList and calls its handlers directly, with no
 * scrolling.
 */
import { render, screen } from '@testing-library/react-native';
import { FlatList, type FlatListProps } from 'react-native';

import { ListView, type ListViewProps } from './ListView';

/**
 * Shared by all renders and not cleared between them, so the check for no calls has to come before
 * the one that expects a call.
 */
const onLoadMore = jest.fn();
const list = (props: Partial<ListViewProps<string>>) => {
  render(<ListView data={[]} renderItem={null} onLoadMore={onLoadMore} {...props} />);
  return screen.UNSAFE_getByType(FlatList).props as FlatListProps<string>;
};

it('asks for more rows and for new ones only when it can', () => {
  expect(list({ canRefresh: false }).refreshControl).toBeUndefined();
  list({}).onEndReached?.({ distanceFromEnd: 0 });
  expect(onLoadMore).not.toHaveBeenCalled();

  const props = list({ canLoadMore: true, onEndReachedThreshold: 0.5 });
  props.onEndReached?.({ distanceFromEnd: 0 });
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  expect(props.onEndReachedThreshold).toBe(0.5);
});
