import { ButtonAdd } from '@/common/components/buttons/ButtonAdd';
import type { FieldFrameProps } from '@/common/components/fields/FieldFrame';
import type { Column } from '@/common/components/table/Table';
import { translate, type TextName } from '@/core/i18n/translate';
import { pushScreenOnce } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { withThousands } from '@/core/utils/numbers';
import type { ResearchType } from '@/network/records/forms';
import type { ResearchMember } from '@/network/records/research';

import { RowTable } from '../../shared/rows/RowTable';
import { useRowList } from '../../shared/rows/useRowList';

/** What the screen that edits a member is opened with. */
export type AddMemberParams = {
  loaiHinh?: ResearchType;
  /** Gets the finished member, and its place unless it is new. */
  getData: (member: ResearchMember, index?: number) => void;
  delItem: (index: number) => void;
  dataInit?: ResearchMember;
  index?: number;
};

type Props = Pick<FieldFrameProps, 'label' | 'required' | 'error'> & {
  loaiHinh?: ResearchType;
  defaultValue?: unknown;
  onChange: (members: ResearchMember[]) => void;
};

/** The members of a research work, each filled in on a screen of its own. */
export function TableThanhVien({ loaiHinh, defaultValue, onChange, ...frame }: Props) {
  const { rows, save, remove } = useRowList<ResearchMember>(defaultValue, onChange);
  const open = (dataInit?: ResearchMember, index?: number) =>
    pushScreenOnce(APP_SCREEN.ADDMEMBERNCKH, {
      loaiHinh,
      getData: save,
      delItem: remove,
      dataInit,
      index,
    });

  return (
    <RowTable
      {...frame}
      action={<ButtonAdd onAdd={() => open()} />}
      rows={rows}
      columns={memberColumns(loaiHinh)}
      onOpen={open}
    />
  );
}

const column = (key: TextName, cell: Column<ResearchMember>['cell']): Column<ResearchMember> => ({
  title: translate(`tavlo:${key}`),
  width: 150,
  cell,
});

/** Who took part, and what they get of the points and hours that this type of work brings. */
export function memberColumns(loaiHinh?: ResearchType, hasUnits = false) {
  const shareText = (unit: string, share?: number | string) =>
    share && withThousands(share) + (hasUnits ? ` ${unit}` : '');
  return [
    column('Fullname', ({ hoVaTen }) => hoVaTen),
    column('Place_of_work', ({ donVi }) => donVi),
    column('Role', ({ danhSachVaiTro }) => danhSachVaiTro?.join(', ')),
    ...(loaiHinh?.tinhDiem ? [column('Diem_san_pham_NCKH', ({ tongDiem }) => shareText('điểm', tongDiem))] : []),
    ...(loaiHinh?.tinhTheoTungNam ? [] : [column('Gio_chuan_NCKH', ({ tongGio }) => shareText('giờ', tongGio))]),
  ];
}
