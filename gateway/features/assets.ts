/*
 * Serves the asset register and the inventory rounds. Rounds, rooms and rows are worked out again
 * for each request from the list of assets; the recorded conditions in `checks` are the one thing
 * that changes. What ties them together is the row id, made of round and asset code: the update
 * stores a condition under it, and the list of rows and the counts by room look it up again.
 */
import type { InventoryAssetRow, InventoryCheckEntry, InventoryRoom, InventoryRound } from '@/network/records/assets';
import { shared } from '../collections';
import { assetRooms, assets, conditions, newAsset, transfersOf, usesOf } from '../data/assets';
import { inDays } from '../dates';
import { pageOf } from '../query';
import { Answer, type Call, type Fields, type Routes } from '../routes';

/**
 * Has a name because `roomsOf` must recognise this round, to leave out its number of checked
 * assets.
 */
const PLANNED = 'round-planned';

const rounds = (): InventoryRound[] =>
  [
    { _id: 'round-now', ten: 'Kiểm kê định kỳ', from: -5, to: 20 },
    { _id: 'round-past', ten: 'Kiểm kê đột xuất', from: -190, to: -170 },
    // Its end isn't settled yet.
    { _id: PLANNED, ten: 'Kiểm kê đợt tới', from: 60 },
  ].map(({ from, to, ...round }) => {
    // Days count from today, so the rounds move along with the calendar, and the year is read from
    // the start: a round that began 190 days ago belongs to last year when asked for in March.
    const thoiGianBatDau = inDays(from, 8);
    const thoiGianKetThuc = to ? inDays(to, 17) : undefined;
    return { ...round, nam: Number(thoiGianBatDau.slice(0, 4)), thoiGianBatDau, thoiGianKetThuc };
  });

/** The conditions that were recorded, by round and asset. */
const checks = shared((): Map<string, string | null> => {
  // `rowsIn` is declared further down, so this may run only after the module has loaded. The first
  // room must hold at least one asset. Thus the current round starts with one checked asset and
  // the past one with all of them.
  const [first] = rowsIn('round-now', assetRooms[0]!);
  return new Map([
    [first!._id, 'TOT'],
    ...assetRooms.flatMap((room) => rowsIn('round-past', room).map(({ _id }) => [_id, 'TOT'] as const)),
  ]);
});

type Row = InventoryAssetRow & { dotKiemKeTaiSanPhongId: string };
/**
 * The room's place in `assetRooms` is part of the id, so reordering that list changes ids: the
 * second room of `round-now` is `round-now-1`.
 */
const roomId = (round: string, room: string) => `${round}-${assetRooms.indexOf(room)}`;

/**
 * An asset has a row of its own in each round, so a condition recorded in one round leaves the
 * others as they were. The condition given here is the register's.
 */
const rowsIn = (round: string, room: string): Row[] =>
  assets('')
    .filter(({ maPhongDangSuDung }) => maPhongDangSuDung === room)
    .map(({ ma, ten, maTinhTrangSuDung }) => ({
      _id: `${round}-${ma}`,
      dotKiemKeTaiSanPhongId: roomId(round, room),
      maTaiSan: ma,
      taiSan: { ten },
      maTinhTrangSuDung,
    }));

const allRows = () => rounds().flatMap(({ _id }) => assetRooms.flatMap((room) => rowsIn(_id, room)));

const roomsOf = (round: string): InventoryRoom[] =>
  assetRooms.map((ten) => {
    const rows = rowsIn(round, ten);
    return {
      _id: roomId(round, ten),
      dotKiemKeTaiSanId: round,
      phong: { ten },
      soLuongTaiSanDaKiemKe: round === PLANNED ? undefined : rows.filter(({ _id }) => checks().has(_id)).length,
      soLuongTaiSanDaGiao: rows.length,
    };
  });

const codeIn = ({ query }: Call) => String((query.condition as Fields | undefined)?.maTaiSan);

export const routes: Routes = {
  'GET /csvc/tai-san/page': (call) => pageOf([newAsset, ...assets(call.origin)], call),
  'GET /csvc/tai-san/qr/:id': ({ params, origin }) => assets(origin).find(({ _id }) => _id === params.id),
  'GET /csvc/tinh-trang-su-dung/many': () => conditions,
  'GET /csvc/lich-su-dieu-chuyen-tai-san/page': (call) => pageOf(transfersOf(codeIn(call)), call),
  'GET /csvc/lich-su-su-dung-tai-san/page': (call) => pageOf(usesOf(codeIn(call)), call),
  'GET /csvc/dot-kiem-ke-tai-san/page': (call) => pageOf(rounds(), call),
  'GET /csvc/dot-kiem-ke-tai-san-phong/page': (call) =>
    pageOf(
      rounds().flatMap(({ _id }) => roomsOf(_id)),
      call,
    ),
  'GET /csvc/tai-san-kiem-ke/page': (call) =>
    pageOf(
      allRows().map((row) => ({ ...row, maTinhTrangSuDung: checks().get(row._id) ?? row.maTinhTrangSuDung })),
      call,
    ),
  'PUT /csvc/tai-san-kiem-ke/dot/:round/kiem-ke/many': ({ body }) => {
    const { danhSachKiemKe = [] } = body as { danhSachKiemKe?: InventoryCheckEntry[] };
    // A later entry for the same row replaces the earlier one. A condition of null still counts as
    // checked, since the room counts ask `has`, while the list of rows falls back to the
    // register's condition.
    for (const { _id, maTinhTrangSuDung } of danhSachKiemKe) checks().set(_id, maTinhTrangSuDung);
    return new Answer({ success: true });
  },
};
