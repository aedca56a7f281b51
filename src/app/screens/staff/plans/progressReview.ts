import { readNumber } from '@/core/utils/numbers';
import type { FileItem } from '@/network/records/files';
import type { PlanTask, ProgressReview, ProgressState } from '@/network/records/workPlans';

import { ETrangThaiCongViec, ETrangThaiTienDo } from './states';

export type ReviewValues = {
  tienDoCongViec: number | string;
  trangThaiTienDoCongViec: ProgressState;
  soNgayChamTienDo: string;
  urlsDinhKem: FileItem[];
  ghiChu: string;
  thoiGianHoanThanh: string | Date;
  /** The requirements that are met, by their places in the task's list. */
  thongTinYeuCauCanDat: number[];
  ketLuanTienDo: string;
};

/** In percent. */
export const ALL_DONE = 100;

/** The state of the progress and the note are told anew at each review. */
export const startOf = (task: PlanTask): Partial<ReviewValues> => ({
  tienDoCongViec: task.tienDoCongViec,
  urlsDinhKem: task.urlsDinhKem ?? [],
  thongTinYeuCauCanDat: (task.thongTinYeuCauCanDat ?? []).flatMap(({ mucDoHoanThanh }, place) =>
    mucDoHoanThanh === 'DA_HOAN_THANH' ? [place] : [],
  ),
  ...(task.tienDoCongViec === ALL_DONE && {
    // Not null, which would count as an answer: a missing end date has to be filled in.
    thoiGianHoanThanh: task.thoiGianHoanThanh ?? undefined,
    ketLuanTienDo: task.ketLuanTienDo,
  }),
});

/** What only a task that is done has. */
export const togetherInReview = [['tienDoCongViec', 'trangThaiCongViec', 'thoiGianHoanThanh', 'ketLuanTienDo']];

/** The review of a task with what its form holds, or as it starts. */
export function reviewOf(task: PlanTask, values = startOf(task)): ProgressReview {
  const tienDoCongViec = readNumber(values.tienDoCongViec || 0);
  const { trangThaiTienDoCongViec = ETrangThaiTienDo.DUNG_TIEN_DO, thongTinYeuCauCanDat: met = [] } = values;
  const isDone = tienDoCongViec === ALL_DONE;
  /** Only a task that is done has an end date and a conclusion. What is stored all the same is emptied. */
  const ifDone = <Name extends 'ketLuanTienDo' | 'thoiGianHoanThanh'>(name: Name) =>
    (isDone ? values[name] : undefined) ?? (task[name] && null);
  return {
    ghiChu: values.ghiChu ?? '',
    ketLuanTienDo: ifDone('ketLuanTienDo'),
    thoiGianHoanThanh: ifDone('thoiGianHoanThanh'),
    tienDoCongViec,
    trangThaiCongViec: isDone ? ETrangThaiCongViec.DA_HOAN_THANH : ETrangThaiCongViec.DANG_THUC_HIEN,
    trangThaiTienDoCongViec,
    urlsDinhKem: (values.urlsDinhKem ?? []) as string[],
    thongTinYeuCauCanDat: (task.thongTinYeuCauCanDat ?? []).map(({ yeuCauCanDat }, place) => ({
      mucDoHoanThanh: met.includes(place) ? 'DA_HOAN_THANH' : 'KHONG_HOAN_THANH',
      yeuCauCanDat,
    })),
    ...(trangThaiTienDoCongViec === ETrangThaiTienDo.CHAM_TIEN_DO && {
      soNgayChamTienDo: readNumber(values.soNgayChamTienDo || 0),
    }),
  };
}
