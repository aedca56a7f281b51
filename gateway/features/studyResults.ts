/*
 * Reports how far a student has come towards graduating in one major, setting the credits and
 * average reached against the credits the programme asks for.
 */
import type { GraduationProgress } from '@/network/records/results';
import { standingOf } from '../data/grades';
import { cohortCode } from '../data/groups';
import { creditsToReach } from '../data/programmes';
import { majorsOf } from '../data/records';
import type { Routes } from '../routes';

export const routes: Routes = {
  'GET /qldt/sinh-vien/me/khoa-nganh': ({ owner }) => majorsOf(owner),

  'GET /qldt/chung-chi-sv/chung-chi-chuan-dau-ra/tien-trinh/me/khoa-nganh/:major': ({ owner, params }) => {
    const { group, second, specialisation } = owner.study ?? {};
    // The major in the path is compared with the cohort code of the first programme, then the
    // second. A person without study has neither and gets undefined.
    const asked = [group, second].find((one) => one && cohortCode(one) === params.major);
    if (!asked) return undefined;
    const { credits, average } = standingOf(owner, asked.programme);
    return {
      kqhtHocKy: { trungBinhTichLuyToanKhoaThang4: average, tongSoTinChiTichLuyToanKhoa: credits },
      diemTichLuyToiThieu: 2,
      ctdtKeHoach: { tongSoTinChi: creditsToReach(asked.programme, specialisation) },
    } satisfies GraduationProgress;
  },
};
