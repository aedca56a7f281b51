/*
 * Builds the Redux store from three slices. The keys given to the reducers are the ones that
 * selectors and `getState` read.
 */
import { configureStore } from '@reduxjs/toolkit';

import { appReducer } from './appSlice';
import { popupReducer, viewImageReducer } from './overlaySlices';

export const store = configureStore({
  reducer: {
    app: appReducer,
    popup: popupReducer,
    viewImage: viewImageReducer,
  },
  // The popup slice holds the callbacks of its buttons.
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  devTools: false,
});

/**
 * Derived from the reducers, so it follows when a slice is added.
 */
export type RootState = ReturnType<typeof store.getState>;
