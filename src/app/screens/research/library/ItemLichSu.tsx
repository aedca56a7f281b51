import { ListCard } from '@/common/components/cards/ListCard';
import { translate } from '@/core/i18n/translate';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import type { LibraryVisit } from '@/network/records/library';

/** A visit to the library. One that lasts has no end yet. */
export const ItemLichSu = ({ item }: { item: LibraryVisit }) => (
  <ListCard
    lines={[
      [translate('tavlo:Time_start'), formatDate(item.thoiGianCheckIn, DATE_TIME)],
      [translate('tavlo:Time_end'), formatDate(item.thoiGianCheckOut, DATE_TIME)],
      [translate('tavlo:Session'), item.buoi],
    ]}
  />
);
