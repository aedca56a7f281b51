/*
 * Tells students how far they are from graduating and whether they are on the current list.
 * Progress joins three sources: credits and average from standingOf, the credits the programme
 * asks for, and the certificates that standard compares with what the person holds. The graduation
 * period works from the study record alone and compares the student's semester with the length of
 * the plan.
 */
import type { GraduationPeriod, GraduationProgress, OutputStandardStatus } from '@/network/records/results';
import { certificates, holds } from '../data/certificates';
import { standingOf } from '../data/grades';
import { cohortCode } from '../data/groups';
import type { Person } from '../data/people';
import { creditsToReach, programme } from '../data/programmes';
import { semester } from '../data/semesters';
import { dateText, onDay } from '../dates';
import type { Routes } from '../routes';

/**
 * Gives one entry per certificate, held or not. The accepted list is the same in both cases; only
 * chungChiDaDat depends on the person. Levels are numbered from 1 in the order they are listed,
 * and a least of 0 is left out.
 */
const standard = (owner: Person) =>
  certificates.map((certificate): OutputStandardStatus => {
    const { code, kind, accepted, issuer, score } = certificate;
    const isHeld = holds(owner, certificate);
    // The first accepted certificate stands for the one earned. If it has a language, it also gets
    // a name and an expiry: issued 200 days ago and ending in 530, it runs for 730 days.
    const [first] = accepted;
    return {
      loaiChungChi: { ten: kind },
      maLoaiChungChi: code,
      datChuanDauRa: isHeld,
      chungChiDaDat: isHeld
        ? [
            {
              chungChi: {
                loaiChungChi: { ten: kind },
                chungChiCoThoiHan: !!first?.language,
                phuongThucTinhDiem: first?.max ? 'Theo thang điểm' : 'Đạt',
              },
              maChungChi: first?.language ? first.name : undefined,
              ngayCap: dateText(-200),
              ngayHetHan: first?.language && dateText(530),
              donViCap: issuer,
              diem: score,
            },
          ]
        : [],
      danhSachChungChiCtdtCdr: accepted.map(({ name, language, levels, least, min, max }) => ({
        chungChi: {
          ten: name,
          maNgonNgu: language,
          phuongThucTinhDiem: levels ? 'Theo bậc' : max ? 'Theo thang điểm' : 'Đạt',
          bac: levels?.map((ten, i) => ({ ten, order: i + 1 })),
          min,
          max,
        },
        chuanDauRa: least || undefined,
      })),
    };
  });

export const routes: Routes = {
  'GET /qldt/chung-chi-sv/chung-chi-chuan-dau-ra/tien-trinh/me/khoa-nganh/:major': ({ owner, params }) => {
    // Staff have no study, so the empty object leaves all three undefined and the request ends
    // without an answer below.
    const { group, second, specialisation } = owner.study ?? {};
    // Without a code it's the main major.
    const asked = params.major ? [group, second].find((one) => one && cohortCode(one) === params.major) : group;
    // Also met when the code fits neither the main nor the second major.
    if (!asked) return undefined;
    const { credits, average } = standingOf(owner, asked.programme);
    return {
      kqhtHocKy: { trungBinhTichLuyToanKhoaThang4: average, tongSoTinChiTichLuyToanKhoa: credits },
      diemTichLuyToiThieu: 2,
      ctdtKeHoach: { tongSoTinChi: creditsToReach(asked.programme, specialisation) },
      thongTinCdr: standard(owner),
    } satisfies GraduationProgress;
  },

  /** Whoever has finished the plan is on the list. */
  'GET /qldt/dot-xet-tot-nghiep/sinh-vien/dot-hien-hanh': ({ owner: { study } }): GraduationPeriod => {
    const { half, year } = semester(0);
    // The plan has to be behind the student: with 8 semesters planned, semester 8 is not yet due
    // and semester 9 is.
    const isDue = !!study && study.group.semester > programme(study.group.programme).plan.length;
    // The result has three forms: undefined while not due, a postponement when study.lacks is set,
    // and otherwise eligible but still waiting for approval. A year of 2024 is written as 2024 -
    // 2025.
    return {
      ten: `học kỳ ${half} năm học ${year} - ${year + 1}`,
      ngayChotDanhSach: onDay(12),
      ketQuaXetTotNghiep: !isDue
        ? undefined
        : study.lacks
          ? {
              ketQua: 'Không đủ điều kiện',
              trangThaiDuyet: 'Duyệt',
              yKienSinhVien: 'Em xin hoãn sang đợt sau để bổ sung chứng chỉ',
              loaiDoiTuong: 'Hoãn',
            }
          : { ketQua: 'Đủ điều kiện', trangThaiDuyet: 'Chờ duyệt', yKienSinhVien: '' },
    };
  },
};
