/*
 * Checks how long the phone's PDF view waits for a download and what it does afterwards. The file
 * library is replaced by one whose download ends, reports progress or stays silent as a test
 * wants, while fake timers let minutes pass at once.
 */
import { act, render, screen } from '@testing-library/react-native';

import { PdfView } from './PdfView';

/** Sends a part of a document whose length the server doesn't tell. */
let mockSend = () => {};
/**
 * Jest lets a mock's factory use such outer variables only if their names begin with mock.
 */
let mockFinish = () => {};
const mockCancel = jest.fn();
let mockIsKept = false;
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    fs: {
      dirs: {},
      // Read at each call, so a test may change it after the view is drawn.
      exists: async () => mockIsKept,
      stat: async () => ({ lastModified: 0 }),
      unlink: async () => {},
      cp: async () => {},
    },
    config: () => ({
      fetch: () => {
        const task = new Promise((resolve) => (mockFinish = () => resolve({})));
        const progress = (report: (received: number, total: number) => void) => {
          mockSend = () => report(0, -1);
          return task;
        };
        return Object.assign(task, { progress, cancel: mockCancel });
      },
    }),
  },
}));

const onFailed = jest.fn();
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(async () => {
  jest.useFakeTimers();
  mockIsKept = false;
  render(<PdfView address="https://vuxa.test/a.pdf" onFailed={onFailed} />);
  await wait(0);
});

it('gives a download up once nothing has come for a minute', async () => {
  // These rounds last 150 seconds, yet each part starts the minute anew; it takes the silence of
  // 50 and then 10 seconds to fill it.
  for (let part = 0; part < 3; part++) {
    await wait(50);
    act(() => mockSend());
  }
  await wait(50);
  expect(onFailed).not.toHaveBeenCalled();
  await wait(10);
  expect(onFailed).toHaveBeenCalledTimes(1);
  screen.unmount();
  expect(mockCancel).toHaveBeenCalledTimes(1);
});

it('never takes away a document that is there', async () => {
  mockFinish();
  await wait(0);
  await wait(600);
  screen.UNSAFE_getByType('RNPDFPdfView' as never);
  expect(onFailed).not.toHaveBeenCalled();
});

it('shows the copy that was kept when the document doesn’t come', async () => {
  mockIsKept = true;
  // The silent download is given up, and the view is then drawn again from the kept copy instead
  // of calling onFailed.
  await wait(60);
  await wait(0);
  screen.UNSAFE_getByType('RNPDFPdfView' as never);
  expect(onFailed).not.toHaveBeenCalled();
});
