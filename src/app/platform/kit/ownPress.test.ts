/*
 * Checks which presses ownPress lets through when they follow each other at about the same place.
 * Each Press gives a thing, a time in milliseconds and perhaps a point; heardOf plays them as bare
 * events and returns the things whose handlers ran. What ownPress remembers outlives a test, so
 * each one first moves the shared `start` on by ten seconds.
 */
import type { GestureResponderEvent } from 'react-native';

import { comeIntoSight, ownPress } from './ownPress';

type Press = [thing: string, at: number, x?: number, y?: number, detail?: number];

let start = 0;

function heardOf(presses: Press[]) {
  const heard: string[] = [];
  for (const [thing, at, pageX, pageY, detail] of presses) {
    const nativeEvent = { pageX, pageY, detail, timestamp: start + at };
    // The name serves as `currentTarget` too, so equal names count as the same thing. Each press
    // gets a new wrapper, which means that the memory of earlier presses lies outside it.
    ownPress(() => heard.push(thing))({ currentTarget: thing, nativeEvent } as unknown as GestureResponderEvent);
  }
  return heard;
}

it.each<[string, Press[], string[]]>([
  [
    'not what has come under the finger',
    [
      ['Xoá', 0, 200, 400],
      ['Đồng ý', 250, 205, 396],
    ],
    ['Xoá'],
  ],
  [
    'nor with a third press',
    [
      ['Xoá', 0, 200, 400],
      ['Đồng ý', 300, 200, 400],
      ['Đồng ý', 600, 200, 400],
    ],
    ['Xoá'],
  ],
  [
    'who goes on pressing',
    [
      ['Quay lại', 0, 30, 60],
      ['Quay lại 2', 400, 30, 60],
      ['Quay lại 2', 800, 30, 60],
      ['Quay lại 2', 1200, 30, 60],
      ['Quay lại 3', 1600, 30, 60],
    ],
    ['Quay lại', 'Quay lại 2'],
  ],
  [
    'the same thing again',
    [
      ['+', 0, 200, 400],
      ['+', 90, 200, 400],
      ['+', 180, 200, 400],
    ],
    ['+', '+', '+'],
  ],
  [
    'something else beside it',
    [
      ['Có mặt', 0, 200, 400],
      ['Có mặt 2', 90, 200, 444],
    ],
    ['Có mặt', 'Có mặt 2'],
  ],
  [
    'an answer to what was read',
    [
      ['Xoá', 0, 200, 400],
      ['Đồng ý', 700, 200, 400],
    ],
    ['Xoá', 'Đồng ý'],
  ],
  [
    'a screen reader, which presses no place',
    [
      ['Xoá', 0, 200, 400],
      ['Đồng ý', 90],
    ],
    ['Xoá', 'Đồng ý'],
  ],
  [
    'a key in a browser',
    [
      ['Xoá', 0, 0, 0, 0],
      ['Đồng ý', 90, 0, 0, 0],
    ],
    ['Xoá', 'Đồng ý'],
  ],
])('heeds %s', (_, presses, heeded) => {
  start += 10_000;
  expect(heardOf(presses)).toEqual(heeded);
});

it('takes nothing at the place of a press, however long ago, before it could be seen there', () => {
  jest.useFakeTimers();
  const thing = (name: string, after: number): Press => [name, after, 200, 400];
  start += 10_000;
  expect(heardOf([thing('Thanh toán', 0)])).toEqual(['Thanh toán']);
  comeIntoSight();
  jest.advanceTimersByTime(400);
  // Another dialog, above the first.
  comeIntoSight();
  jest.advanceTimersByTime(400);
  // By the fake clock, the second dialog came only 400 ms ago, so Tạo lệnh is refused despite its
  // event time. Thanh toán passes as the thing pressed before, and the last press has no point to
  // compare.
  expect(heardOf([thing('Tạo lệnh', 3000), thing('Thanh toán', 3100), ['Tạo lệnh', 3200]])).toEqual([
    'Thanh toán',
    'Tạo lệnh',
  ]);
  // Now 600 ms have passed since the second dialog, which is enough.
  jest.advanceTimersByTime(200);
  expect(heardOf([thing('Tạo lệnh', 4000)])).toEqual(['Tạo lệnh']);
  comeIntoSight();
  // Only the place of the last press is held back, and this point is far from it.
  expect(heardOf([['Quay lại', 6000, 30, 60]])).toEqual(['Quay lại']);
});
