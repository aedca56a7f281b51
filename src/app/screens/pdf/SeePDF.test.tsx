/*
 * Runs the document screen with the download, the file system and the opening of links replaced by
 * mocks, so that the tests drive it only through messages of the native view and presses. Each
 * message is a kind and a text joined by a bar, such as "error|..." or "linkPressed|...".
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { openUrl } from '@/platform/links';
import { renderScreen } from '@/testing/renderScreen';

import SeePDF from './SeePDF';

jest.mock('@/platform/links', () => ({ openUrl: jest.fn(async () => true) }));
/**
 * The task is a promise that also has `progress`, which gives back the same task, so a caller may
 * chain it before awaiting.
 */
const mockDownload = jest.fn(() => {
  const task = Promise.resolve({});
  return Object.assign(task, { progress: () => task });
});
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    fs: {
      dirs: {},
      exists: async () => true,
      stat: async () => ({ lastModified: 0 }),
      unlink: async () => {},
      cp: async () => {},
    },
    config: () => ({ fetch: mockDownload }),
  },
}));

it('shows the kept copy of a document that comes broken, and lets other apps try when that is broken, too', async () => {
  await renderScreen(SeePDF, { as: 'sv001', params: { content: { sourcePDF: 'https://vuxa.test/a.pdf' } } });
  const view = () => screen.UNSAFE_getByType('RNPDFPdfView' as never);
  // Waits for the expected path before reporting the error, since the view gets another file only
  // after the first failure has been handled.
  const fail = async (place: RegExp) => {
    await waitFor(() => expect((view().props as { path: string }).path).toMatch(place));
    fireEvent(view(), 'change', { nativeEvent: { message: 'error|File not in PDF format or corrupted.' } });
  };
  await fail(/\/new-https-vuxa-test-a-pdf/);
  expect(mockDownload).toHaveBeenCalledTimes(1);
  await fail(/\/https-vuxa-test-a-pdf/);
  fireEvent.press(await screen.findByText('Mở bằng ứng dụng khác'));
  expect(openUrl).toHaveBeenCalledWith('https://vuxa.test/a.pdf');
  fireEvent.press(await screen.findByText('Thử lại'));
  await waitFor(view);
});

it('opens the links of a document, also of one whose address has blanks', async () => {
  await renderScreen(SeePDF, { as: 'sv001', params: { content: { sourcePDF: 'https://vuxa.test/Đề thi%20K64.pdf' } } });
  const view = await waitFor(() => screen.UNSAFE_getByType('RNPDFPdfView' as never));
  // The letters outside ASCII and the plain blank are encoded, while the "%20" that was there
  // stays and doesn't become "%2520".
  expect(mockDownload).toHaveBeenLastCalledWith('GET', 'https://vuxa.test/%C4%90%E1%BB%81%20thi%20K64.pdf', {}, '');
  fireEvent(view, 'change', { nativeEvent: { message: 'linkPressed|https://vuxa.test/dang-ky' } });
  expect(openUrl).toHaveBeenLastCalledWith('https://vuxa.test/dang-ky');
});
