import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ThemeName } from '../theme/navigationTheme';
import type { Account, CalendarColorSetting, FormCatalogue, SsoUserInfo } from './types';

export type AppState = {
  /** Any value, the empty text included, means signed in. */
  token?: string;
  account: Account | null;
  colorCalendar?: CalendarColorSetting[];
  phuHuynhInfo: SsoUserInfo | null;
  /** None when they couldn't be loaded. */
  danhMucNCKH?: FormCatalogue[];
  loaiTinTuc: { _id?: string; ten?: string }[];
  /** A menu row that carries a code shows only when the code is here. */
  codePhanQuyen: string[];
  /** While true, neither screens nor overlays are mounted. */
  loadingApp: boolean;
  theme: ThemeName;
};

const initialState: AppState = {
  token: undefined,
  account: null,
  colorCalendar: [],
  phuHuynhInfo: null,
  danhMucNCKH: [],
  loaiTinTuc: [],
  codePhanQuyen: [],
  loadingApp: false,
  theme: 'default',
};

const appSlice = createSlice({
  name: 'APP_',
  initialState,
  reducers: {
    setToken(state, { payload }: PayloadAction<string>) {
      state.token = payload;
    },
    setAppAccount(state, { payload }: PayloadAction<Account | null>) {
      state.account = payload;
    },
    setColorCalendar(state, { payload }: PayloadAction<CalendarColorSetting[] | undefined>) {
      state.colorCalendar = payload;
    },
    setPhuHuynhInfo(state, { payload }: PayloadAction<SsoUserInfo | null>) {
      state.phuHuynhInfo = payload;
    },
    setdanhMucNCKH(state, { payload }: PayloadAction<FormCatalogue[] | undefined>) {
      state.danhMucNCKH = payload;
    },
    /** Nothing of the person stays. */
    logout: ({ loadingApp, theme }) => ({ ...initialState, loadingApp, theme }),
  },
});

export const appActions = appSlice.actions;
export const appReducer = appSlice.reducer;
