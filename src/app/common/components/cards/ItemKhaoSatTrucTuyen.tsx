import { useAccount } from '@/core/store/useAccount';
import type { SurveyRound } from '@/network/records/surveys';

import { ListCard } from './ListCard';
import { openSurvey } from './openSurvey';
import { surveyStatus } from './surveyStatus';

export type SurveyTab = 'DANG_DIEN_RA' | 'DA_DIEN_RA';

type Props = {
  item: SurveyRound;
  /** Whether the list shows rounds that are open or those that have ended. */
  type: SurveyTab;
  /** Asked to load the list again once answers were sent. */
  refreshData?: () => void;
};

/** A survey round; a press opens its form. */
export function ItemKhaoSatTrucTuyen({ item, type, refreshData }: Props) {
  const { isStaff } = useAccount();
  return (
    <ListCard
      status={surveyStatus(item.daLam)}
      title={item.ten}
      period={item}
      onPress={() => openSurvey(item, { isReadOnly: type === 'DA_DIEN_RA', isStaff, refreshData })}
    />
  );
}
