/*
 * Lists the scoring rounds and marks those that still wait for the student's own points. A press
 * opens the sheet of the round, and the list's renew goes along as onRefresh, so that the sheet's
 * screen can bring the list up to date after a save.
 */
import { StyleSheet } from 'react-native';

import { ListCard } from '@/common/components/cards/ListCard';
import { PagedList } from '@/common/components/list/PagedList';
import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { isOpenNow } from '@/core/utils/dateRanges';
import { recordIfAny, rowsOf } from '@/network/calls/answers';
import { getDanhSachDotChamDiem } from '@/network/calls/conductScores';
import type { ConductScoringRound } from '@/network/records/conductScores';
import { Badge } from '@/platform/kit/Badge';

import { roundName } from './roundName';
import { isHandedIn } from './sheetRules';

/** The rounds in which conduct is scored, the newest first. */
export default function DanhGiaPhieuDiemRenLuyen() {
  const rounds = useLoad(() => rowsOf(recordIfAny(getDanhSachDotChamDiem())), []);
  return (
    <ScreenFrame title="Phiếu điểm rèn luyện">
      <PagedList
        list={rounds}
        renderItem={({ item }) => (
          <ItemList
            item={item}
            onNavigate={() => navigateScreen(APP_SCREEN.CHITIETPHIEUDIEM, { item, onRefresh: rounds.renew })}
          />
        )}
      />
    </ScreenFrame>
  );
}

function ItemList({ item, onNavigate }: { item: ConductScoringRound; onNavigate: () => void }) {
  // A round may come without a scoring period; isOpenNow is then asked about an empty one instead
  // of undefined.
  const period = item.thoiGianSVChamDiem ?? {};
  // Both must hold: a round whose period is open but whose sheet is handed in gets no badge, and
  // neither does an unsent sheet outside its period.
  const isWaiting = isOpenNow(period) && !isHandedIn(item);
  return (
    <ListCard title={roundName(item)} period={period} onPress={onNavigate}>
      {isWaiting && (
        <Badge scheme="red" variant="solid" style={styles.now}>
          Chấm điểm ngay
        </Badge>
      )}
    </ListCard>
  );
}

const styles = StyleSheet.create({ now: { alignSelf: 'flex-end', paddingHorizontal: 12, borderRadius: 12 } });
