import { View } from 'react-native';

import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';

import { ItemTrong } from './ItemTrong';

type Props = { onRetry: () => void; /** Says more than that something went wrong. */ text?: string };

/** Stands where something could not be loaded. */
export function FailedView({ onRetry, text = translate('tavlo:Da_co_loi_xay_ra') }: Props) {
  return (
    <View>
      <ItemTrong content={text} />
      <BaseButtonNB variant="outline" marginTop={0} title={translate('tavlo:Try_again')} onPress={() => onRetry()} />
    </View>
  );
}
