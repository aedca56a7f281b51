import type { ComponentProps } from 'react';

import { HStack } from '@/platform/kit/Box';

import { HeaderButton } from '../screen/HeaderButton';
import { ScreenFrame } from '../screen/ScreenFrame';
import type { Majors } from './useMajors';

type Props = ComponentProps<typeof ScreenFrame> & { majors: Majors };

/** A screen's frame in which a student with two majors changes between them. */
export function MajorFrame({ majors, title, right, ...frame }: Props) {
  const { chosen, change } = majors;
  return (
    <ScreenFrame
      {...frame}
      title={change && chosen?.ten ? `${title}\n${chosen.ten}` : title}
      right={
        <HStack space={4} alignItems="center">
          {change && <HeaderButton icon="arrow_swap_horizontal" label="Đổi ngành" onPress={change} />}
          {right}
        </HStack>
      }
    />
  );
}
