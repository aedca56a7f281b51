import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import type { ScreenProps } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';
import type { ConductScoringRound } from '@/network/records/conductScores';

import { ConductSheetForm } from './ConductSheetForm';
import { loadSheet } from './loadSheet';
import { ScoredSheet } from './ScoredSheet';
import { SheetHead } from './SheetHead';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    CHITIETPHIEUDIEM: {
      item: ConductScoringRound;
      /** Called once the sheet was saved or sent. */
      onRefresh?: () => void;
    };
  }
}

/** A student's conduct sheet: to fill in until it is sent or the time is over, from then on to read. */
export default function ChiTietPhieuDiem({ route: { params } }: ScreenProps<'CHITIETPHIEUDIEM'>) {
  const { item: round, onRefresh } = params;
  const { account } = useAccount();
  const sheet = useLoad(() => loadSheet(round, account?.ssoId ?? ''));
  return (
    <ScreenFrame title="Phiếu điểm rèn luyện">
      <Loaded of={sheet}>
        {(it) =>
          it.isEditable ? (
            <>
              <SheetHead isOwn round={round} state={it.state} points={it.points} />
              <ConductSheetForm
                duLieuDot={round}
                infoPhieuDiem={it.blocks}
                danhSachDiem={it.points}
                onRefresh={onRefresh}
              />
            </>
          ) : (
            <ScoredSheet round={round} sheet={it} />
          )
        }
      </Loaded>
    </ScreenFrame>
  );
}
