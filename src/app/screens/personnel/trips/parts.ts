import type { DetailRow } from '@/common/components/rows/ModalChiTietNhanSu';

/** A row that opens a file, when there is one. */
export const fileRow = (label: string, address?: string): DetailRow => ({ label, value: address, isLink: address });
