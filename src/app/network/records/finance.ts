import type {
  ETrangThaiTT,
  ETransactionPaymentType,
  ETransactionSourceType,
  ETransactionStatus,
} from '@/core/constants/payments';
import type { ValueOf } from '@/core/constants/valueTable';
import type { Period } from './common';

// Amounts are whole numbers of đồng.

export type Bill = {
  identityCode: string;
  name?: string;
  status?: ValueOf<typeof ETrangThaiTT>;
  /** The collection period; `suDungVi` tells whether the wallet may pay its bills. */
  dotThu?: Period & { tenDot?: string; suDungVi?: boolean };
  soTienPhaiThu?: number;
  soTienDaThu?: number;
  soTienConLai?: number;
  userFullname?: string;
};

export type BillItem = {
  _id?: string;
  ten?: string;
  quantity?: number;
  unitAmount?: number;
  /** A factor on the line; 1 when missing. */
  heSo?: number;
  amountDiscount?: number;
  status?: ValueOf<typeof ETrangThaiTT>;
};

type MoneySource = ValueOf<typeof ETransactionSourceType>;

export type PaymentTransaction = {
  _id?: string;
  /** The payment code, which is also the reference of the bank transfer. */
  identityCode: string;
  billIdentityCode?: string;
  amount?: number;
  paymentType?: ValueOf<typeof ETransactionPaymentType>;
  status?: ValueOf<typeof ETransactionStatus>;
  fromAccount?: MoneySource;
  toAccount?: MoneySource;
  userFullname?: string;
  createdAt?: string;
};

export type WalletTotals = { totalIn?: number; totalOut?: number };

export type PaymentOrder = {
  billIdentityCode: string;
  /** What has to come from outside the wallet. */
  topupAmount: number;
  fullBill: true;
  paymentType: 'bank' | 'manual';
};

/** The account that receives bank transfers: its number is the prefix followed by the payment code. */
export type PaymentAccountSetting = { maNganHang?: string; tienToTaiKhoan?: string; urlHuongDanThanhToan?: string };

/** What a service costs. */
export type FeeItem = { _id?: string; unitAmount?: number; khoanThu?: { unitLabel?: string } };
