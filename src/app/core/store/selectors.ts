/*
 * Reads the store for components. The memoized selectors compare their input by content, while the
 * token, a plain text, needs no such help.
 */
import { createSelectorCreator, lruMemoize } from '@reduxjs/toolkit';

import { deepEqual } from './deepEqual';
import type { RootState } from './store';

/** Selectors that hand back the same object for as long as the content is equal, so that screens don't redraw. */
const createDeepEqualSelector = createSelectorCreator({
  memoize: lruMemoize,
  memoizeOptions: { equalityCheck: deepEqual },
  argsMemoize: lruMemoize,
  devModeChecks: { identityFunctionCheck: 'never' },
});

/**
 * The token is left out on purpose of the result's shape: whoever needs it reads it through
 * `selectAppToken`.
 */
export const selectAppConfig = createDeepEqualSelector(
  [(state: RootState) => state.app],
  ({ loadingApp, theme, account, phuHuynhInfo, loaiTinTuc, codePhanQuyen, danhMucNCKH, colorCalendar }) => ({
    loadingApp,
    theme,
    account,
    phuHuynhInfo,
    loaiTinTuc,
    codePhanQuyen,
    danhMucNCKH,
    colorCalendar,
  }),
);

export const selectAppToken = (state: RootState) => state.app.token;

/**
 * The result is the input itself, yet a new popup object with equal content still yields the
 * earlier one. Callbacks compare by identity, so a fresh `onPress` counts as a change.
 */
export const popupConfig = createDeepEqualSelector([(state: RootState) => state.popup], (popup) => popup);

export const showImageConfig = createDeepEqualSelector([(state: RootState) => state.viewImage], (viewer) => viewer);
