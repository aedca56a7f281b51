/*
 * Holds the menu table against the registered screens and the translations, so that no function
 * leads nowhere or shares its title.
 */
import { functionScreens } from '@/common/components/menu/functionScreens';
import { translate } from '@/core/i18n/translate';

import { signedInScreens } from './screenRegistry';

it('has a screen for every function of the menus, and every function a title of its own', () => {
  // Without a screen of their own, staff get the common one.
  const opened = functionScreens.flatMap(([, screen, details]) => [screen, details?.staffScreen ?? screen]);
  expect(opened.filter((key) => !(key in signedInScreens))).toEqual([]);
  const titles = functionScreens.map(([key, , details]) => translate(key, details?.options));
  // An earlier index means a repeated title; a leading `tavlo:` means the key came back
  // untranslated.
  expect(titles.filter((title, i) => titles.indexOf(title) < i || title.startsWith('tavlo:'))).toEqual([]);
});
