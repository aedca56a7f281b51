/*
 * Shows the payments of a bill as numbered sections that fold, with the details of a payment as
 * labelled rows inside. Codes from the gateway are turned into labels and colours by lookup, and
 * one without an entry simply gets no badge.
 */
import { View } from 'react-native';

import { FoldedSection } from '@/common/components/rows/FoldedSection';
import { LabelRows } from '@/common/components/rows/LabelRows';
import { colorTransactionStatus, transactionPaymentLabel, transactionStatus } from '@/core/constants/payments';
import { translate } from '@/core/i18n/translate';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import { formatVND } from '@/core/utils/numbers';
import type { PaymentTransaction } from '@/network/records/finance';
import { Badge, type BadgeScheme } from '@/platform/kit/Badge';

import { Caption } from './Caption';

/** The payments of a bill, in the gateway's order. */
export function PaidHistory({ transactions }: { transactions: PaymentTransaction[] }) {
  // No payments, no caption. A history that couldn't be loaded doesn't come here: ChiTietCongNo
  // shows a notice for it instead.
  if (!transactions.length) return null;
  // The number follows the position, so the first payment received is "Lần 1"; the key is the
  // payment's own code and doesn't depend on the order.
  return (
    <View>
      <Caption>Lịch sử thanh toán</Caption>
      {transactions.map((transaction, i) => (
        <FoldedSection key={transaction.identityCode} title={`Lần ${i + 1}`}>
          <Transaction transaction={transaction} />
        </FoldedSection>
      ))}
    </View>
  );
}

function Transaction({ transaction }: { transaction: PaymentTransaction }) {
  // The defaults give the lookups below a string to work with and make an absent amount read as
  // zero.
  const { identityCode, amount = 0, paymentType = '', status = '', userFullname, createdAt } = transaction;
  const state = transactionStatus[status];
  return (
    <LabelRows
      rows={[
        { label: 'Mã thanh toán', value: identityCode },
        { label: 'Loại giao dịch', value: <LoaiGiaoDich transaction={transaction} /> },
        { label: translate('tavlo:Amount_of_money'), value: formatVND(amount) },
        { label: 'Hình thức', value: transactionPaymentLabel[paymentType] },
        {
          label: translate('tavlo:Status'),
          value: state && <Badge scheme={colorTransactionStatus[status]}>{state}</Badge>,
        },
        { label: 'Người thực hiện', value: userFullname },
        { label: 'Thời gian thực hiện', value: formatDate(createdAt, DATE_TIME) },
      ]}
    />
  );
}

/** Where money came from and went to. */
const kinds: Record<string, { text: string; scheme: BadgeScheme }> = {
  'external wallet': { text: translate('tavlo:Payment'), scheme: 'green' },
  'wallet system': { text: translate('tavlo:Pay'), scheme: 'orange' },
  'system wallet': { text: translate('tavlo:Return'), scheme: 'purple' },
};

function LoaiGiaoDich({ transaction: { fromAccount, toAccount } }: { transaction: PaymentTransaction }) {
  // Both ends together decide the kind: from "external" to "wallet" gives the key "external
  // wallet", a green badge. The same ends the other way round make a different key, which has no
  // entry.
  const kind = kinds[`${fromAccount} ${toAccount}`];
  return kind && <Badge scheme={kind.scheme}>{kind.text}</Badge>;
}
