import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { WIDTH } from '@/core/utils/sizing';
import { HStack } from '@/platform/kit/Box';

type Props = {
  leftButton: () => void;
  rightButton: () => void;
  leftButtonTitle: string;
  rigthButtonTitle: string;
};

/** The two answers at the foot of a dialog. */
export function ViewTwoButton({ leftButton, rightButton, leftButtonTitle, rigthButtonTitle }: Props) {
  return (
    <HStack justifyContent="space-between">
      <BaseButtonNB variant="outline" width={WIDTH(140)} title={leftButtonTitle} onPress={leftButton} />
      <BaseButtonNB width={WIDTH(140)} title={rigthButtonTitle} onPress={rightButton} />
    </HStack>
  );
}
