import { View } from 'react-native';

import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';

import { ItemTrong } from './ItemTrong';

type Props = { onRetry: () => void; content?: string };

/** Stands where something could not be loaded. */
export function FailedView({ onRetry, content = translate('tavlo:Da_co_loi_xay_ra') }: Props) {
  return (
    <View>
      <ItemTrong content={content} />
      <BaseButtonNB variant="outline" marginTop={0} title={translate('tavlo:Try_again')} onPress={() => onRetry()} />
    </View>
  );
}
