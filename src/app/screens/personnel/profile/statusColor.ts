import { ThemeResources } from '@/core/theme/resources';

const { blue, green008, black0 } = ThemeResources.colors;

/** Such a version can't be edited any more. */
export const APPROVED = 'Duyệt';
const colors: Record<string, string> = { [APPROVED]: blue, 'Duyệt - đang áp dụng': green008 };

/** Of a version of the record. */
export const getColor = (status = '') => colors[status] ?? black0;
