import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { WIDTH } from '@/core/utils/sizing';
import { HStack } from '@/platform/kit/Box';

type Props = {
  leftButton: () => void;
  rightButton: () => void;
  leftButtonTitle: string;
  rigthButtonTitle: string;
  /** The right one is at work. */
  isLoading?: boolean;
};

/** The two answers at the foot of a dialog. */
export function ViewTwoButton(props: Props) {
  const { leftButton, rightButton, leftButtonTitle, rigthButtonTitle, isLoading } = props;
  return (
    <HStack justifyContent="space-between">
      <BaseButtonNB variant="outline" width={WIDTH(140)} title={leftButtonTitle} onPress={leftButton} />
      <BaseButtonNB width={WIDTH(140)} title={rigthButtonTitle} isLoading={isLoading} onPress={rightButton} />
    </HStack>
  );
}
