import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { usePerson } from '@/common/components/load/usePerson';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import type { ScreenProps } from '@/core/navigation/screens';
import type { ConductScoringRound } from '@/network/records/conductScores';

import { loadSheet } from './loadSheet';
import { OwnSheet } from './OwnSheet';
import { ScoredSheet } from './ScoredSheet';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    CHITIETPHIEUDIEM: {
      item: ConductScoringRound;
      /** Called once the sheet was saved or sent. */
      onRefresh?: () => void;
    };
  }
}

const TITLE = 'Phiếu điểm rèn luyện';

/** A student's conduct sheet: to fill in until it is sent or the time is over, from then on to read. */
export default function ChiTietPhieuDiem({ route: { params } }: ScreenProps<'CHITIETPHIEUDIEM'>) {
  const { item: round, onRefresh } = params;
  const { ssoId, ...person } = usePerson({ byId: true });
  const sheet = useLoad(() => loadSheet(round, ssoId), [round, ssoId], { after: person });
  if (sheet.data?.isEditable) {
    return <OwnSheet title={TITLE} round={round} sheet={sheet.data} onRefresh={onRefresh} />;
  }
  return (
    <ScreenFrame title={TITLE}>
      <Loaded of={sheet}>{(it) => <ScoredSheet round={round} sheet={it} />}</Loaded>
    </ScreenFrame>
  );
}
