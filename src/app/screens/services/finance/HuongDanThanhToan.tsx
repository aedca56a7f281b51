/*
 * Explains in a modal how to make a transfer. Students of the branch campus get fixed steps with
 * the account from the settings; the others get steps filled in from their transfer and the loaded
 * payment account. Both show account numbers through AccountNumber, which copies what it displays.
 */
import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { showToastSuccess } from '@/core/utils/interaction';
import type { PaymentAccountSetting, PaymentTransaction } from '@/network/records/finance';
import { copyText } from '@/platform/clipboard';
import { VStack } from '@/platform/kit/Box';
import { Link, Text } from '@/platform/kit/Text';
import { settings } from '@/platform/settings';

import { accountFor } from './transferQr';

type GuideProps = { transfer: PaymentTransaction; account: PaymentAccountSetting };
/**
 * The transfer and the account are required for branch students as well, although only Guide reads
 * them.
 */
type Props = GuideProps & {
  isVisible: boolean;
  closeButton: () => void;
  /** The student belongs to the branch campus, which has an account of its own. */
  isPhanHieu: boolean;
};

/** The ways to transfer, step by step. */
export const HuongDanThanhToan = ({ isVisible, closeButton, isPhanHieu, ...guide }: Props) => (
  <ModalCustome isVisible={isVisible} closeButton={closeButton} title={translate('tavlo:Payment_guide')}>
    <VStack space={3}>
      <Text fontWeight="600">{translate('tavlo:Tieu_de_huong_dan_QR')}</Text>
      {isPhanHieu ? <BranchGuide /> : <Guide {...guide} />}
      <Text>{translate('tavlo:Payment_note')}</Text>
    </VStack>
  </ModalCustome>
);

/**
 * Without an account in the settings its line is dropped and the steps remain. The `!!` matters
 * because this spot lies outside a Text, where React Native accepts no bare string.
 */
const BranchGuide = () => (
  <>
    <Text>{translate('tavlo:Guide_PH_1')}</Text>
    <Text>{translate('tavlo:Guide_PH_2')}</Text>
    {!!settings.branchAccount && (
      <Text>
        - {translate('tavlo:So_tai_khoan')}: <AccountNumber>{settings.branchAccount}</AccountNumber>
      </Text>
    )}
    <Text>{translate('tavlo:Guide_PH_3')}</Text>
    <Text>{translate('tavlo:Guide_PH_4')}</Text>
    <Text>{translate('tavlo:Payment_Guide_Step_3')}</Text>
  </>
);

function Guide({ transfer, account }: GuideProps) {
  // Either field may be absent, as QRThanhToan passes an empty object while it has no account. The
  // link and the account number then drop out one by one, while the student's code stays, since it
  // comes from the transfer.
  const { urlHuongDanThanhToan: sourcePDF, tienToTaiKhoan } = account;
  const title = translate('tavlo:Payment_guide');
  return (
    <>
      <Text>{translate('tavlo:Payment_Guide_Step_1')}</Text>
      <Text>
        {translate('tavlo:Payment_Guide_Step_2')}
        {!!sourcePDF && (
          <Link onPress={() => navigateScreen(APP_SCREEN.SEEPDF, { content: { title, sourcePDF } })}>
            {translate('tavlo:Here').toLowerCase()}
          </Link>
        )}
        .{'\n'}
        {translate('tavlo:Student_back_acc')}
        <Text fontWeight="700" color="primary.500">
          {transfer.identityCode}
        </Text>
        {!!tienToTaiKhoan && (
          <>
            {'\n'}
            {translate('tavlo:Bank_24/7')} <AccountNumber>{accountFor(account, transfer)}</AccountNumber>
          </>
        )}
      </Text>
    </>
  );
}

/** A press copies it: on a phone, the bank's app lies beside this one. */
const AccountNumber = ({ children }: { children: string }) => (
  <Link fontWeight="700" color="primary.500" onPress={() => void copyAccount(children)}>
    {children}
  </Link>
);

/**
 * The message waits for the copy, so it doesn't announce a number that isn't on the clipboard yet.
 */
async function copyAccount(number: string) {
  await copyText(number);
  showToastSuccess('Đã sao chép số tài khoản');
}
