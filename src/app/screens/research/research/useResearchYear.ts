import { useChoice } from '@/common/components/filters/useChoice';
import { rowsOf } from '@/network/calls/answers';
import { getDanhSachNamHoc } from '@/network/calls/research';

/** One of the academic years for which research is declared, by default the first. */
export const useResearchYear = (start?: string) =>
  useChoice(() => rowsOf(getDanhSachNamHoc()), {
    label: 'tenNamHoc',
    value: '_id',
    isStart: ({ _id }) => _id === start,
  });
