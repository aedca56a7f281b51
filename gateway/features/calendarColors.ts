import type { CalendarSettings } from '@/network/records/calendar';
import { collection } from '../collections';
import { fullName } from '../data/people';
import type { Routes } from '../routes';
import { add, change } from '../rows';

const STUDENT_KINDS = ['Lịch học', 'Lịch thi', 'Cá nhân', 'Chung', 'Họp lớp'];

/**
 * Saved once by most people; the new student still has the app's own colours. Whoever works and studies has saved them at
 * the learners' portal, so that the kinds of staff are missing.
 */
const settings = collection<CalendarSettings[]>((owner) =>
  owner.username === 'sv002'
    ? []
    : [
        {
          _id: `colors-${owner.username}`,
          hoTen: fullName(owner),
          maCanBo: owner.username.toUpperCase(),
          ssoId: owner.ssoId,
          danhSachSettingLich: [
            { loaiLich: 'Lịch học', maMau: '#1b93cf' },
            { loaiLich: 'Lịch thi', maMau: '#ff759a' },
            { loaiLich: 'Lịch giảng dạy', maMau: '#1b93cf' },
            { loaiLich: 'Lịch coi thi', maMau: '#ff759a' },
            { loaiLich: 'Cá nhân', maMau: '#2fae60' },
            { loaiLich: 'Chung', maMau: '#11bbff' },
            { loaiLich: 'Họp lớp', maMau: '#9f44efb3' },
            { loaiLich: 'Lịch tuần', maMau: '#f5af47' },
          ].filter(({ loaiLich }) => !(owner.post && owner.study) || STUDENT_KINDS.includes(loaiLich)),
        },
      ],
);

export const routes: Routes = {
  'GET /tavlo/setting-lich/me': (call) => ({ result: settings.of(call), total: settings.of(call).length }),
  'POST /tavlo/setting-lich': (call) => add(settings.of(call), call),
  'PUT /tavlo/setting-lich/:id': (call) => change(settings.of(call), call),
};
