/*
 * Shows a lecturer's name with a button that opens a window of contact details. The row's one
 * piece of state is whether that window is shown: the button sets it to true, and the window's
 * closeButton sets it back to false.
 */
import { useState } from 'react';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import type { LecturerContact } from '@/network/records/classes';
import { IconButton } from '@/platform/kit/IconButton';

import { ItemIconTitle } from './ItemIconTitle';
import { ModalInfoGiangVien } from './ModalInfoGiangVien';

type Props = { name: string; contact?: LecturerContact };

/** A lecturer, and the way to reach them. */
export function LecturerRow({ name, contact }: Props) {
  const [isShown, setIsShown] = useState(false);
  return (
    <ItemIconTitle label={translate('tavlo:Teacher')} content={name}>
      <IconButton
        icon={<ItemIconSVG title={translate('tavlo:See')} width={24} height={24} color={colors.primaryColor} />}
        accessibilityLabel={`${translate('tavlo:See')} ${name}`}
        margin={-10}
        onPress={() => setIsShown(true)}
      />
      <ModalInfoGiangVien name={name} data={contact} isVisible={isShown} closeButton={() => setIsShown(false)} />
    </ItemIconTitle>
  );
}

/**
 * Declared below the component that uses it, which works because colors is read only when the row
 * renders, after the whole module has run.
 */
const { colors } = ThemeResources;
