/*
 * Shows a sheet for reading, with a tab each for the student, the class officers and the adviser.
 * The student's points come with the sheet, while those of the other two are loaded here. The
 * current tab decides whose points the head sums up, and each page puts its points into a disabled
 * form of its own.
 */
import { useState } from 'react';

import { useFormState } from '@/common/components/fields/formState';
import { Loaded } from '@/common/components/load/Loaded';
import { type Load, useLoad } from '@/common/components/load/useLoad';
import { ENguoiTraLoiDrl } from '@/core/constants/conductScores';
import type { ConductScoringRound, ScoreAnswer } from '@/network/records/conductScores';
import type { SurveyBlock } from '@/network/records/surveys';

import { ConductSheetForm, scoresOf } from './ConductSheetForm';
import { loadPoints, type Sheet } from './loadSheet';
import { SheetHead } from './SheetHead';
import { TabbarDRL } from './TabbarDRL';

type Props = { round: ConductScoringRound; sheet: Sheet };

/** A sheet that can only be read, with the points of each scorer. */
export function ScoredSheet({ round, sheet: { blocks, evidence, state, points } }: Props) {
  const [tab, setTab] = useState(0);
  // Both loads are started by the sheet itself and not by their tabs, so the head can take its
  // points from them whichever page is shown.
  const officers = useLoad(() => loadPoints(round._id, ENguoiTraLoiDrl.BCS, evidence), [round._id, evidence]);
  const adviser = useLoad(() => loadPoints(round._id, ENguoiTraLoiDrl.CO_VAN_HOC_TAP, evidence), [round._id, evidence]);

  // A scorer who has given nothing yet is not treated as empty: the criteria still show, each with
  // 0.
  const loaded = (scores: Load<ScoreAnswer[]>) => (
    <Loaded of={scores} isEmpty={() => false}>
      {(given) => <Criteria blocks={blocks} points={given} />}
    </Loaded>
  );
  // The array of points below must keep the order of the tabs, since both are read by the same
  // index. Tab 0 is the student's, hence isOwn={!tab}.
  return (
    <>
      <SheetHead round={round} state={state} points={[points, officers.data, adviser.data][tab]} isOwn={!tab} />
      <TabbarDRL
        index={tab}
        onIndexChange={setTab}
        tabs={[
          { title: 'Sinh viên đánh giá', page: <Criteria blocks={blocks} points={points} /> },
          { title: 'Ban cán sự chấm điểm', page: loaded(officers) },
          { title: 'CVHT chấm điểm', page: loaded(adviser) },
        ]}
      />
    </>
  );
}

/**
 * A component of its own because useFormState is a hook and can't be called in the callback that
 * Loaded is given.
 */
function Criteria({ blocks, points }: { blocks: SurveyBlock[]; points: ScoreAnswer[] }) {
  return <ConductSheetForm disabled infoPhieuDiem={blocks} control={useFormState(scoresOf(points))} />;
}
