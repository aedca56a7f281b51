import type { ComponentProps } from 'react';

import { HeaderButton } from '../screen/HeaderButton';
import { ScreenFrame } from '../screen/ScreenFrame';
import type { Majors } from './useMajors';

type Props = Omit<ComponentProps<typeof ScreenFrame>, 'subTitle'> & { majors: Majors };

/** A screen's frame in which a student with two majors changes between them. */
export const MajorFrame = ({ majors: { chosen, change }, right, ...frame }: Props) => (
  <ScreenFrame
    {...frame}
    subTitle={change && chosen?.ten}
    right={
      <>
        {change && <HeaderButton icon="arrow_swap_horizontal" label="Đổi ngành" onPress={change} />}
        {right}
      </>
    }
  />
);
