/*
 * Shows the reading materials of a syllabus as a table that fills the screen. The list is fetched
 * through a call that takes a page and a limit, and the columns turn each record into cells, among
 * them a link and a tick for required material. Pulling the table down reloads the same list.
 */
import { useWholeList } from '@/common/components/list/useWholeList';
import { Loaded } from '@/common/components/load/Loaded';
import { PullToReload } from '@/common/components/load/PullToReload';
import { ItemInfor } from '@/common/components/table/ItemInfor';
import { type Column, Table } from '@/common/components/table/Table';
import { translate } from '@/core/i18n/translate';
import { rowsOf } from '@/network/calls/answers';
import { getDeCuongHocLieuSo } from '@/network/calls/syllabi';
import type { SyllabusMaterial } from '@/network/records/syllabi';
import { addressOf } from '@/platform/html/addresses';
import { settings } from '@/platform/settings';

/**
 * A year of 0 becomes undefined, so that its cell has no value instead of a zero.
 */
const columns: Column<SyllabusMaterial>[] = [
  { title: translate('tavlo:Title'), width: 140, cell: ({ tieuDe }) => tieuDe },
  { title: translate('tavlo:Loai_hoc_lieu'), width: 130, cell: ({ loaiHocLieu }) => loaiHocLieu },
  { title: translate('tavlo:Mo_ta'), width: 130, cell: ({ moTa }) => moTa },
  { title: translate('tavlo:Author'), width: 80, cell: ({ tacGia }) => tacGia },
  { title: translate('tavlo:Nha_xuat_ban'), width: 130, cell: ({ tenNhaXuatBan }) => tenNhaXuatBan },
  { title: translate('tavlo:Nam_xuat_ban'), width: 100, cell: ({ namXuatBan }) => namXuatBan || undefined },
  {
    title: translate('tavlo:Duong_dan'),
    width: 100,
    // Where addressOf gives nothing, the url is taken as a path at the gateway. One leading slash
    // is dropped before one is added, so "/a/b.pdf" and "b.pdf" both join with a single added
    // slash.
    cell: ({ url }) => url && <ItemInfor content={translate('tavlo:See_details')} link={linkOf(url)} />,
  },
  { title: translate('tavlo:Required'), width: 80, cell: ({ batBuoc }) => <ItemInfor content={batBuoc ? '✅' : ''} /> },
];

/** Some materials lie at the gateway and are known by their path. */
const linkOf = (url: string) => addressOf(url) ?? `${settings.gatewayUrl}/${url.replace(/^\//, '')}`;

/** What to read for the course. */
export function DeCuongHocLieu({ deCuongId }: { deCuongId: string }) {
  const materials = useWholeList(
    (page, limit) => rowsOf(getDeCuongHocLieuSo({ page, limit, condition: { deCuongId } })),
    [deCuongId],
  );
  // Never counts as empty, so that a list without rows still renders the table and can be pulled
  // to reload.
  return (
    <Loaded of={materials} isEmpty={() => false}>
      {(rows) => <Table fillsScreen columns={columns} rows={rows} refreshControl={<PullToReload of={materials} />} />}
    </Loaded>
  );
}
