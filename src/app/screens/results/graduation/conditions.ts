import type { GraduationProgress } from '@/network/records/results';

export type StudyCondition = {
  title: string;
  value?: number;
  chuanDauRa?: number;
  hoanThanh: boolean;
  /** What the student still lacks. */
  missing?: string;
};

/** What the student's courses must come to. */
export function listDKHT({ kqhtHocKy, diemTichLuyToiThieu, ctdtKeHoach }: GraduationProgress): StudyCondition[] {
  const { trungBinhTichLuyToanKhoaThang4: average, tongSoTinChiTichLuyToanKhoa: credits } = kqhtHocKy ?? {};
  const planned = ctdtKeHoach?.tongSoTinChi;
  return [
    {
      title: 'Trung bình cộng tích luỹ',
      value: average,
      chuanDauRa: 4,
      hoanThanh: hasReached(average, diemTichLuyToiThieu),
      missing: diemTichLuyToiThieu ? `Cần từ ${diemTichLuyToiThieu} trở lên` : undefined,
    },
    {
      title: 'Số tín chỉ tích luỹ',
      value: credits,
      chuanDauRa: planned,
      hoanThanh: hasReached(credits, planned),
      missing: planned ? `Còn thiếu ${planned - (credits ?? 0)} tín chỉ` : undefined,
    },
  ];
}

/** Without a target there is nothing to reach. */
const hasReached = (value?: number, target?: number) => !!value && !!target && value >= target;

/**
 * Whether nothing stands between the student and graduation. An empty list of certificates asks for none; without the
 * list, nobody can say.
 */
export const isReady = (progress: GraduationProgress): boolean | undefined =>
  listDKHT(progress).every(({ hoanThanh }) => hoanThanh) &&
  progress.thongTinCdr?.every(({ datChuanDauRa }) => datChuanDauRa);
