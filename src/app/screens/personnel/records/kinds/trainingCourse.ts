/*
 * Describes the training course history to the shared table, details and form: which calls it
 * uses, which columns and rows show, and which fields can be edited. Entries come in through
 * `listWithModes`, which adds each course's training mode before the table or the details read it.
 * In the form, the place of study decides whether a country is asked for, and `also` works out the
 * country's id and name from the same two answers. The place is stored as its Vietnamese text, so
 * `AT_HOME` and `ABROAD` are data as well as labels.
 */
import { translate } from '@/core/i18n/translate';
import { numberText } from '@/core/utils/numbers';
import { rowsOf } from '@/network/calls/answers';
import { getHinhThucDaoTao, getLoaiBoiDuong, getQuocGia } from '@/network/calls/personnelCatalogues';
import { trainingCourses } from '@/network/calls/personnelHistory';
import type { PageQuery } from '@/network/http/types';

import { ABROAD, AT_HOME, choicesIn, day, fromDate, namesOf, placeOptions, toDate, withId } from '../parts';
import { recordKind } from '../recordKind';

/**
 * Both titles are put together once, when the module loads, and serve the details row and the form
 * field alike.
 */
const resultTitle = `${translate('hoSoNhanSu:fileDinhKem')} kết quả`;
const decisionTitle = `${translate('hoSoNhanSu:fileDinhKem')} số quyết định`;

/** With these records the gateway sends only the id of the training mode. Its name comes from the catalogue. */
async function listWithModes(query: PageQuery) {
  // Neither request needs the other's answer, so they run side by side; if one rejects, the whole
  // list does. Without the catalogue `withId` gives undefined, and the courses are still listed,
  // only without the name of their mode.
  const [courses, modes] = await Promise.all([rowsOf(trainingCourses.list(query)), rowsOf(getHinhThucDaoTao())]);
  // In the list itself: a copy wouldn't tell any more whether the gateway's page was full.
  for (const course of courses ?? []) course.hinhThucDaoTao = withId(modes, course.hinhThucDaoTaoId);
  // Wrapped again in the shape that `Collection.list` promises, because `entriesOf` unwraps it
  // with `rowsOf`. An empty page is a truthy array and stays an empty result, while missing
  // courses stay undefined.
  return courses && { data: { result: courses } };
}

/**
 * `list` has to stand after the spread, or the plain call would replace the one that adds the
 * modes. The widths make 123 + 120 + 100 = 343.
 */
