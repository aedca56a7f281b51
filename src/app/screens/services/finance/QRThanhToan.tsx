import { useState } from 'react';

import { Card } from '@/common/components/cards/Card';
import { useNewestTask } from '@/common/components/list/useWholeList';
import { LoadedPage } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { LabelRows } from '@/common/components/rows/LabelRows';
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
import { loadBillNow, restAfter } from './payment';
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
  const begin = useNewestTask();
  const payment = useLoad(() => loadTransfer(infoDot, begin()), [infoDot, begin]);
  useAskOnReturn(payment);

  return (
    <ScreenFrame title={translate('tavlo:Pay')}>
      <LoadedPage of={payment} emptyText="Khoản thu này không còn lệnh chuyển khoản nào đang chờ">
        {({ transfer, account, isBranch, rest }) => {
          const picture = account && transferQr(account, transfer, infoDot.userFullname);
          return (
            <Card>
              <LabelRows
                rows={[
                  {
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
              {picture && <TransferPicture address={picture} />}
              {!account && <NotLoaded what={translate('tavlo:QR_code')} onRetry={payment.reload} />}
              <HuongDanThanhToan
                isVisible={isGuideOpen}
                closeButton={() => setIsGuideOpen(false)}
                transfer={transfer}
                account={account ?? {}}
                isPhanHieu={isBranch}
              />
            </Card>
          );
        }}
      </LoadedPage>
    </ScreenFrame>
  );
}

/** Null when no transfer is waited for any more. The page does without everything else that can't be read. */
async function loadTransfer(bill: Bill, isWanted: () => boolean) {
  const condition = {
    status: ETransactionStatus.PENDING,
    billIdentityCode: bill.identityCode,
    fromAccount: ETransactionSourceType.EXTERNAL,
  };
  const [transfers, account, classes, now] = await Promise.all([
    rowsOf(getTransactionV2({ condition })),
    recordOf(getSetting(ESettingKey.THONG_TIN_THANH_TOAN, 'tai-chinh')),
    rowsOf(svGetLopHC({ page: 1, limit: 10 })),
    loadBillNow(bill, isWanted),
  ]);
  const isBranch = !!classes?.some(({ doiTuong }) => doiTuong === EDoiTuongLopHanhChinh.PH);
  const transfer = transfers?.[0];
  return transfers && (transfer ? { transfer, account, isBranch, rest: restAfter(transfer, now) } : null);
}

async function copyCode(code: string) {
  await copyText(code);
  showToastSuccess(translate('tavlo:Copied_payment_code'));
}

async function savePicture(address: string) {
  try {
    const outcome = await fileStore.savePicture(address, `image_${Date.now()}.png`);
    if (outcome === 'saved') showToastSuccess(translate('tavlo:Download_QR_payment_success'));
    else if (outcome === 'opened') showToastSuccess('Mã QR đã được mở trong thẻ mới, hãy lưu ảnh từ đó');
    // After a refusal the phone doesn't ask again, so the settings are the only way.
    else showToastError('Hãy cho phép ứng dụng lưu ảnh trong cài đặt của điện thoại');
  } catch {
    showToastError(translate('tavlo:Download_QR_payment_fail'));
  }
}
