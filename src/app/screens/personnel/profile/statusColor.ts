import { ThemeResources } from '@/core/theme/resources';

const { blue, green008, black0 } = ThemeResources.colors;

/** The status of a version that can't be edited any more. */
export const APPROVED = 'Duyệt';
const colors: Record<string, string> = { [APPROVED]: blue, 'Duyệt - đang áp dụng': green008 };

/** The colour for the status of a version. */
export const getColor = (status = '') => colors[status] ?? black0;
