/*
 * Shows the pending transfer of a bill with its code, amount, QR picture and guide. Four loads run
 * side by side: the transfer decides whether there is a page at all, while bill, account and
 * classes add to it as they arrive. The bill has one more say, as a settled one empties the page
 * even if a transfer is still pending. Coming back to the app asks for transfer and bill again,
 * since a payment made meanwhile changes both.
 */
import { useEffect, useMemo, useState } from 'react';

import { Card } from '@/common/components/cards/Card';
import { useNewestTask } from '@/common/components/list/useWholeList';
import { LoadedPage } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { useRenewal } from '@/common/components/load/useRenewal';
import { LabelRows } from '@/common/components/rows/LabelRows';
import { LoadMore } from '@/common/components/screen/LoadMore';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { EDoiTuongLopHanhChinh } from '@/core/constants/classes';
import { ESettingKey, ETransactionSourceType, ETransactionStatus } from '@/core/constants/payments';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { showToastError, showToastSuccess } from '@/core/utils/interaction';
import { formatVND } from '@/core/utils/numbers';
import { recordOf, rowsOf } from '@/network/calls/answers';
import { svGetLopHC } from '@/network/calls/classes';
import { getSetting, getTransactionV2 } from '@/network/calls/finance';
import type { Bill } from '@/network/records/finance';
import { copyText } from '@/platform/clipboard';
import { fileStore } from '@/platform/fileStore';
import { colorOf } from '@/platform/kit/theme';

import { HuongDanThanhToan } from './HuongDanThanhToan';
import { isSettled, loadBillNow, restAfter } from './payment';
import { TransferPicture } from './TransferPicture';
import { transferQr } from './transferQr';
import { useAskOnReturn } from './useAskOnReturn';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THAHTOANCONGNO: { infoDot: Bill };
  }
}

