/*
 * Shows the menu of the research section, a fixed list of three entries that FlatlistItem draws.
 */
import { FlatlistItem } from '@/common/components/menu/FlatlistItem';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';

/**
 * The titles are translated once, when this module is loaded, not on render.
 */
const functions = [
  { title: translate('tavlo:Overview') },
  { title: translate('tavlo:Product') },
  { title: translate('tavlo:Work') },
];

/** What staff can do about their research. */
export default function QuanLyKhoaHocV2() {
  return (
    <ScreenFrame title={translate('tavlo:Scientific_and_technological_results')}>
      <FlatlistItem data={functions} />
    </ScreenFrame>
  );
}
