import { ThemeResources } from '@/core/theme/resources';

const { blue, green008, black0 } = ThemeResources.colors;

/** Of a version of the record. */
export const getColor = (status?: string) =>
  status === 'Duyệt' ? blue : status === 'Duyệt - đang áp dụng' ? green008 : black0;
