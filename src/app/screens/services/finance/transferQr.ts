import type { PaymentAccountSetting, PaymentTransaction } from '@/network/records/finance';
import { settings } from '@/platform/settings';

/** Each transfer goes to an account number of its own. */
export const accountFor = ({ tienToTaiKhoan = '' }: PaymentAccountSetting, { identityCode }: PaymentTransaction) =>
  `${tienToTaiKhoan}${identityCode}`;

/** The picture that banking apps read; none where the university or the build names no receiver. */
export function transferQr(account: PaymentAccountSetting, transfer: PaymentTransaction, payer = '') {
  if (!settings.paymentQrUrl || !account.maNganHang || !account.tienToTaiKhoan) return undefined;
  const [bank, number, name] = [account.maNganHang, accountFor(account, transfer), payer].map(encodeURIComponent);
  const query = `amount=${transfer.amount ?? ''}&addInfo=${name}&accountName=${name}`;
  return `${settings.paymentQrUrl}/image/${bank}-${number}-compact2.png?${query}`;
}
