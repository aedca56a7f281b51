/*
 * Presses a link in HTML and an address in plain text and checks that both end in openUrl, which
 * is mocked so that nothing really opens.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { openUrl } from '@/platform/links';

import { HtmlText } from './HtmlText';
import { WrittenText } from './WrittenText';

jest.mock('@/platform/links', () => ({ openUrl: jest.fn(() => Promise.resolve(true)) }));

it('opens documents that a text links to where they can be kept and passed on', async () => {
  render(
    <>
      <HtmlText html={'<a href="https://a.vn/quy-che.pdf">Quy chế</a>'} />
      <WrittenText>Xem a.vn/lich-thi.pdf</WrittenText>
    </>,
  );
  for (const name of ['Quy chế', 'a.vn/lich-thi.pdf']) fireEvent.press(await screen.findByRole('link', { name }));
  expect(jest.mocked(openUrl).mock.calls).toEqual([['https://a.vn/quy-che.pdf'], ['https://a.vn/lich-thi.pdf']]);
});
