/*
 * Serves research declarations and the yearly totals drawn from them. Declarations are stored with
 * a type id and possibly bare file names, and told completes them on the way out. Conversion
 * requests are kept inside the declaration they belong to; earned later reads one person's share
 * from them, counting approved works only.
 */
import { EKieuDuLieu } from '@/core/constants/formFields';
import { ETrangThaiSanPham } from '@/core/constants/research';
import type { ConversionRequest, ResearchDeclaration } from '@/network/records/research';
import { fullName } from '../data/people';
import { declaredWorks, researchYears, worksOfUnit } from '../data/research';
import { researchTypes } from '../data/researchTypes';
import { now } from '../dates';
import { documentAt } from '../documents';
import { pageOf, selected } from '../query';
import { Answer, type Call, refuse, type Routes } from '../routes';
import { add, change, drop } from '../rows';

/**
 * The title is not a field of its own but the entry with code 'ten'. Without one the result is
 * still text, so callers can lower-case it unchecked.
 */
const titleOf = ({ thongTinKhaiBao = [] }: ResearchDeclaration) =>
  (thongTinKhaiBao.find(({ ma }) => ma === 'ten')?.value ?? '') as string;

/** A declaration with its type, and with addresses for the files that stand by their title. */
function told(work: ResearchDeclaration, { origin }: Call): ResearchDeclaration {
  const loaiHinhNckh = researchTypes().find(({ _id }) => _id === work.loaiHinhNckhId);
  // A declaration of unknown type has no fields here, so none of its values is taken for a file
  // and they pass through as they are.
  const fields = loaiHinhNckh?.cauHinhLoaiHinh ?? [];
  // Null and names that already contain '://' are returned unchanged; 'report.pdf' becomes
  // documentAt(origin, 'report.pdf').
  const addressOf = (file: string | null) =>
    (file && !file.includes('://') ? documentAt(origin, file) : file) as string;
  const addressed = (files: string | string[] = []) =>
    typeof files === 'string' ? addressOf(files) : files.map(addressOf);
  // The result is a new object, so the stored declaration keeps its bare names and the addresses
  // follow the origin of each call.
  return {
    ...work,
    loaiHinhNckh,
    searchValue1: titleOf(work),
    danhSachMinhChung: work.danhSachMinhChung?.map(addressOf),
    thongTinKhaiBao: work.thongTinKhaiBao?.map(({ ma, value }) => {
      const isFile = fields.some((field) => field.ma === ma && field.kieuDuLieu === EKieuDuLieu.FILE);
      return { ma, value: isFile ? addressed(value as string[]) : value };
    }),
  };
}

const ofYear = (call: Call) => declaredWorks.of(call).filter(({ dotId }) => dotId === call.params.year);

/**
 * Two works of type t1 in state A and one in state B give { _id: 't1', A: 2, B: 1 }. A type
 * without works is absent rather than listed with zeros.
 */
function countsOf(works: ResearchDeclaration[]) {
  const counts: Record<string, Record<string, number>> = {};
  for (const { loaiHinhNckhId = '', trangThaiSanPham = '' } of works) {
    const ofType = (counts[loaiHinhNckhId] ??= {});
    ofType[trangThaiSanPham] = (ofType[trangThaiSanPham] ?? 0) + 1;
  }
  return Object.entries(counts).map(([_id, ofType]) => ({ _id, ...ofType }));
}

/** What the approved works of a year brought somebody, by type. */
function earned(call: Call) {
  const { ssoId, year } = call.params;
  // Only DIEM selects the points list; any other mode, or none, means hours. The route that stores
  // requests chooses by the same test, and the two must stay alike.
  const list = call.query.mode === 'DIEM' ? 'danhSachYeuCauQuyDoiDiem' : 'danhSachYeuCauQuyDoiGio';
  const approved = ofYear(call).filter(({ trangThaiSanPham }) => trangThaiSanPham === ETrangThaiSanPham.DUYET);
  const sums: Record<string, number> = {};
  for (const { loaiHinhNckhId = '', [list]: requests = [] } of approved) {
    // Taking the first request for the year is enough, because the route that stores requests
    // drops an earlier one for the same year.
    const shares = requests.find(({ namHocId }) => namHocId === year)?.danhSachKetQuaTinhGioThanhVien ?? [];
    // Shares of 10 and 5 under one type add up to 15. An approved work without a share for this
    // person adds 0, so its type still appears in the result.
    sums[loaiHinhNckhId] = (sums[loaiHinhNckhId] ?? 0) + (shares.find((share) => share.ssoId === ssoId)?.tongGio ?? 0);
  }
  return Object.entries(sums).map(([loaiHinhNckhId, tongGio]) => ({ loaiHinhNckhId, gioQuyDoi: { tongGio } }));
}

/**
 * A missing result is passed on as it is, not wrapped as a success.
 */
const changed = (data?: object) => data && new Answer({ success: true, data });

export const routes: Routes = {
  'GET /tavlo/nckh/nam-hoc/many': researchYears,
  'GET /tavlo/nckh/loai-hinh-nckh/many': ({ query }) => selected(researchTypes(), query).toReversed(),
  'GET /tavlo/nckh/san-pham-nckh/user/page': (call) =>
    pageOf(
      declaredWorks.of(call).map((work) => told(work, call)),
      call,
    ),
  'GET /tavlo/nckh/san-pham-nckh/search': (call) => {
    const { textQuery = '' } = call.query as { textQuery?: string };
    const typed = textQuery.toLowerCase();
    // typed is tested first because every title includes the empty text; without the test a blank
    // query would return all works.
    const similar = worksOfUnit().filter((work) => typed && titleOf(work).toLowerCase().includes(typed));
    return similar.map((work) => told(work, call));
  },
  'POST /tavlo/nckh/san-pham-nckh': (call) => {
    const nguoiKhaiBao = { hoVaTen: fullName(call.owner) };
    const trangThaiSanPham = ETrangThaiSanPham.CHUA_TIEP_NHAN;
    // Assigning after add lets the declarer, state and time replace fields of the same name on the
    // added row.
    return changed(
      Object.assign(add(declaredWorks.of(call), call), { nguoiKhaiBao, trangThaiSanPham, createdAt: now() }),
    );
  },
  'PUT /tavlo/nckh/san-pham-nckh/:id/update/user': (call) => changed(change(declaredWorks.of(call), call)),
  'DELETE /tavlo/nckh/san-pham-nckh/:id/delete/user': (call) => changed(drop(declaredWorks.of(call), call)),
  'POST /tavlo/nckh/yeu-cau-quy-doi-gio/create/san-pham-nckh/:id': (call) => {
    const work = declaredWorks.of(call).find(({ _id }) => _id === call.params.id);
    if (!work) return refuse('Không tìm thấy khai báo', 404);
    const list = call.query.mode === 'DIEM' ? 'danhSachYeuCauQuyDoiDiem' : 'danhSachYeuCauQuyDoiGio';
    const request = call.body as ConversionRequest;
    // The new request goes first and ousts the one for the same year: with Y1 and Y2 held, a new
    // Y1 leaves [new Y1, Y2].
    work[list] = [request, ...(work[list] ?? []).filter(({ namHocId }) => namHocId !== request.namHocId)];
    return changed(request);
  },
  'GET /tavlo/nckh/thong-ke/nam-hoc/:year/loai-hinh/general': (call) => countsOf(ofYear(call)),
  'GET /tavlo/nckh/thong-ke/nam-hoc/:year/quy-doi-gio-nckh/nhan-su/:ssoId': earned,
};
