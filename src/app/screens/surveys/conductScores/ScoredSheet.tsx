import { useState } from 'react';

import { Loaded } from '@/common/components/load/Loaded';
import { type Load, useLoad } from '@/common/components/load/useLoad';
import { ENguoiTraLoiDrl } from '@/core/constants/conductScores';
import type { ConductScoringRound, ScoreAnswer } from '@/network/records/conductScores';

import { ConductSheetForm } from './ConductSheetForm';
import { loadPoints, type Sheet } from './loadSheet';
import { SheetHead } from './SheetHead';
import { TabbarDRL } from './TabbarDRL';

type Props = { round: ConductScoringRound; sheet: Sheet };

/** A sheet that can only be read, with the points of each scorer. */
export function ScoredSheet({ round, sheet: { blocks, evidence, state, points } }: Props) {
  const [tab, setTab] = useState(0);
  const officers = useLoad(() => loadPoints(round._id, ENguoiTraLoiDrl.BCS, evidence));
  const adviser = useLoad(() => loadPoints(round._id, ENguoiTraLoiDrl.CO_VAN_HOC_TAP, evidence));

  const sheetWith = (danhSachDiem: ScoreAnswer[]) => (
    <ConductSheetForm disabled duLieuDot={round} infoPhieuDiem={blocks} danhSachDiem={danhSachDiem} />
  );
  const loaded = (scores: Load<ScoreAnswer[]>) => (
    <Loaded of={scores} isEmpty={() => false}>
      {sheetWith}
    </Loaded>
  );
  return (
    <>
      <SheetHead round={round} state={state} points={[points, officers.data, adviser.data][tab]} isOwn={!tab} />
      <TabbarDRL
        index={tab}
        onIndexChange={setTab}
        tabs={[
          { title: 'Sinh viên đánh giá', page: sheetWith(points) },
          { title: 'Ban cán sự chấm điểm', page: loaded(officers) },
          { title: 'CVHT chấm điểm', page: loaded(adviser) },
        ]}
      />
    </>
  );
}
