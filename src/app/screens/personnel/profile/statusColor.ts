import { ThemeResources } from '@/core/theme/resources';

const { blue, green008, black0 } = ThemeResources.colors;

/** The status of a version that can't be edited any more. */
export const APPROVED = 'Duyệt';
/** The status of the version that is the record. */
export const IN_FORCE = 'Duyệt - đang áp dụng';
const colors: Record<string, string> = { [APPROVED]: blue, [IN_FORCE]: green008 };

/** The colour for the status of a version. */
export const getColor = (status = '') => colors[status] ?? black0;
