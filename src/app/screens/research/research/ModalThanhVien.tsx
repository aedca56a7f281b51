/*
 * Shows the members of a declaration in a dialog as a table. The rows are the stored members with
 * points and hours added, which sharesOf looks up for the given academic year.
 */
import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { Table } from '@/common/components/table/Table';
import { translate } from '@/core/i18n/translate';
import { memberColumns } from '@/forms/quyTrinhDong/research/TableThanhVien';
import type { ResearchType } from '@/network/records/forms';
import type { ResearchDeclaration } from '@/network/records/research';

import { sharesOf } from './shares';

type Props = {
  isVisible: boolean;
  closeButton: () => void;
  data: ResearchDeclaration;
  dataLoaiHinh?: ResearchType;
  dotId?: string;
};

/** Who took part in a work, and what each got for it in an academic year. */
export function ModalThanhVien({ data, dataLoaiHinh, dotId, ...modal }: Props) {
  const shareOf = sharesOf(data, dotId);
  return (
    <ModalCustome {...modal} title={translate('tavlo:List_member')}>
      <Table
        columns={memberColumns(dataLoaiHinh)}
        rows={(data.danhSachThanhVien ?? []).map((member) => {
          // A member without a share gets 0 in both columns. The table on the detail page leaves
          // such cells without a value instead.
          const { tongDiem = 0, tongGio = 0 } = shareOf(member);
          return { ...member, tongDiem, tongGio };
        })}
      />
    </ModalCustome>
  );
}
