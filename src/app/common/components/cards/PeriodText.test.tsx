/*
 * Renders PeriodText with both ends, with an end only and with a start only, and compares the
 * whole text each time.
 */
import { render, screen } from '@testing-library/react-native';

import { PeriodText } from './PeriodText';

const [thoiGianBatDau, thoiGianKetThuc] = ['2026-03-01T08:00', '2026-03-09T17:00'];

// The anchors make sure that nothing else is shown. "2026" and "đến" touch because the two ends
// are separate elements whose texts are simply strung together.
it.each([
  ['both ends', { thoiGianBatDau, thoiGianKetThuc }, /^Từ: 08:00 01\/03\/2026đến: 17:00 09\/03\/2026$/],
  ['only a deadline', { thoiGianKetThuc }, /^đến: 17:00 09\/03\/2026$/],
  ['no end', { thoiGianBatDau }, /^Không giới hạn về thời gian$/],
])('tells people of %s', (_, period, text) => {
  render(<PeriodText period={period} />);
  expect(screen.root).toHaveTextContent(text);
});
