import { ScrollView, StyleSheet } from 'react-native';

import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { useAccount } from '@/core/store/useAccount';
import { HEIGHT } from '@/core/utils/sizing';

import { accountInfo } from './accountInfo';
import { HeaderTrangCaNhan } from './HeaderTrangCaNhan';
import { ViewInfo } from './ViewInfo';

export default function TrangCaNhan() {
  const { account } = useAccount();
  return (
    <ScreenFrame title={translate('tavlo:Account_information')}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <HeaderTrangCaNhan account={account} />
        {accountInfo(account).map((rows) => (
          <ViewInfo key={rows[0]?.label} arrInfo={rows} />
        ))}
      </ScrollView>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: HEIGHT(32) } });
