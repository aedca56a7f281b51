import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { FilledForm } from '@/forms/quyTrinhDong/FilledForm';
import type { EvidenceDeclaration } from '@/network/records/conductScores';

/** A declaration as it was sent, with the level that its points stand for: all of them where several bring the same. */
export function DeclaredEvidence({ declaration }: { declaration: EvidenceDeclaration }) {
  const { cauHinhMinhChung: kind, diemQuyDoi, thongTinKhaiBao } = declaration;
  if (!kind) return <ItemTrong />;
  const fields = kind.danhSachCauHinhMinhChung ?? [];
  const { isDanhMucDiemQuyDoi, tenDanhMucQuyDoi, danhMucDiemQuyDoi } = kind;
  const points = { ma: 'diemQuyDoi', ten: tenDanhMucQuyDoi, kieuDuLieu: EKieuDuLieu.TEXT };
  const levels = danhMucDiemQuyDoi?.filter((level) => level.diemQuyDoi === diemQuyDoi) ?? [];
  const value = levels.map(({ tieuDe }) => tieuDe).join(' hoặc ');
  return (
    <FilledForm
      fields={isDanhMucDiemQuyDoi ? [points, ...fields] : fields}
      values={{ ...thongTinKhaiBao, ...(isDanhMucDiemQuyDoi && { diemQuyDoi: { value } }) }}
    />
  );
}
