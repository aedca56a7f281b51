/*
 * Lays out the read-only first part of a declaration: the declarant, the spouse and the children.
 * Everything derives from the one declaration passed in, with relatives picked from the person's
 * family list by the Vietnamese name of the relation. The declarant and the spouse share the same
 * card of labelled rows and the same identity rows, while children go into a table.
 */
import { Card } from '@/common/components/cards/Card';
import { BoxHSNS } from '@/common/components/rows/BoxHSNS';
import { LabelRows } from '@/common/components/rows/LabelRows';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { type Column, Table } from '@/common/components/table/Table';
import { translate } from '@/core/i18n/translate';
import type { PersonnelRecord } from '@/core/store/types';
import { formatDate } from '@/core/utils/dateText';
import { dayText } from '@/core/utils/days';
import type { AssetDeclaration, Relative } from '@/network/records/assetDeclarations';

/** Who declares, with spouse and children who aren't of age. */
export function ThongTinChung({ declaration }: { declaration: AssetDeclaration }) {
  // Without a nested person record the declaration itself is read as the person, so both shapes
  // work with the same field names below.
  const person = declaration.thongTinNhanSu ?? declaration;
  // Position and unit stand with the person, or beside them as they were when the declaration was written.
  const stated = (read: (record: AssetDeclaration) => string | null | undefined) => read(declaration) || read(person);
  // A missing family list counts as empty, which leaves the spouse undefined and the children's
  // table without rows.
  const relatives = person.danhSachQuanHeGiaDinhVeBanThan ?? [];
  // The relation has to match one of the names exactly, accents included. A relative without one
  // is compared as an empty string and matches none of the names used here.
  const related = (...relations: string[]) => relatives.filter(({ moiQuanHe = '' }) => relations.includes(moiQuanHe));
  // Takes the first match in the order of the family list, whichever of the two relations it has.
  const [spouse] = related('Chồng', 'Vợ');
  // Runs from house number to city. Empty parts are filtered out before joining, so no stray dash
  // appears when, say, the district is missing.
  const home = [person.hoKhauSoNha, person.hoKhauXaTen, person.hoKhauQuanTen, person.hoKhauThanhPhoTen];
  return (
    <PageScroll contentContainerStyle={{ paddingTop: 0 }}>
      <BoxHSNS title="1. Người kê khai tài sản, thu nhập">
        <Rows
          rows={[
            [translate('tavlo:Fullname'), person.hoTen],
            ['Năm sinh', person.ngaySinh && dayText(person.ngaySinh)],
            ['Chức vụ/ Chức danh công tác', stated(({ tenChucVu, chucVuChinh }) => tenChucVu || chucVuChinh?.ten)],
            ['Cơ quan/ đơn vị công tác', stated(({ tenDonVi, tenDonViTuyenDung }) => tenDonVi || tenDonViTuyenDung)],
            ['Nơi thường trú', home.filter(Boolean).join(' - ')],
            ...identityRows(person),
          ]}
        />
      </BoxHSNS>
      <BoxHSNS title="2. Vợ hoặc chồng của người kê khai tài sản, thu nhập">
        <Rows
          rows={[
            [translate('tavlo:Ho_ten'), spouse?.hoVaTen],
            ['Năm sinh', spouse && birthOf(spouse)],
            ['Nghề nghiệp', spouse?.ngheNghiep],
            ['Nơi làm việc', spouse?.noiCongTac],
            ['Nơi thường trú', spouse?.noiThuongTru],
            ...identityRows(spouse),
          ]}
        />
      </BoxHSNS>
      <BoxHSNS title="3. Con chưa thành niên (con đẻ, con nuôi theo quy định của pháp luật)">
        <Table columns={childColumns} rows={related('Con đẻ', 'Con nuôi')} />
      </BoxHSNS>
    </PageScroll>
  );
}

/**
 * The value may be absent, so optional lookups such as those on the spouse go in without a
 * fallback.
 */
type Row = [label: string, value?: string | null];

/**
 * The empty default lets this be called with an undefined spouse: the three labels stay and only
 * their values are missing.
 */
const identityRows = (person: Pick<PersonnelRecord, 'cccdCMND' | 'ngayCap' | 'noiCap'> = {}): Row[] => [
  ['CCCD/CMND', person.cccdCMND],
  ['Ngày cấp', formatDate(person.ngayCap)],
  ['Nơi cấp', person.noiCap],
];

const Rows = ({ rows }: { rows: Row[] }) => (
  <Card>
    <LabelRows rows={rows.map(([label, value]) => ({ label, value }))} />
  </Card>
);

/**
 * Parts are stored separately and may be unknown: a relative with only the year 2010 reads
 * --/--/2010.
 */
const birthOf = ({ ngaySinh, thangSinh, namSinh }: Relative) =>
  [ngaySinh, thangSinh, namSinh].map((part) => part || '--').join('/');

/**
 * Defined below the component that uses it, which works because the component reads it only when
 * it renders, after the module has loaded.
 */
const childColumns: Column<Relative>[] = [
  { title: translate('tavlo:Fullname'), width: 105, cell: ({ hoVaTen }) => hoVaTen },
  { title: translate('tavlo:Date_of_birth'), width: 107, cell: birthOf },
  { title: 'Nơi thường trú', width: 207, cell: ({ noiThuongTru }) => noiThuongTru },
  { title: 'Số CCCD', width: 107, cell: ({ cccdCMND }) => cccdCMND },
];
