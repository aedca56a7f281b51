import { View } from 'react-native';

import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';

import { ItemTrong } from './ItemTrong';

/** Stands where something could not be loaded. */
export function FailedView({ onRetry }: { onRetry: () => void }) {
  return (
    <View>
      <ItemTrong content={translate('tavlo:Da_co_loi_xay_ra')} />
      <BaseButtonNB variant="outline" marginTop={0} title={translate('tavlo:Try_again')} onPress={() => onRetry()} />
    </View>
  );
}
