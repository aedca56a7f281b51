/*
 * Shows the progress notes of one task as numbered cards. The task comes whole with the route, so
 * nothing is asked of the server here: the notes are sorted by time, then each becomes a card, and
 * without notes an empty item takes their place.
 */
import { ListCard } from '@/common/components/cards/ListCard';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { DATE_TIME, formatDate, readDate } from '@/core/utils/dateText';
import { withCode } from '@/core/utils/text';
import type { PlanTask, ProgressNote } from '@/network/records/workPlans';

import { ETrangThaiTienDo, progressBadges } from './states';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    LICHSUTIENDOCONGVIEC: { item: PlanTask };
  }
}

/** What was reported of a task, the newest first. */
export default function LichSuTienDoCongViec({ route: { params } }: ScreenProps<'LICHSUTIENDOCONGVIEC'>) {
  // The spread makes a copy, because sort works in place and would otherwise reorder the list
  // inside the route's params.
  const notes = [...(params.item.ghiChuTienDoCongViec ?? [])].sort((a, b) => timeOf(b) - timeOf(a));
  return (
    <ScreenFrame title={translate('tavlo:Work_history')}>
      <PageScroll>
        {notes.length ? (
          notes.map((note, i) => <ItemLichSuCongViec key={i} note={note} number={i + 1} />)
        ) : (
          <ItemTrong />
        )}
      </PageScroll>
    </ScreenFrame>
  );
}

/**
 * A note without a readable time counts as 0, the start of 1970, and so sinks below the dated
 * ones.
 */
const timeOf = ({ thoiGian }: ProgressNote) => readDate(thoiGian)?.getTime() ?? 0;

/**
 * Number 1 is the newest note. The line on days of delay appears just for the state CHAM_TIEN_DO,
 * with "--" when the count is missing.
 */
const ItemLichSuCongViec = ({ note, number }: { note: ProgressNote; number: number }) => (
  <ListCard
    status={progressBadges[note.trangThaiTienDoCongViec ?? '']}
    title={`${number}. ${withCode(note.tenNguoiDienTienDo, note.maNguoiDienTienDo)}`}
    lines={[
      !!note.noiDungGhiChu && [translate('tavlo:Content'), note.noiDungGhiChu, 'whole'],
      note.trangThaiTienDoCongViec === ETrangThaiTienDo.CHAM_TIEN_DO &&
        translate('tavlo:Day_delay', { day: note.soNgayChamTienDo ?? '--' }),
      [translate('tavlo:time'), formatDate(note.thoiGian, DATE_TIME)],
    ]}
  />
);