export const trainingCourse = recordKind({
  title: translate('hoSoNhanSu:quaTrinhBoiDuong'),
  calls: { ...trainingCourses, list: listWithModes },

  columns: [
    { title: translate('hoSoNhanSu:khoaDtbd'), width: 123, cell: ({ khoaBoiDuongTapHuan }) => khoaBoiDuongTapHuan },
    { title: translate('hoSoNhanSu:dvToChuc'), width: 120, cell: ({ donViToChuc }) => donViToChuc },
    { title: translate('hoSoNhanSu:loaiBoiDuong'), width: 100, cell: ({ loaiBoiDuong }) => loaiBoiDuong?.ten },
  ],
  // The country's row is `false` unless the course was abroad, so whoever shows the rows has to
  // drop it first. An expense of 0 or none skips `numberText` and is passed on as it is.
  details: (course) => [
    { label: translate('hoSoNhanSu:loaiBoiDuong'), value: course.loaiBoiDuong?.ten },
    { label: translate('tavlo:Country_study_in'), value: course.noiBoiDuong },
    course.noiBoiDuong === ABROAD && { label: translate('tavlo:Country'), value: course.tenQuocTich },
    { label: translate('hoSoNhanSu:donViToChuc'), value: course.donViToChuc },
    { label: translate('hoSoNhanSu:hinhThucDaoTao'), value: course.hinhThucDaoTao?.ten },
    { label: translate('hoSoNhanSu:diaDiemToChuc'), value: course.diaDiemToChuc },
    { label: translate('hoSoNhanSu:chuDeDaoTaoBoiDuong'), value: course.khoaBoiDuongTapHuan },
    { label: translate('hoSoNhanSu:soQuyetDinh'), value: course.soQuyetDinh },
    { label: translate('hoSoNhanSu:ngayQuyetDinh'), value: day(course.ngayQuyetDinh) },
    { label: translate('tavlo:FromDate'), value: day(course.tuNgay) },
    { label: translate('tavlo:ToDate'), value: day(course.denNgay) },
    { label: 'Gia hạn đến ngày', value: day(course.giaHanDenNgay) },
    { label: translate('hoSoNhanSu:nguonKinhPhi'), value: course.nguonKinhPhi },
    { label: translate('tavlo:Expense'), value: course.kinhPhi && numberText(course.kinhPhi, 'amount') },
    { label: translate('hoSoNhanSu:chungChi'), value: course.chungChi },
    { label: translate('hoSoNhanSu:ngayCap'), value: day(course.ngayCap) },
    { label: resultTitle, link: course.fileDinhKemKetQua },
    { label: decisionTitle, link: course.fileDinhKemSoQuyetDinh },
  ],

  lists: { kinds: getLoaiBoiDuong, countries: getQuocGia, modes: getHinhThucDaoTao },
  // `||` also replaces null and an empty text, so the form opens with a place chosen, for a new
  // entry as for an old one without a place.
  start: (course) => ({ noiBoiDuong: course?.noiBoiDuong || AT_HOME }),
  // Worked out from the current values, so the country's field is there only while the place is
  // `ABROAD`. It isn't required: a course abroad may go out without a country.
  fields: ({ values, lists }) => [
    {
      as: 'select',
      name: 'loaiBoiDuongId',
      label: translate('hoSoNhanSu:loaiBoiDuong'),
      options: namesOf(lists.kinds),
      required: true,
    },
    {
      as: 'select',
      name: 'noiBoiDuong',
      label: translate('tavlo:Country_study_in'),
      placeholder: 'Chọn nước đi học',
      options: placeOptions,
      required: true,
    },
    values.noiBoiDuong === ABROAD && {
      as: 'select',
      name: 'quocGiaBoiDuongId',
      label: translate('tavlo:Country'),
      placeholder: 'Chọn quốc gia',
      options: choicesIn(lists.countries, 'tenQuocTich', '_id'),
    },
    { as: 'text', name: 'donViToChuc', label: translate('hoSoNhanSu:donViToChuc') },
    {
      as: 'select',
      name: 'hinhThucDaoTaoId',
      label: translate('hoSoNhanSu:hinhThucDaoTao'),
      options: namesOf(lists.modes),
      required: true,
    },
    { as: 'text', name: 'diaDiemToChuc', label: translate('hoSoNhanSu:diaDiemToChuc') },
    { as: 'area', name: 'khoaBoiDuongTapHuan', label: translate('hoSoNhanSu:chuDeDaoTaoBoiDuong') },
    { as: 'text', name: 'soQuyetDinh', label: translate('hoSoNhanSu:soQuyetDinh'), required: true },
    { as: 'date', name: 'ngayQuyetDinh', label: translate('hoSoNhanSu:ngayQuyetDinh'), required: true },
    fromDate,
    toDate,
    { as: 'date', name: 'giaHanDenNgay', label: 'Gia hạn đến ngày', from: 'tuNgay' },
    { as: 'text', name: 'nguonKinhPhi', label: translate('hoSoNhanSu:nguonKinhPhi') },
    {
      as: 'number',
      kind: 'amount',
      name: 'kinhPhi',
      label: translate('tavlo:Expense'),
      placeholder: 'Nhập kinh phí',
      sends: 'null',
    },
    { as: 'text', name: 'chungChi', label: translate('hoSoNhanSu:chungChi') },
    { as: 'date', name: 'ngayCap', label: translate('hoSoNhanSu:ngayCap') },
    { as: 'file', name: 'fileDinhKemKetQua', label: resultTitle },
    { as: 'file', name: 'fileDinhKemSoQuyetDinh', label: decisionTitle, required: true },
  ],
  follows: { tenQuocTich: ['noiBoiDuong', 'quocGiaBoiDuongId'] },
  // Reads the two answers that `follows` names for `tenQuocTich`. The name is kept beside the id
  // because the details show it straight from the record, without the catalogue.
  also({ values, lists }) {
    // A country chosen before the place went back to `AT_HOME` may still be among the values: 'jp'
    // with 'Trong nước' gives null, with 'Nước ngoài' it gives 'jp'. An empty choice becomes null
    // too.
    const countryId = (values.noiBoiDuong === ABROAD && values.quocGiaBoiDuongId) || null;
    // No record has the id null, so the name is then undefined, as it also is while the countries
    // are missing.
    return { quocGiaBoiDuongId: countryId, tenQuocTich: withId(lists.countries, countryId)?.tenQuocTich };
  },
});
