/*
 * Renders the tabbed news screen against the test gateway and expects a post of the web site to
 * appear.
 */
import { screen } from '@testing-library/react-native';

import { settings } from '@/platform/settings';
import { renderScreen } from '@/testing/renderScreen';
import { OUTSIDE } from '@/testing/signedInApp';

import { websiteTopics } from '../../../../../gateway/data/websitePosts';
import TinTucSKV2 from './TinTucSKV2';

it('shows the web site’s news though a topic lacks its category', async () => {
  // Guards the premise: if every topic in the data had a category, the test would pass without
  // covering the missing one.
  expect(websiteTopics).toContainEqual(expect.not.objectContaining({ idCategoryWp: expect.anything() }));
  Object.assign(settings, { websiteUrl: OUTSIDE });
  await renderScreen(TinTucSKV2, { as: 'sv001' });
  expect(await screen.findByText('Hợp tác quốc tế với mười trường đối tác mới')).toBeTruthy();
});
