import { StyleSheet } from 'react-native';

import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { useAccount } from '@/core/store/useAccount';

import { accountInfo } from './accountInfo';
import { HeaderTrangCaNhan } from './HeaderTrangCaNhan';
import { ViewInfo } from './ViewInfo';

export default function TrangCaNhan() {
  const { account } = useAccount();
  return (
    <ScreenFrame title={translate('tavlo:Account_information')}>
      <PageScroll contentContainerStyle={styles.content}>
        <HeaderTrangCaNhan account={account} />
        {accountInfo(account).map((rows) => (
          <ViewInfo key={rows[0]?.label} arrInfo={rows} />
        ))}
      </PageScroll>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: 0, paddingHorizontal: 0, paddingTop: 0 } });
