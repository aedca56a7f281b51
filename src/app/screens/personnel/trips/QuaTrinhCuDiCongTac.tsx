/*
 * Shows the business trips in a short table and the rest of a trip's data in a modal. A press on a
 * row puts that record into state, and detailsOf turns it into labelled rows. The countries are
 * loaded beside the trips, because a trip holds just the id of its country. The table doesn't wait
 * for them, so a trip can be opened before its country has a name.
 */
import { useState } from 'react';

import { useWholeList } from '@/common/components/list/useWholeList';
import { Loaded } from '@/common/components/load/Loaded';
import { PullToReload } from '@/common/components/load/PullToReload';
import { useLoad } from '@/common/components/load/useLoad';
import { type DetailRow, ModalChiTietNhanSu } from '@/common/components/rows/ModalChiTietNhanSu';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { SkeletonTable } from '@/common/components/table/SkeletonTable';
import { type Column, Table } from '@/common/components/table/Table';
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import { knownVND } from '@/core/utils/numbers';
import { tick } from '@/core/utils/text';
import { rowsOf } from '@/network/calls/answers';
import { getQuocGia } from '@/network/calls/personnelCatalogues';
import { businessTrips } from '@/network/calls/personnelHistory';
import type { Country } from '@/network/records/personnelCatalogues';
import type { BusinessTripRecord } from '@/network/records/personnelHistory';

import { ABROAD, withId } from '../records/parts';
import { fileRow } from './parts';

/**
 * The titles are translated once, when the module is loaded, and not on each render.
 */
const columns: Column<BusinessTripRecord>[] = [
  { title: translate('tavlo:Type_of_work'), width: 105, cell: ({ loaiCongTac }) => loaiCongTac },
  { title: translate('tavlo:Place_of_work'), width: 140, cell: ({ donViCongTac }) => donViCongTac },
  { title: translate('tavlo:FromDate'), width: 98, cell: ({ tuNgay }) => formatDate(tuNgay) },
];

/** The trips on which the person was sent. */
export default function QuaTrinhCuDiCongTac() {
  const trips = useWholeList((page, limit) => rowsOf(businessTrips.list({ page, limit })), []);
  // The result of this load isn't checked for failure here: without the countries, one row of the
  // modal has no value and the rest stays as it is.
  const countries = useLoad(() => rowsOf(getQuocGia()), []);
  // The pressed trip, kept as a whole record, so opening the modal needs no further request. The
  // rows are worked out again on each render, and the country's name appears in an open modal once
  // the catalogue has come.
  const [shown, setShown] = useState<BusinessTripRecord>();
  return (
    <ScreenFrame title={translate('tavlo:Process_sending_for_business_trip')}>
      {trips.isLoading ? (
        <SkeletonTable />
      ) : (
        <Loaded of={trips}>
          {(rows) => (
            <PageScroll refreshControl={<PullToReload of={trips} />}>
              <Table isNumbered={false} columns={columns} rows={rows} onPress={setShown} />
            </PageScroll>
          )}
        </Loaded>
      )}
      <ModalChiTietNhanSu
        missing="--"
        data={shown ? detailsOf(shown, countries.data) : []}
        isVisible={!!shown}
        closeButton={() => setShown(undefined)}
      />
    </ScreenFrame>
  );
}

/**
 * The order here is the order of the list handed to the modal. A row that doesn't apply becomes
 * false and keeps its place, so the list has 21 entries for any trip: one that didn't go abroad
 * and has no result yet gives 19 rows and two false. The last condition needs its double negation,
 * since an undefined or null result would otherwise end up in the list, where the type allows just
 * rows and false.
 */
const detailsOf = (trip: BusinessTripRecord, countries?: Country[]): (DetailRow | false)[] => [
  { label: translate('tavlo:Ho_ten'), value: trip.hoTen },
  { label: translate('tavlo:Unit'), value: trip.thongTinNhanSu?.donViChinh?.ten },
  { label: translate('hoSoNhanSu:viTriChucDanh'), value: trip.thongTinNhanSu?.donViViTri?.tenChucVu },
  { label: translate('tavlo:Position_of_work'), value: trip.chucVuCongTac },
  { label: 'Chủ đề công tác', value: trip.noiDungCongTac, mutiline: true },
  { label: translate('tavlo:Decision_number'), value: trip.soQuyetDinh },
  { label: translate('tavlo:Type_of_decision'), value: trip.loaiQuyetDinh },
  { label: translate('tavlo:Decision_date'), value: trip.ngayQuyetDinhFormat },
  { label: 'Địa điểm công tác', value: trip.loaiCongTac },
  trip.loaiCongTac === ABROAD && {
    label: translate('tavlo:Country'),
    value: withId(countries, trip.quocGiaCongTacId)?.tenQuocTich,
  },
  { label: translate('tavlo:Place_of_work'), value: trip.donViCongTac },
  { label: translate('tavlo:Address'), value: trip.diaChi },
  { label: translate('tavlo:FromDate'), value: trip.tuNgayFormat },
  { label: translate('tavlo:ToDate'), value: trip.denNgayFormat },
  { label: translate('tavlo:Extended_to'), value: trip.giaHanDenNgayFormat },
  { label: translate('tavlo:Expense_source'), value: trip.nguonKinhPhi },
  { label: translate('tavlo:Expense'), value: knownVND(trip.kinhPhi) },
  { label: 'Căn cứ', value: trip.canCu, isHtml: true },
  fileRow(translate('tavlo:Attach_decision_num'), trip.fileDinhKemSoQuyetDinh),
  { label: translate('tavlo:Results_business_trips'), value: tick(trip.ketQuaCongTac) },
  !!trip.ketQuaCongTac && fileRow(translate('tavlo:Attach_work_result'), trip.fileDinhKemKetQuaCongTac),
];