/** How to transfer what was ordered for a bill. */
export default function QRThanhToan({ route: { params } }: ScreenProps<'THAHTOANCONGNO'>) {
  const { infoDot } = params;
  const [isGuideOpen, setIsGuideOpen] = useState(false);
  const transfer = useLoad(() => loadTransfer(infoDot.identityCode), [infoDot.identityCode]);
  useAskOnReturn(transfer);

  // Apart from the transfer, which must neither wait for these nor stay because of them once it is paid.
  const begin = useNewestTask();
  // Stays the same object while infoDot does, so that a mere render doesn't change a dependency of
  // the bill's load.
  const known = useMemo(() => ({ current: { bill: infoDot } }), [infoDot]);
  const bill = useLoad(() => loadBillNow(known, begin()), [known, begin]);
  const account = useLoad(() => recordOf(getSetting(ESettingKey.THONG_TIN_THANH_TOAN, 'tai-chinh')), []);
  const classes = useLoad(() => rowsOf(svGetLopHC({ page: 1, limit: 10 })), []);
  // Unlike the bill, the account and the classes don't change through a payment, so they aren't
  // asked for on return.
  useAskOnReturn(bill);
  useRenewal(bill);
  useRenewal(account);
  useRenewal(classes);
  const reload: typeof transfer.reload = async (how) => {
    // Who pulls the page down asks for all of it.
    if (!how?.silent) for (const part of [bill, account, classes]) void part.reload({ silent: true });
    // The caller waits for the transfer alone; the other parts were started without await and
    // can't hold it up.
    await transfer.reload(how);
  };

  // While this is true, a bill still loading keeps the transfer back, lest a code appear and
  // vanish when the bill turns out to be paid. It turns false once and stays so, which means later
  // reloads of the bill don't hide the page.
  const [isPatient, setIsPatient] = useState(true);
  useEffect(() => {
    // The constant stands further down, but the effect runs after the whole module has been
    // evaluated, so it is set by then.
    const timer = setTimeout(() => setIsPatient(false), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  // One that waits for a paid bill was ordered twice.
  const isPaid = !!bill.data && isSettled(bill.data.bill);

  return (
    <ScreenFrame title={translate('tavlo:Pay')}>
      <LoadedPage
        of={{ ...transfer, reload, data: isPaid ? null : transfer.data }}
        emptyText="Khoản thu này không còn lệnh chuyển khoản nào đang chờ"
      >
        {(transfer) => {
          // The time counts from the opening of the page. A bill that answers after 2 seconds lets
          // the transfer show then, one that hangs delays it to 5.
          if (bill.isLoading && isPatient) return <LoadMore />;
          // Without a bill there is no rest, and the rows for wallet and remainder are left out,
          // as they are at zero. With 2,330,000 not covered by the transfer and 500,000 in the
          // wallet, they show 500,000 and 1,830,000.
          const rest = bill.data && restAfter(transfer, bill.data);
          // The picture needs the account's data; until then the page shows a loader in its place,
          // or a notice with a retry after a failure.
          const picture = account.data && transferQr(account.data, transfer, infoDot.userFullname);
          return (
            <Card>
              <LabelRows
                rows={[
                  // Each campus has an account of its own. Without the classes, that of the QR code counts.
                  !classes.isLoading && {
                    label: translate('tavlo:Payment_guide'),
                    value: translate('tavlo:See'),
                    onPress: () => setIsGuideOpen(true),
                  },
                  {
                    label: translate('tavlo:Payment_code'),
                    value: transfer.identityCode,
                    onPress: () => void copyCode(transfer.identityCode),
                  },
                  {
                    label: translate('tavlo:Amount_of_money'),
                    value: formatVND(transfer.amount ?? 0),
                    textValue: { fontWeight: '600', color: colorOf('primary.500') },
                  },
                  !!rest?.fromWallet && { label: 'Ví trả', value: formatVND(rest.fromWallet) },
                  !!rest?.toPay && { label: 'Còn phải nộp thêm', value: formatVND(rest.toPay) },
                  !!picture && {
                    label: translate('tavlo:QR_code'),
                    value: translate('tavlo:Download_QR'),
                    onPress: () => void savePicture(picture),
                  },
                ]}
              />
              {classes.hasFailed && <NotLoaded what="Hướng dẫn cho phân hiệu" onRetry={classes.reload} />}
              {picture && <TransferPicture address={picture} />}
              {!account.data &&
                (account.isLoading ? (
                  <LoadMore />
                ) : (
                  <NotLoaded what={translate('tavlo:QR_code')} onRetry={account.reload} />
                ))}
              <HuongDanThanhToan
                isVisible={isGuideOpen}
                closeButton={() => setIsGuideOpen(false)}
                transfer={transfer}
                account={account.data ?? {}}
                isPhanHieu={!!classes.data?.some(({ doiTuong }) => doiTuong === EDoiTuongLopHanhChinh.PH)}
              />
            </Card>
          );
        }}
      </LoadedPage>
    </ScreenFrame>
  );
}

/** Milliseconds. Nobody waits longer for their code because the bill doesn't come. */
const PATIENCE = 5000;

/** Null when none is waited for any more. */
async function loadTransfer(billIdentityCode: string) {
  // All three must match: still pending, for this bill, and paid from outside. What the wallet
  // pays is no transfer the student has to make.
  const condition = {
    status: ETransactionStatus.PENDING,
    billIdentityCode,
    fromAccount: ETransactionSourceType.EXTERNAL,
  };
  const transfers = await rowsOf(getTransactionV2({ condition }));
  // An empty list becomes null, while a falsy result of rowsOf is handed on as it is. Of several
  // pending transfers, the first in the gateway's order is shown.
  return transfers && (transfers[0] ?? null);
}

async function copyCode(code: string) {
  await copyText(code);
  showToastSuccess(translate('tavlo:Copied_payment_code'));
}

async function savePicture(address: string) {
  try {
    // The time in the name keeps pictures saved at different moments apart.
    const outcome = await fileStore.savePicture(address, `image_${Date.now()}.png`);
    if (outcome === 'saved') showToastSuccess(translate('tavlo:Download_QR_payment_success'));
    else if (outcome === 'opened') showToastSuccess('Mã QR đã được mở trong thẻ mới, hãy lưu ảnh từ đó');
    // After a refusal the phone doesn't ask again, so the settings are the only way.
    else showToastError('Hãy cho phép ứng dụng lưu ảnh trong cài đặt của điện thoại');
  } catch {
    // Reached when saving throws. A refused permission comes back as an outcome instead and has
    // its own message above.
    showToastError(translate('tavlo:Download_QR_payment_fail'));
  }
}
