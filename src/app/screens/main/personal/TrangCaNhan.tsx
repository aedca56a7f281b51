import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { StandIn } from '@/common/components/load/StandIn';
import { usePerson } from '@/common/components/load/usePerson';
import { LabelRows } from '@/common/components/rows/LabelRows';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';

import { accountInfo } from './accountInfo';
import { HeaderTrangCaNhan } from './HeaderTrangCaNhan';

export default function TrangCaNhan() {
  const person = usePerson({ mayBeRefused: true });
  // The load is also kept whole as person, since StandIn takes all of it. The header is drawn in
  // either case, so it must cope with an account that has not come yet.
  const { account, isLoading, hasFailed } = person;
  return (
    <ScreenFrame title={translate('tavlo:Account_information')}>
      <PageScroll contentContainerStyle={styles.content}>
        <HeaderTrangCaNhan account={account} />
        {isLoading || hasFailed ? (
          <StandIn for={person} />
        ) : (
          accountInfo(account).map((rows, i) => (
            <Card key={i} style={styles.card}>
              <LabelRows missing="--" rows={rows} />
            </Card>
          ))
        )}
      </PageScroll>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: 0, paddingHorizontal: 0, paddingTop: 0 },
  card: { marginTop: HEIGHT(24), marginHorizontal: WIDTH(16), paddingVertical: 0 },
});
