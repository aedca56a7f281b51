import { useChoice } from '@/common/components/filters/useChoice';
import { rowsOf } from '@/network/calls/answers';
import { getDanhSachNamHoc } from '@/network/calls/research';

/** One of the academic years for which research is declared. */
export const useResearchYear = () => useChoice(() => rowsOf(getDanhSachNamHoc()), { label: 'tenNamHoc', value: '_id' });
