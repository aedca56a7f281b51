import { ThemeResources } from '@/core/theme/resources';

const { blue, green008, black0 } = ThemeResources.colors;

/** Such a version can't be edited any more. */
export const APPROVED = 'Duyệt';
const IN_FORCE = 'Duyệt - đang áp dụng';

/** Of a version of the record. */
export const getColor = (status?: string) => (status === APPROVED ? blue : status === IN_FORCE ? green008 : black0);
