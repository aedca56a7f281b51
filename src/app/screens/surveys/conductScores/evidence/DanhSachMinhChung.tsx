/*
 * Shows what was declared of one kind of evidence in a chosen scoring round, and leads to a new
 * declaration. The kind comes with the route and the round from the filter; together they decide
 * which declarations are asked for, page by page. Adding needs a chosen round that is open for
 * evidence. The form for it gets the list's renew, so that a sent declaration shows up here.
 */
import { StyleSheet, View } from 'react-native';

import { ListCard } from '@/common/components/cards/ListCard';
import { PeriodText } from '@/common/components/cards/PeriodText';
import { ChoiceFilter } from '@/common/components/filters/ChoiceFilter';
import { useChoice } from '@/common/components/filters/useChoice';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { MapColorETrangThaiTiepNhanMinhChung } from '@/core/constants/conductScores';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { isOpenNow } from '@/core/utils/dateRanges';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import { popupOk } from '@/core/utils/interaction';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { recordIfAny, rowsOf } from '@/network/calls/answers';
import { getDanhSachDotChamDiem, getDanhSachLichSuKhaiBao } from '@/network/calls/conductScores';
import type { EvidenceConfig } from '@/network/records/conductScores';
import { Text } from '@/platform/kit/Text';

import { roundName } from '../roundName';

/**
 * Adds this screen's parameters to the shared ScreenParams by declaration merging.
 * ScreenProps<'DANHSACHMINHCHUNG'> below relies on the entry.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    DANHSACHMINHCHUNG: { item: EvidenceConfig };
  }
}

/** What the student has declared of one kind of evidence, by scoring round. */
export default function DanhSachMinhChung({ route: { params } }: ScreenProps<'DANHSACHMINHCHUNG'>) {
  // Renamed, since the rows of the list are called item too: there it is a declaration, here the
  // kind of evidence.
  const { item: kind } = params;
  // The rounds are labelled by roundName and chosen by _id, so round.value is an id while
  // round.chosen is the whole record.
  const round = useChoice(() => rowsOf(recordIfAny(getDanhSachDotChamDiem())), { label: roundName, value: '_id' });
  // The kind and the round are given as dependencies because both are in the condition; a change
  // of round has to bring another list and not further pages of the old one.
  const declarations = usePagedList(
    (page, limit) =>
      rowsOf(
        getDanhSachLichSuKhaiBao({
          page,
          limit,
          condition: { cauHinhMinhChungId: kind._id, dotChamDiemId: round.value ?? '' },
        }),
      ),
    [kind._id, round.value],
    { after: round },
  );

  // Checks in order and stops at the first refusal: a round must be chosen before its period can
  // be looked at.
  const add = () => {
    const refuse = (why: string) => popupOk(translate('tavlo:Notice_t'), why);
    if (!round.chosen) return refuse('Vui lòng chọn đợt khai báo');
    const { _id, thoiGianTiepNhanMinhChung } = round.chosen;
    // This is the period for handing in evidence, not the one for scoring. A round can be open for
    // one and closed for the other.
    if (!isOpenNow(thoiGianTiepNhanMinhChung ?? {})) return refuse('Ngoài thời gian khai báo minh chứng cho đợt này');
    // Passes the kind as item and the round as dot, the names EvidenceForm takes them by. Its
    // refreshing runs this list's renew.
    return navigateScreen(APP_SCREEN.THEMMOIMINHCHUNG, { item: kind, dot: _id, refreshing: declarations.renew });
  };
  return (
    <ScreenFrame
      title="Lịch sử khai báo"
      right={!round.isLoading && <HeaderButton icon="add" label={translate('tavlo:Add')} onPress={add} />}
    >
      <View style={styles.head}>
        <Text fontWeight="600" color="black" style={styles.kind}>
          {kind.tenMinhChung}
        </Text>
        <ChoiceFilter choice={round} label="Đợt khai báo" placeholder="Chọn đợt" marginTop={0} />
        {round.chosen && (
          <View>
            <Text fontSize="xs" color="gray.500">
              Đợt: <Text color="gray.700">{roundName(round.chosen)}</Text>
            </Text>
            <PeriodText period={round.chosen.thoiGianTiepNhanMinhChung} />
          </View>
        )}
      </View>
      <PagedList
        list={declarations}
        renderItem={({ item, index }) => {
          // The state falls back to an empty text so that it can serve as a key for the colour; a
          // missing name shows as dashes.
          const { trangThai = '', hoTen, maSinhVien, createdAt } = item;
          // Rows are numbered from 1, so index 0 reads "1.". A press opens the same screen as
          // adding does, but with the declaration as item and disable set, to be read only.
          return (
            <ListCard
              status={{ text: trangThai, scheme: MapColorETrangThaiTiepNhanMinhChung[trangThai] }}
              title={`${index + 1}. ${hoTen || '--'} (${maSinhVien ?? ''})`}
              lines={[['Ngày tạo', formatDate(createdAt, DATE_TIME)]]}
              onPress={() => navigateScreen(APP_SCREEN.THEMMOIMINHCHUNG, { item, disable: true })}
            />
          );
        }}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  head: { gap: HEIGHT(12), paddingTop: HEIGHT(16), paddingHorizontal: WIDTH(16) },
  kind: { textAlign: 'center' },
});
