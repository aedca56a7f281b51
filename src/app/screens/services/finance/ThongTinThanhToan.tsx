import { useState } from 'react';

import { Card } from '@/common/components/cards/Card';
import { useNewestTask } from '@/common/components/list/useWholeList';
import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { LabelRows } from '@/common/components/rows/LabelRows';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { useLatest } from '@/core/utils/hooks';
import { showToastError, showToastSuccess } from '@/core/utils/interaction';
import { formatVND } from '@/core/utils/numbers';
import { createTransaction } from '@/network/calls/finance';
import { Text } from '@/platform/kit/Text';
import { colorOf } from '@/platform/kit/theme';

import { type BillToPay, canBePaid, discountOf, type LoadedBill, loadBill, obstacleTo, orderFor } from './payment';

type Props = { of: LoadedBill; onRefresh: () => void; onRetry: () => unknown };

/** What is to pay, and the way to pay it. */
export function ThongTinThanhToan({ of: loaded, onRefresh, onRetry }: Props) {
  const { isListed, wallet, history } = loaded;
  const payment = { ...loaded, wallet: useKnown(wallet), history: useKnown(history) };

  return (
    <Card>
      {isListed && <Amounts of={loaded} />}
      {isListed === false && <Text>Khoản thu này không còn trong danh sách công nợ nên không thể thanh toán</Text>}
      {isListed === undefined && <NotLoaded what={translate('tavlo:So_tien_con_lai_phai_nop')} onRetry={onRetry} />}
      {isListed && !wallet && <NotLoaded what={translate('tavlo:So_du_hien_tai')} onRetry={onRetry} />}
      {isListed !== false && canBePaid(payment) && (
        <Payment payment={payment} isCurrent={!!isListed && canBePaid(loaded)} onRefresh={onRefresh} />
      )}
    </Card>
  );
}

/** What can't be read counts as it last was: an open question would close, even with its order on its way. */
function useKnown<T>(part: T | undefined) {
  const [known, setKnown] = useState(part);
  if (part && part !== known) setKnown(part);
  return part ?? known;
}

type PaymentProps = {
  payment: BillToPay;
  /** The bill, the wallet and the payments could be read. */
  isCurrent: boolean;
  onRefresh: () => void;
};

function Payment({ payment, isCurrent, onRefresh }: PaymentProps) {
  const { bill, wallet } = payment;
  const [isAsking, setIsAsking] = useState(false);
  const isStillAsking = useLatest(isAsking);
  const begin = useNewestTask();
  const order = orderFor(payment);
  // What was to pay when they were last read may be paid by now. An open question stays, and so does the way to a transfer
  // that is still waited for.
  const canPress = isCurrent || typeof obstacleTo(payment) === 'object';

  const openTransfer = () => navigateScreen(APP_SCREEN.THANHTOANCONGNO, { infoDot: bill });
  const canOrder = (now: BillToPay) => {
    const obstacle = obstacleTo(now);
    if (typeof obstacle === 'string') showToastError(obstacle);
    else if (obstacle) openTransfer();
    return !obstacle;
  };
  const close = () => {
    setIsAsking(false);
    onRefresh();
  };

  const { save, isSaving } = useSaveForm({
    // An order may have been made meanwhile: on another phone, or here, when only its answer was lost.
    check: async () => {
      const now = await loadBill({ current: { bill } }, begin());
      if (!isStillAsking.current) return false;
      if (!now || !canBePaid(now)) {
        showToastError(translate('tavlo:Da_co_loi_xay_ra'));
        // The page says that the wallet is missing. Without the payments, the question stays for another try.
        if (now && !now.wallet) close();
        return false;
      }
      const isSame = now.bill.soTienConLai === bill.soTienConLai && orderFor(now).topupAmount === order.topupAmount;
      if (!isSame) showToastError('Số tiền phải nộp vừa thay đổi, vui lòng kiểm tra lại');
      const isStillRight = isSame && canOrder(now);
      if (!isStillRight) close();
      return isStillRight;
    },
    send: async () => {
      const answer = await createTransaction(order);
      close();
      return answer;
    },
    onSaved: () => {
      if (!order.topupAmount) showToastSuccess(translate('tavlo:Tao_lenh_thanh_toan_thanh_cong'));
    },
    next: () => (order.topupAmount ? openTransfer() : leaveScreen()),
  });

  return (
    <>
      {canPress && (bill.soTienConLai ?? 0) > 0 && (
        <BaseButtonNB
          width="100%"
          marginTop={8}
          title={translate('tavlo:Pay')}
          isLoading={isSaving}
          isLoadingText={translate('tavlo:Loading')}
          onPress={() => canOrder(payment) && setIsAsking(true)}
        />
      )}
      <ModalCustome
        isVisible={isAsking}
        closeButton={() => setIsAsking(false)}
        title={translate('tavlo:Payment_Detail')}
        foot={
          <BaseButtonNB
            width="100%"
            title="Tạo lệnh thanh toán"
            isLoading={isSaving}
            isLoadingText={translate('tavlo:Loading')}
            onPress={() => void save(order)}
          />
        }
      >
        <Amounts of={payment} />
        {wallet.kept > 0 && (
          <Text style={{ marginTop: 8 }}>
            {`Ví giữ lại ${formatVND(wallet.kept)} cho các khoản thu khác đang chờ thanh toán.`}
          </Text>
        )}
      </ModalCustome>
    </>
  );
}

const Amounts = ({ of: { bill, lines, wallet } }: { of: LoadedBill }) => (
  <LabelRows
    rows={[
      wallet?.balance !== undefined && { label: translate('tavlo:So_du_hien_tai'), value: formatVND(wallet.balance) },
      { label: translate('tavlo:So_tien_thanh_toan'), value: formatVND(bill.soTienPhaiThu ?? 0) },
      // The row stays where nothing is known: the button below it would move to where people press to try again.
      { label: translate('tavlo:So_tien_uu_dai'), value: lines ? formatVND(discountOf(lines)) : '--' },
      { label: translate('tavlo:So_tien_da_nop'), value: formatVND(bill.soTienDaThu ?? 0) },
      {
        label: translate('tavlo:So_tien_con_lai_phai_nop'),
        value: formatVND(bill.soTienConLai ?? 0),
        textValue: { fontWeight: '600', color: colorOf('primary.500') },
      },
    ]}
  />
);
