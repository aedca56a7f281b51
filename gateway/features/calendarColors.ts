import { collection } from '../collections';
import { fullName } from '../people';
import type { Routes } from '../routes';

type Colors = { loaiLich: string; maMau: string }[];

const colors = collection<{ list: Colors }>(() => ({
  list: [
    { loaiLich: 'Lịch học', maMau: '#1b93cf' },
    { loaiLich: 'Lịch thi', maMau: '#d64545' },
  ],
}));

export const routes: Routes = {
  'GET /tavlo/setting-lich/me': (call) => ({
    result: [
      {
        _id: `colors-${call.owner.username}`,
        danhSachSettingLich: colors.of(call).list,
        hoTen: fullName(call.owner),
        maCanBo: call.owner.username.toUpperCase(),
        ssoId: call.owner.ssoId,
      },
    ],
    total: 1,
  }),
};
