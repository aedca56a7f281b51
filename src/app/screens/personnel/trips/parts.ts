import type { DetailRow } from '@/common/components/rows/ModalChiTietNhanSu';

/** A row that opens a file, when there is one. */
export const fileRow = (label: string, address?: string): DetailRow => ({ label, value: address, isLink: address });

/** What is missing says so. */
export const withDashes = (rows: (DetailRow | false)[]) =>
  rows.map((row) => row && { ...row, value: row.value || '--' });
