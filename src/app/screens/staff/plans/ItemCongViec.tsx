/*
 * Draws one task as a list card, with its state as a badge and its percentage in a circle beside
 * the text. The code after the title comes from the entry of the year's plan, two optional levels
 * up, and may be missing. Missing progress is drawn as 0.
 */
import { ListCard } from '@/common/components/cards/ListCard';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { formatDate } from '@/core/utils/dateText';
import { WIDTH } from '@/core/utils/sizing';
import { withCode } from '@/core/utils/text';
import { ProgressCircle } from '@/library/libcomponents/progress/ProgressCircle';
import type { PlanTask } from '@/network/records/workPlans';

import { taskBadges } from './states';

/**
 * `onPress` is left out where a task can't be opened; the card then gets undefined as its handler.
 */
type Props = { item: PlanTask; onPress?: () => void };

/** A task with how far it has got. */
export const ItemCongViec = ({ item, onPress }: Props) => (
  <ListCard
    status={taskBadges[item.trangThaiCongViec ?? '']}
    title={withCode(item.ten, item.keHoachHoatDongNam?.keHoachNam?.maHoatDong)}
    lines={[
      [translate('tavlo:Focal_agency'), item.donViDauMoi?.tenDonVi],
      [translate('tavlo:Finish_date'), formatDate(item.thoiGianKetThuc)],
    ]}
    aside={
      <ProgressCircle
        round
        radius={WIDTH(20)}
        progress={item.tienDoCongViec ?? 0}
        fg={ThemeResources.colors.primaryColor}
        textProgressStyle={{ fontFamily: ThemeResources.fonts.BeVietnamProMedium }}
      />
    }
    onPress={onPress}
  />
);
