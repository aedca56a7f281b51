/*
 * Lists the evaluation rounds of the person and decides what a tap on one does. If the round is
 * open and it is the person's turn, a modal asks for the form first and then leads to the sheet;
 * otherwise the sheet opens for reading, or a message says that the time is not right.
 */
import { useState } from 'react';

import { ListCard } from '@/common/components/cards/ListCard';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { ETrangThaiDanhGia, MapKeyColorTrangThaiDanhGia } from '@/core/constants/staffReviews';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { isOpenNow } from '@/core/utils/dateRanges';
import { DATE } from '@/core/utils/dateText';
import { showToastError } from '@/core/utils/interaction';
import { rowsOf } from '@/network/calls/answers';
import { getDotDanhGiaNS } from '@/network/calls/staffReviews';
import type { StaffEvaluationRound } from '@/network/records/staffReviews';

import { isTurnOf } from './evaluation';
import { ModalBieuMau } from './ModalBieuMau';

/** A round without an end is open at any time, as its card says. */
const isOpen = (round: StaffEvaluationRound) => !round.thoiGianKetThuc || isOpenNow(round);

/** The person's own evaluations, period by period. */
export default function DanhGiaCaNhan() {
  // The latest start comes first.
  const rounds = usePagedList(
    (page, limit) => rowsOf(getDotDanhGiaNS({ page, limit, sort: { thoiGianBatDau: -1 } })),
    [],
  );
  // The round for which a form is being chosen; the modal exists only while it is set.
  const [begun, setBegun] = useState<StaffEvaluationRound>();

  const open = (round: StaffEvaluationRound) => {
    // Both tests are needed: the period may still run after the person's turn is over, and the
    // turn may still be theirs after the period has ended.
    if (isOpen(round) && isTurnOf('caNhan', round.trangThaiLam)) return setBegun(round);
    // Comes second, so it concerns a round that cannot be filled in. If nothing was evaluated
    // there is no sheet to read, hence the message. A round that has ended with an evaluation
    // begun goes on to the line below.
    if (round.trangThaiLam === ETrangThaiDanhGia.CHUA_DANH_GIA) return showToastError('Ngoài thời gian đánh giá');
    return navigateScreen(APP_SCREEN.DETAILDANHGIACANHAN, { data: round, isDisabled: true });
  };
  return (
    <ScreenFrame title={translate('tavlo:Personal_review')}>
      <PagedList
        list={rounds}
        renderItem={({ item }) => (
          <ListCard
            status={{ text: item.trangThaiLam, scheme: MapKeyColorTrangThaiDanhGia[item.trangThaiLam ?? ''] }}
            title={item.tenDot}
            lines={[
              [translate('tavlo:Loai'), item.loaiDot],
              !!item.ghiChu && [translate('tavlo:Note'), item.ghiChu, 'whole'],
            ]}
            period={item}
            periodFormat={DATE}
            onPress={() => open(item)}
          />
        )}
      />
      {begun && (
        <ModalBieuMau
          round={begun}
          closeButton={() => setBegun(undefined)}
          onContinue={(bieuMau) => {
            // Clearing the state does not lose the round for the next line, because begun keeps
            // its value within this render.
            setBegun(undefined);
            navigateScreen(APP_SCREEN.DETAILDANHGIACANHAN, { data: begun, bieuMau, onRefresh: rounds.renew });
          }}
        />
      )}
    </ScreenFrame>
  );
}
