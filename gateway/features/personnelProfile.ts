import type { ProfileEditProposal } from '@/network/records/staff';
import { collection } from '../collections';
import { ethnicGroups, nationalities, religions, withEntries } from '../data/personnelCatalogues';
import { historyOf, profileTables, proposalId } from '../data/personnelHistory';
import { profileOf } from '../data/personnelProfile';
import { photoOf, staffRecord } from '../data/records';
import { inDays, isOver, now } from '../dates';
import { type Call, type Fields, refuse, type Routes } from '../routes';
import { change } from '../rows';
import { wordDocument } from '../wordDocument';

/** The whole record, as it is proposed or as it was approved once. */
type Version = ProfileEditProposal & {
  _id: string;
  /** The rows of each table. */
  tables: Record<string, { _id: string }[]>;
  /** When it was handed in, until it is approved. */
  sentAt?: string;
};

/** The proposal, then what was approved, the newest first. */
type Versions = [Version, ...Version[]];

/** Puts a copy of the proposal in force. It has rows of its own: whatever is proposed from now on leaves them alone. */
function approve(versions: Versions, parts: ProfileEditProposal = {}) {
  const [{ tables, ...proposal }] = versions;
  const copyOf = <Entry extends { _id: string }>(entry: Entry) => ({
    ...entry,
    _id: `${entry._id}-${versions.length}`,
  });
  const copies = Object.entries(tables).map(([name, rows]) => [name, rows.map(copyOf)]);
  const hoTen = `${proposal.hoDem} ${proposal.ten}`;
  versions.splice(1, 0, { ...copyOf(proposal), hoTen, ...parts, tables: Object.fromEntries(copies) });
}

const profiles = collection((owner) => {
  const record = profileOf(owner);
  const tables = Object.fromEntries(profileTables.map((name) => [name, historyOf(owner, name)]));
  const versions: Versions = [{ ...record, _id: proposalId(owner), updatedAt: inDays(-3, 9, 12), tables }];
  if (owner.post?.isNew) {
    approve(versions, { updatedAt: record.ngayTuyenDung ?? undefined });
  } else {
    approve(versions, { updatedAt: inDays(-600, 8, 40), sdtCaNhan: '0904 118 220' });
    approve(versions, { updatedAt: inDays(-210, 14, 5) });
  }
  return versions;
});

/** A minute after it was handed in, the office has approved a proposal, and the next one begins. */
function versionsNow(call: Call): Versions {
  const versions = profiles.of(call);
  const [proposal] = versions;
  if (proposal.sentAt && isOver(proposal.sentAt, 1)) {
    proposal.sentAt = undefined;
    approve(versions);
  }
  const state = proposal.sentAt ? 'Chờ duyệt' : 'Chưa gửi';
  versions.forEach((version, i) => {
    version.trangThaiChinhSua = [state, 'Duyệt - đang áp dụng'][i] ?? 'Duyệt';
  });
  return versions;
}

/** The version with that id. The record's own id, or none, stands for the one in force. */
export function versionWith(call: Call, id: unknown = staffRecord(call.owner)._id) {
  const versions = versionsNow(call);
  const record = { ...versions[1]!, _id: staffRecord(call.owner)._id! };
  return [record, ...versions].find(({ _id }) => _id === id);
}

/** Only the proposal can be changed, and only until it is handed in. */
export function editProposal<Result>(call: Call, edit: (proposal: Version) => Result) {
  const [proposal] = versionsNow(call);
  if (proposal.sentAt) return refuse('Bản chỉnh sửa đã gửi và đang chờ duyệt');
  const result = edit(proposal);
  if (result) proposal.updatedAt = now();
  return result;
}

/** With all that it names by id, and a picture of the gateway's own until the person uploads one. */
const told = ({ tables: _tables, sentAt: _sentAt, ...record }: Version, { owner, origin }: Call) => ({
  urlAnhDaiDien: photoOf(owner, origin),
  ...withEntries(record),
  tenQuocTich: nationalities.find(({ _id }) => _id === record.quocTichId)?.tenQuocTich,
  tenDanToc: ethnicGroups.find(({ _id }) => _id === record.tonGiaoId)?.tenDanToc,
  tenTonGiao: religions.find(({ _id }) => _id === record.maTonGiao)?.tenTonGiao,
});

const changeProposal = (call: Call, body: Fields) =>
  editProposal(call, (proposal) => change([proposal], { ...call, body }) && told(proposal, call));

export const routes: Routes = {
  'GET /tcns/thong-tin-nhan-su/me': (call) => told(versionWith(call)!, call),
  // It names the person's post by ids alone.
  'GET /tcns/thong-tin-nhan-su/user/de-xuat-chinh-sua': (call) => ({
    ...told(versionsNow(call)[0], call),
    donViChinh: undefined,
    donViViTri: undefined,
  }),
  'GET /tcns/thong-tin-nhan-su/lich-su-chinh-sua/me/many': (call) =>
    versionsNow(call).map((version) => told(version, call)),
  'PUT /tcns/thong-tin-nhan-su/user/update-ban-chinh-sua/:id': (call) => changeProposal(call, call.body),
  'PUT /tcns/thong-tin-nhan-su/khoa-chinh-sua/:id': (call) => changeProposal(call, { sentAt: now() }),
  'GET /tcns/thong-tin-nhan-su/export-ho-so-nhan-su/:id': (call) => {
    const version = versionWith(call, call.params.id);
    return (
      version && wordDocument(['HỒ SƠ NHÂN SỰ', `${version.hoDem} ${version.ten}`, `Mã cán bộ: ${version.maCanBo}`])
    );
  },
};
