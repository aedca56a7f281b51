import { useState } from 'react';

import { Card } from '@/common/components/cards/Card';
import { WIDTH } from '@/core/utils/sizing';
import { Checkbox } from '@/platform/kit/Checkbox';

type Props = {
  title: string;
  onCheck: (isChecked: boolean) => void;
  /** It was ticked earlier, which can't be undone. */
  defaultIsChecked?: boolean;
};

/** The commitment that somebody makes with the answers. */
export function ItemXacNhan({ title, onCheck, defaultIsChecked = false }: Props) {
  const [isChecked, setIsChecked] = useState(defaultIsChecked);
  return (
    <Card style={{ marginHorizontal: WIDTH(16) }}>
      <Checkbox
        isChecked={isChecked}
        isDisabled={defaultIsChecked}
        onChange={(isNow) => {
          setIsChecked(isNow);
          onCheck(isNow);
        }}
      >
        {title}
      </Checkbox>
    </Card>
  );
}
