/*
 * Lists trainings of one kind page by page, and lets the person's own ones be added to. The type
 * picks the group of calls, and that group feeds both the list and the search for the stored
 * version of an entry. A press on a row leads either to a modal for reading or to the request
 * form, depending on the approval. The form gets the list's renew as its callback, so that a
 * change there can show up here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AddPlus, endsAboveAddPlus } from '@/common/components/buttons/AddPlus';
import { ListCard } from '@/common/components/cards/ListCard';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { useLoad } from '@/common/components/load/useLoad';
import { storedIn } from '@/common/components/save/storedIn';
import { ModalChiTietNhanSu } from '@/common/components/rows/ModalChiTietNhanSu';
import { EQuaTrinhDaoTaoBoiDuong } from '@/core/constants/personnel';
import type { ValueOf } from '@/core/constants/valueTable';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { formatDate } from '@/core/utils/dateText';
import { rowsOf } from '@/network/calls/answers';
import { getQuocGia } from '@/network/calls/personnelCatalogues';
import { ownTrainings, sentTrainings } from '@/network/calls/personnelHistory';
import type { TrainingProcessRecord } from '@/network/records/personnelHistory';
import { Text } from '@/platform/kit/Text';

import { ETrangThaiDuyetDTBD, MapColorTrangThaiDuyetDTBD } from './approval';
import { modalFormat } from './modalFormat';

/** One kind of trainings. An approved one can only be read, any other is opened in the request form. */
export function DanhSachQuaTrinhCuDi({ type }: { type: ValueOf<typeof EQuaTrinhDaoTaoBoiDuong> }) {
  const isOwn = type === EQuaTrinhDaoTaoBoiDuong.CA_NHAN;
  const trainings = isOwn ? ownTrainings : sentTrainings;
  // Shared by the list and by storedIn, so a record is looked up again among the same kind of
  // trainings that it was opened from.
  const fetchPage = (page: number, limit: number) => rowsOf(trainings.list({ page, limit }));
  const list = usePagedList(fetchPage, [trainings]);
  const countries = useLoad(() => rowsOf(getQuocGia()), []);
  // Both the content of the modal and whether it is visible: undefined closes it.
  const [shown, setShown] = useState<TrainingProcessRecord>();

  // Without itemData the form adds a new request, and load stays undefined because there is no
  // stored one to ask for.
  const openForm = (itemData?: TrainingProcessRecord) =>
    navigateScreen(APP_SCREEN.THEMMOIQUATRINHCUDIDTBD, {
      itemData,
      load: itemData && (() => storedIn(fetchPage, itemData._id)),
      onRefresh: list.renew,
    });
  // Only the exact status 'Duyệt' opens the modal. A training without a status goes to the form,
  // as 'Chờ xử lý' and 'Từ chối' do.
  const open = (training: TrainingProcessRecord) =>
    training.trangThaiDuyet === ETrangThaiDuyetDTBD.DUYET ? setShown(training) : openForm(training);

  return (
    <>
      <PagedList
        list={list}
        contentContainerStyle={isOwn && endsAboveAddPlus}
        renderItem={({ item }) => <ItemQuaTrinhCuDi item={item} onPress={() => open(item)} />}
      />
      <AddPlus visible={isOwn} onAdd={() => openForm()} />
      <ModalChiTietNhanSu
        missing="--"
        data={shown ? modalFormat(shown, countries.data) : []}
        isVisible={!!shown}
        closeButton={() => setShown(undefined)}
      />
    </>
  );
}

/**
 * A training without a status looks up its colour under an empty key, which is none of the four
 * known states. Dates that can't be shown appear as '--'.
 */
function ItemQuaTrinhCuDi({ item, onPress }: { item: TrainingProcessRecord; onPress: () => void }) {
  const { trangThaiDuyet, hinhThucDaoTao, thongTinNhanSu, tuNgay, denNgay } = item;
  return (
    <ListCard
      status={{ text: trangThaiDuyet, scheme: MapColorTrangThaiDuyetDTBD[trangThaiDuyet ?? ''] }}
      title={hinhThucDaoTao?.ten ?? '--'}
      lines={[[translate('tavlo:Unit'), thongTinNhanSu?.donViChinh?.ten]]}
      onPress={onPress}
    >
      <View style={styles.dates}>
        {[
          [translate('tavlo:FromDate'), tuNgay],
          [translate('tavlo:ToDate'), denNgay],
        ].map(([label, date]) => (
          <Text key={label} fontSize="xs" color="gray.500">
            {label}: {formatDate(date) ?? '--'}
          </Text>
        ))}
      </View>
    </ListCard>
  );
}

/**
 * On a narrow card the second date wraps below the first instead of being squeezed.
 */
const styles = StyleSheet.create({
  dates: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
});
