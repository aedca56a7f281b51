/*
 * Keeps the state of two overlays, the popup and the picture viewer, each in a slice with a closed
 * state to start from. Callers open or close an overlay by dispatching its whole state. The slices
 * share the name `TEST_`, so their action types differ only by the reducer's name: a reducer name
 * used in both would make one action reach both.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ImageSourcePropType } from 'react-native';

export type PopupState = {
  isVisible: boolean;
  title: string;
  content: string;
  onPress: () => void;
  onPressCancel: () => void;
  /** True: one Agree button; false: Cancel and Agree. */
  type: boolean;
};

const nothing = () => {};
export const noPopup: PopupState = {
  isVisible: false,
  title: '',
  content: '',
  onPress: nothing,
  onPressCancel: nothing,
  type: false,
};

const popupSlice = createSlice({
  name: 'TEST_',
  initialState: noPopup,
  reducers: {
    // The payload carries no `onPressCancel`, so the merge leaves the one already in the state;
    // `setPopupCancel` replaces everything instead.
    setPopupOK: (state, { payload }: PayloadAction<Omit<PopupState, 'onPressCancel'>>) => ({ ...state, ...payload }),
    setPopupCancel: (_, { payload }: PayloadAction<PopupState>) => payload,
  },
});

export const popupActions = popupSlice.actions;
export const popupReducer = popupSlice.reducer;

export type ViewerImage = { source: ImageSourcePropType; title?: string };
export type ImageViewerState = { isVisible: boolean; image: ViewerImage[]; index?: number };

export const noPictures: ImageViewerState = { isVisible: false, image: [], index: 0 };

const viewImageSlice = createSlice({
  name: 'TEST_',
  initialState: noPictures,
  reducers: { setviewImage: (_, { payload }: PayloadAction<ImageViewerState>) => payload },
});

export const viewImageActions = viewImageSlice.actions;
export const viewImageReducer = viewImageSlice.reducer;
