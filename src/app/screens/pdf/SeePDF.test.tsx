import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { renderScreen } from '@/testing/renderScreen';

import SeePDF from './SeePDF';

const mockDownload = jest.fn(() => {
  const task = Promise.resolve({});
  return Object.assign(task, { progress: () => task });
});
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    fs: { dirs: {}, stat: async () => 'a file of an earlier visit', unlink: async () => {}, cp: async () => {} },
    config: () => ({ fetch: mockDownload }),
  },
}));

it('gets a document anew that was kept broken, and offers another try when it comes broken again', async () => {
  await renderScreen(SeePDF, { as: 'sv001', params: { content: { sourcePDF: 'https://vuxa.test/a.pdf' } } });
  const fail = async () => {
    const view = await waitFor(() => screen.UNSAFE_getByType('RNPDFPdfView' as never));
    fireEvent(view, 'change', { nativeEvent: { message: 'error|File not in PDF format or corrupted.' } });
  };
  await fail();
  await waitFor(() => expect(mockDownload).toHaveBeenCalled());
  await fail();
  fireEvent.press(await screen.findByText('Thử lại'));
  await waitFor(() => screen.UNSAFE_getByType('RNPDFPdfView' as never));
});
