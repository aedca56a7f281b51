import type { ReactNode } from 'react';

import { BtnXoa } from '@/common/components/buttons/BtnXoa';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';

import { useHandBack } from '../useHandBack';

type Props = {
  title: string;
  /** Says which table it is, where one screen serves several. */
  subTitle?: string;
  /** Takes the row out of its table; the screen then leaves. */
  onDelete?: () => void;
  /** Nothing can be pressed until the row is saved. */
  isSaving?: boolean;
  children?: ReactNode;
};

/** The screen on which one row of a table field is filled in. */
export function RowScreen({ title, subTitle, onDelete, isSaving = false, children }: Props) {
  const handBack = useHandBack();
  return (
    <ScreenFrame
      title={title}
      subTitle={subTitle}
      right={onDelete && !isSaving && <BtnXoa onPress={() => handBack(onDelete)} />}
      loading={isSaving}
    >
      <FormScroll>{children}</FormScroll>
    </ScreenFrame>
  );
}
