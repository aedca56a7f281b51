/*
 * Shows the members of a declaration with their points and hours, and below them the files that
 * prove how the time was divided. The files are links named after the file. Unlike the members'
 * dialog, it asks sharesOf for no particular year.
 */
import { StyleSheet } from 'react-native';

import { BoxHSNS } from '@/common/components/rows/BoxHSNS';
import { Table } from '@/common/components/table/Table';
import { translate } from '@/core/i18n/translate';
import { fileNameOf } from '@/core/utils/files';
import { showLink } from '@/core/utils/showLink';
import { fixedField } from '@/forms/quyTrinhDong/research/fixedFields';
import { memberColumns } from '@/forms/quyTrinhDong/research/TableThanhVien';
import type { ResearchType } from '@/network/records/forms';
import type { ResearchDeclaration } from '@/network/records/research';
import { Link } from '@/platform/kit/Text';

import { sharesOf } from './shares';

type Props = { label?: string; loaiHinh: ResearchType; data: ResearchDeclaration };

/** Who did the work, what each got for it, and the evidence of how they shared it. */
export function RenderTableThanhVien({ label, loaiHinh, data }: Props) {
  const { danhSachThanhVien: members, danhSachMinhChung: evidence, soLuongThanhVien } = data;
  const shareOf = sharesOf(data);
  // Evidence makes sense from two members on; a missing count is taken as 0 and hides it. The type
  // can switch it off with display false, while a type without that setting still shows it.
  const showsEvidence = (soLuongThanhVien ?? 0) > 1 && fixedField(loaiHinh, 'MINH_CHUNG_CHIA_GIO')?.display !== false;
  return (
    <>
      <BoxHSNS title={label || translate('tavlo:List_member')}>
        <Table
          columns={memberColumns(loaiHinh, true)}
          rows={(members ?? []).map((member) => {
            const { tongDiem, tongGio } = shareOf(member);
            // A share of 0 becomes undefined, so the row carries no number for it: { tongDiem: 0,
            // tongGio: 12 } keeps just the 12.
            return { ...member, tongDiem: tongDiem || undefined, tongGio: tongGio || undefined };
          })}
        />
      </BoxHSNS>
      {showsEvidence && (
        <BoxHSNS title={translate('tavlo:Proof_time_division')}>
          {evidence?.map((file) => (
            <Link key={file} style={styles.file} onPress={() => showLink(file)}>
              {fileNameOf(file)}
            </Link>
          ))}
        </BoxHSNS>
      )}
    </>
  );
}

const styles = StyleSheet.create({ file: { alignSelf: 'flex-start', paddingVertical: 6 } });
