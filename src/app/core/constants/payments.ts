/*
 * Holds the states and labels for bills and for the transactions that pay them. Code compares the
 * short values, such as 'paid', while people see the label from the same row.
 */
import { codes, valueTable } from './valueTable';

export const EDonViTienTe = { VND: 'VNĐ' } as const;

/** The states of a bill. */
const hoaDon = valueTable({
  OPEN: { value: 'open', label: 'Chưa thanh toán' },
  UNDERPAID: { value: 'underpaid', label: 'Chưa thanh toán đủ' },
  PAID: { value: 'paid', label: 'Đã thanh toán đủ' },
  OVERPAID: { value: 'overpaid', label: 'Thanh toán thừa' },
  CLOSED: { value: 'closed', label: 'Đóng thanh toán' },
});
export const ETrangThaiTT = hoaDon.values;
/**
 * TT_THANH_TOAN_TS below spells these labels out again: the row with the value 'paid' has the
 * label found there as DA_THANH_TOAN_DU. A reworded label has to be changed in both places, or a
 * comparison between them fails.
 */
export const TrangThaiTT = hoaDon.column('label');

/** The labels of a bill's state that have a colour. */
export const TT_THANH_TOAN_TS = {
  DA_THANH_TOAN_DU: 'Đã thanh toán đủ',
  CHUA_THANH_TOAN: 'Chưa thanh toán',
  THANH_TOAN_THUA: 'Thanh toán thừa',
  CHUA_THANH_TOAN_DU: 'Chưa thanh toán đủ',
  THANH_TOAN_THIEU: 'Thanh toán thiếu',
  DONG_THANH_TOAN: 'Đóng thanh toán',
} as const;

/** How a transaction was paid. */
const paymentType = valueTable({
  BANK: { value: 'bank', label: 'Chuyển khoản ngân hàng' },
  MANUAL: { value: 'manual', label: 'Thủ công' },
  MOMO_WALLET: { value: 'momo-wallet', label: 'Ví Momo' },
  INTERNAL: { value: 'internal', label: 'Hệ thống' },
});
/**
 * A value is not always its key in lower case: MOMO_WALLET stands for 'momo-wallet', with a
 * hyphen.
 */
export const ETransactionPaymentType = paymentType.values;
export const transactionPaymentLabel = paymentType.column('label');

/** The accounts between which a transaction moves money. */
export const ETransactionSourceType = { EXTERNAL: 'external', WALLET: 'wallet', SYSTEM: 'system' } as const;

const transaction = valueTable({
  PENDING: { value: 'pending', label: 'Đang xử lý', color: 'blue' },
  SUCCESS: { value: 'success', label: 'Thành công', color: 'green' },
  FAIL: { value: 'fail', label: 'Không thành công', color: 'red' },
  CANCEL: { value: 'cancel', label: 'Đã hủy', color: 'default' },
});
export const ETransactionStatus = transaction.values;
export const transactionStatus = transaction.column('label');
/**
 * Only FAIL is red; a cancelled transaction has 'default', so it does not look like a failed one.
 */
export const colorTransactionStatus = transaction.column('color');

/** The server setting that holds the payment information. */
export const ESettingKey = codes('THONG_TIN_THANH_TOAN');
