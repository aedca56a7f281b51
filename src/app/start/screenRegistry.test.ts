import { functionScreens } from '@/common/components/menu/functionScreens';
import { translate } from '@/core/i18n/translate';
import { APP_SCREEN } from '@/core/navigation/screens';

import { signedInScreens } from './screenRegistry';

it('has a screen for every key', () => {
  expect(Object.values(APP_SCREEN).filter((key) => !(key in signedInScreens))).toEqual([]);
});

it('names every function of the menus by a title of its own', () => {
  const titles = functionScreens.map(([key, , details]) => translate(key, details?.options));
  expect(titles.filter((title, i) => titles.indexOf(title) < i || title.startsWith('tavlo:'))).toEqual([]);
});
