/*
 * Holds one personnel record, replaced whole by each set action.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { appActions } from './appSlice';
import type { PersonnelRecord } from './types';

type InfoUserTCNSState = { infoUserTCNS: PersonnelRecord | null };

const initialState: InfoUserTCNSState = { infoUserTCNS: null };

const infoUserTCNSSlice = createSlice({
  name: 'TEST_',
  initialState,
  reducers: { setInfoUserTCNS: (_, { payload }: PayloadAction<InfoUserTCNSState>) => payload },
  // The match is on the app slice's own action, so this reducer goes back to null on logout
  // without a clearing action of its own.
  extraReducers: (builder) => builder.addCase(appActions.logout, () => initialState),
});

export const infoUserTCNSActions = infoUserTCNSSlice.actions;
export const infoUserTCNSReducer = infoUserTCNSSlice.reducer;
