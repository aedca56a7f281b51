import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { PersonnelRecord } from './types';

type InfoUserTCNSState = { infoUserTCNS: PersonnelRecord | null };

const infoUserTCNSSlice = createSlice({
  name: 'TEST_',
  initialState: { infoUserTCNS: null } as InfoUserTCNSState,
  reducers: { setInfoUserTCNS: (_, { payload }: PayloadAction<InfoUserTCNSState>) => payload },
});

export const infoUserTCNSActions = infoUserTCNSSlice.actions;
export const infoUserTCNSReducer = infoUserTCNSSlice.reducer;
