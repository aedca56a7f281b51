import type { PersonnelRecord } from '@/core/store/types';
import type { ProfileEditProposal } from '@/network/records/staff';
import { collection } from '../collections';
import { ethnicGroups, nationalities, religions, withEntries } from '../data/personnelCatalogues';
import { proposalId, versionIds } from '../data/personnelHistory';
import { profileOf } from '../data/personnelProfile';
import type { Person } from '../data/people';
import { photoOf } from '../data/records';
import { inDays, isOver, now } from '../dates';
import { type Call, refuse, type Routes } from '../routes';
import { wordDocument } from '../wordDocument';

const IN_FORCE = 'Duyệt - đang áp dụng';

type Profile = {
  record: PersonnelRecord;
  /** What is edited until it is handed in. */
  proposal: ProfileEditProposal & { sentAt?: string };
  /** What was approved before, the newest first. */
  versions: ProfileEditProposal[];
};

const profiles = collection((owner): Profile => {
  const record = profileOf(owner);
  return {
    record,
    proposal: { ...record, _id: proposalId(owner), trangThaiChinhSua: 'Chưa gửi', updatedAt: inDays(-3, 9, 12) },
    versions: owner.post?.isNew
      ? []
      : [
          { ...record, trangThaiChinhSua: IN_FORCE, updatedAt: inDays(-210, 14, 5) },
          { ...record, sdtCaNhan: '0904 118 220', trangThaiChinhSua: 'Duyệt', updatedAt: inDays(-600, 8, 40) },
        ],
  };
});

/** A minute after it was handed in, the office has approved a proposal: it is the record now, and the next one begins. */
function profileNow(call: Call): Profile {
  const profile = profiles.of(call);
  const { sentAt, ...approved } = profile.proposal;
  if (!sentAt || !isOver(sentAt, 1)) return profile;
  const earlier = profile.versions.map((version) => ({ ...version, trangThaiChinhSua: 'Duyệt' }));
  return Object.assign(profile, {
    record: { ...approved, _id: profile.record._id },
    proposal: { ...approved, trangThaiChinhSua: 'Chưa gửi' },
    versions: [{ ...approved, trangThaiChinhSua: IN_FORCE }, ...earlier].slice(0, versionIds(call.owner).length),
  });
}

/** With all that it names by id, and a picture of the gateway's own until the person uploads one. */
const told = <Row extends PersonnelRecord>(record: Row, { owner, origin }: Pick<Call, 'owner' | 'origin'>) => ({
  urlAnhDaiDien: photoOf(owner, origin),
  ...withEntries(record),
  tenQuocTich: nationalities.find(({ _id }) => _id === record.quocTichId)?.tenQuocTich,
  tenDanToc: ethnicGroups.find(({ _id }) => _id === record.tonGiaoId)?.tenDanToc,
  tenTonGiao: religions.find(({ _id }) => _id === record.maTonGiao)?.tenTonGiao,
});

const numbered = (versions: ProfileEditProposal[], owner: Person) =>
  versions.map((version, i) => ({ ...version, _id: versionIds(owner)[i] }));

export const routes: Routes = {
  'GET /tcns/thong-tin-nhan-su/me': (call) => told(profileNow(call).record, call),
  'GET /tcns/thong-tin-nhan-su/user/de-xuat-chinh-sua': (call) => told(profileNow(call).proposal, call),
  'GET /tcns/thong-tin-nhan-su/lich-su-chinh-sua/me/many': (call) => {
    const { proposal, versions } = profileNow(call);
    return [proposal, ...numbered(versions, call.owner)].map((version) => told(version, call));
  },
  'PUT /tcns/thong-tin-nhan-su/user/update-ban-chinh-sua/:id': (call) => {
    const { proposal } = profileNow(call);
    if (call.params.id !== proposal._id) return undefined;
    if (proposal.sentAt) return refuse('Bản chỉnh sửa đã gửi và đang chờ duyệt');
    return Object.assign(proposal, call.body, { updatedAt: now() });
  },
  'PUT /tcns/thong-tin-nhan-su/khoa-chinh-sua/:id': (call) => {
    const { proposal } = profileNow(call);
    if (call.params.id !== proposal._id) return undefined;
    if (proposal.sentAt) return refuse('Bản chỉnh sửa đã gửi và đang chờ duyệt');
    return Object.assign(proposal, { trangThaiChinhSua: 'Chờ duyệt', sentAt: now() });
  },
  'GET /tcns/thong-tin-nhan-su/export-ho-so-nhan-su/:id': (call) => {
    const { record, proposal, versions } = profileNow(call);
    const version = [record, proposal, ...numbered(versions, call.owner)].find(({ _id }) => _id === call.params.id);
    return (
      version && wordDocument(['HỒ SƠ NHÂN SỰ', `${version.hoDem} ${version.ten}`, `Mã cán bộ: ${version.maCanBo}`])
    );
  },
};
