/*
 * Answers the routes for asset declarations. Each read joins the owner's periods with the
 * declarations kept for that owner, and derives from the two a state and whether the period can
 * still be edited. Both writes go through `keep`, which looks at that same derived view before it
 * stores anything, so what a reader sees as editable and what a writer may change are one rule.
 */
import type { AssetDeclaration, AssetDeclarationPeriod } from '@/network/records/assetDeclarations';
import { collection } from '../collections';
import { declarantOf, declarationPeriods, declaredIn, FAMILY, returned } from '../data/assetDeclarations';
import { isOver, now } from '../dates';
import { pageOf } from '../query';
import { type Call, refuse, type Routes } from '../routes';
import { versionWith } from './personnelProfile';

type Kept = AssetDeclaration & { createdAt?: string };

/**
 * Compares the moments as text, which puts them in order of time only while both are written in
 * the same format.
 */
const hasEnded = ({ thoiGianKetThuc = '' }: { thoiGianKetThuc?: string }) => thoiGianKetThuc < now();

/** By period. Those of earlier years are there from the start, and those that came back. */
const declarations = collection(
  (owner) =>
    new Map<string, Kept>(
      declarationPeriods(owner)
        .filter((period) => hasEnded(period) || returned[period._id])
        .map((period) => [period._id, declaredIn(period, owner)]),
    ),
);

/**
 * A `gui` of true means sent, false means a draft; with neither, the state comes from `returned`,
 * or else counts as approved.
 */
function stateOf(period: { _id: string }, declaration?: Kept): AssetDeclarationPeriod['trangThaiDuyet'] {
  if (!declaration) return 'Chưa kê khai';
  // The office looks at it within a minute.
  if (declaration.gui) return isOver(declaration.createdAt ?? now(), 1) ? 'Duyệt' : 'Chưa duyệt';
  if (declaration.gui === false) return 'Chưa gửi';
  return returned[period._id] ?? 'Duyệt';
}

const periodsOf = (call: Call): AssetDeclarationPeriod[] =>
  declarationPeriods(call.owner).map((period) => {
    const trangThaiDuyet = stateOf(period, declarations.of(call).get(period._id));
    // Waiting and approved both lock the period and hide the office's remark. A period that came
    // back keeps the remark and can be edited until it ends.
    const isHandedIn = trangThaiDuyet === 'Duyệt' || trangThaiDuyet === 'Chưa duyệt';
    return {
      ...period,
      // What the office wanted to know of an earlier version.
      ghiChuPheDuyet: isHandedIn ? undefined : period.ghiChuPheDuyet,
      trangThaiDuyet,
      chinhSua: !isHandedIn && !hasEnded(period),
    };
  });

/**
 * Replaces the whole declaration, merging nothing. The id is built from owner and period, so
 * saving again keeps it, while the new `createdAt` starts the minute in `stateOf` afresh. Both
 * stand after the body, so that values sent along can't override them.
 */
function keep(call: Call, periodId = '') {
  const period = periodsOf(call).find(({ _id }) => _id === periodId);
  if (!period?.chinhSua) return refuse('Đợt kê khai này không còn nhận thay đổi');
  const declaration = { ...call.body, _id: `declaration-${call.owner.username}-${periodId}`, createdAt: now() };
  declarations.of(call).set(periodId, declaration);
  return declaration;
}

export const routes: Routes = {
  'GET /tcns/dot-ke-khai-tai-san/me/page': (call) => pageOf(periodsOf(call), call),
  'GET /tcns/dot-ke-khai-tai-san/me/:period': (call) => {
    const period = periodsOf(call).find(({ _id }) => _id === call.params.period);
    const { tables, ...record } = versionWith(call)!;
    return period && { ...declarantOf(call.owner, record, tables[FAMILY]!), ...period };
  },
  'GET /tcns/ke-khai-tai-san/:period': (call) => declarations.of(call).get(call.params.period!) ?? null,
  'POST /tcns/ke-khai-tai-san': (call) => keep(call, (call.body as Kept).dotKeKhaiId),
  'PUT /tcns/ke-khai-tai-san/:id': (call) => {
    // The address holds the declaration's id but the map is keyed by period, so the entries are
    // searched and the key that is found goes on to `keep`.
    const known = [...declarations.of(call)].find(([, { _id }]) => _id === call.params.id);
    return known && keep(call, known[0]);
  },
};
