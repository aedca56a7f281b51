import { isEmpty } from '@/common/components/fields/rules';
import { storedIn } from '@/common/components/save/storedIn';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { ELoaiCanBo, ETrangThaiSanPham } from '@/core/constants/research';
import { readNumber, sum } from '@/core/utils/numbers';
import { isFieldShown } from '@/forms/quyTrinhDong/fieldRules';
import { asksForEvidence } from '@/forms/quyTrinhDong/research/fixedFields';
import { filesOf, togetherIn } from '@/forms/quyTrinhDong/values';
import { rowsOf } from '@/network/calls/answers';
import { getSanPhamNCKH, yeuCauQuyDoiGio } from '@/network/calls/research';
import type { PageQuery } from '@/network/http/types';
import type { FileItem } from '@/network/records/files';
import type { ResearchType } from '@/network/records/forms';
import type {
  ConversionMode,
  NewResearchDeclaration,
  ResearchDeclaration,
  ResearchMember,
} from '@/network/records/research';

import { sharesOf } from './shares';

/** What the form holds: the type's own fields by their codes, and those that every type has. */
export type ResearchValues = {
  [ma: string]: unknown;
  mocThoiGianTinh?: string;
  thoiGian?: { start?: string; end?: string };
  soLuongThanhVien?: string | number;
  danhSachThanhVien?: ResearchMember[];
  danhSachMinhChung?: FileItem[];
};

/** What was answered, by field code. A yes/no question that was asked and has no answer had a "no", which isn't stored. */
export function answersOf(type: ResearchType, { thongTinKhaiBao }: ResearchDeclaration) {
  const answers = Object.fromEntries((thongTinKhaiBao ?? []).map(({ ma, value }) => [ma, value]));
  const questions = type.cauHinhLoaiHinh?.filter(({ kieuDuLieu }) => kieuDuLieu === EKieuDuLieu.BOOLEAN) ?? [];
  // A "no" can make an earlier question appear, and that one's "no" a still earlier one.
  for (const question of questions.flatMap(() => questions)) {
    if (isFieldShown(question, (code) => answers[code])) answers[question.ma] ??= false;
  }
  return answers;
}

/**
 * A stored declaration as the form holds it, with the points and hours of that academic year. In its own year those of
 * its members come first, unless they are 0: they are the newest, since the request that counts them may have failed.
 */
export function startValues(type: ResearchType, work: ResearchDeclaration, yearId?: string): ResearchValues {
  const { timeline, start, end } = work.thongTinThoiGian ?? {};
  const shareOf = sharesOf(work, yearId);
  const isOwnYear = !!yearId && work.dotId === yearId;
  const shareToStart = (own?: string | number, counted?: number) =>
    !counted || (isOwnYear && readNumber(own || 0)) ? own : String(counted);
  return {
    ...answersOf(type, work),
    mocThoiGianTinh: timeline,
    thoiGian: { start, end },
    soLuongThanhVien: work.soLuongThanhVien || undefined,
    danhSachMinhChung: work.danhSachMinhChung?.map((url) => ({ url })),
    danhSachThanhVien: work.danhSachThanhVien?.map((member) => {
      const { tongDiem, tongGio } = shareOf(member);
      return {
        ...member,
        loai: member.maDinhDanh ? ELoaiCanBo.TRONG_HOC_VIEN : ELoaiCanBo.NGOAI_HOC_VIEN,
        tongDiem: shareToStart(member.tongDiem, tongDiem),
        tongGio: shareToStart(member.tongGio, tongGio),
      };
    }),
  };
}

/**
 * The evidence of how the members share the hours. It is asked for by their number; where that is as it was, so is the
 * evidence.
 */
export function evidenceOf(type: ResearchType, values: ResearchValues, stored?: ResearchDeclaration) {
  const { soLuongThanhVien: count, danhSachMinhChung = [] } = values;
  const isKept = asksForEvidence(type, count) || Number(count ?? 0) === stored?.soLuongThanhVien;
  return isKept ? danhSachMinhChung : [];
}

/** What is sent; files have their addresses already. */
export function declarationOf(type: ResearchType, yearId: string | undefined, values: ResearchValues) {
  return {
    loaiHinhNckhId: type._id,
    dotId: yearId,
    // 0 is an answer too, but a "no" isn't stored. Fields that show in turn may share a code.
    thongTinKhaiBao: [...new Set(type.cauHinhLoaiHinh?.map(({ ma }) => ma))]
      .map((ma) => ({ ma, value: values[ma] }))
      .filter(({ value }) => value !== false && !isEmpty(value)),
    soLuongThanhVien: Number(values.soLuongThanhVien ?? 0),
    danhSachThanhVien: values.danhSachThanhVien ?? [],
    danhSachMinhChung: (values.danhSachMinhChung ?? []) as string[],
    thongTinThoiGian: {
      loaiThoiGianThucHien: type.loaiThoiGianThucHien,
      timeline: values.mocThoiGianTinh,
      ...values.thoiGian,
    },
  } satisfies NewResearchDeclaration;
}

/** What was declared of the same type in the same year. */
export const worksLike = ({ loaiHinhNckhId, dotId }: Partial<NewResearchDeclaration>, query: PageQuery) =>
  getSanPhamNCKH({ ...query, condition: { loaiHinhNckhId, dotId } });

export const storedWork = (work: ResearchDeclaration) =>
  storedIn((page, limit) => rowsOf(worksLike(work, { page, limit })), work._id);

export const whyClosed = ({ trangThaiSanPham }: ResearchDeclaration) =>
  trangThaiSanPham !== ETrangThaiSanPham.CHUA_TIEP_NHAN && 'Khai báo đã được tiếp nhận nên không sửa được nữa.';

/** The edit of a stored work on the form of its type. */
export const editOf = (type: ResearchType, yearId: string | undefined, work: ResearchDeclaration) => ({
  opened: work,
  stored: () => storedWork(work),
  bodyOf: (record: ResearchDeclaration) => {
    const values = startValues(type, record, yearId);
    const files = filesOf(type.cauHinhLoaiHinh ?? [], values);
    const evidence = record.danhSachMinhChung as never;
    return { ...record, ...declarationOf(type, yearId, { ...values, ...files, danhSachMinhChung: evidence }) };
  },
  together: [['timeline', 'start', 'end'], ...togetherIn(type.cauHinhLoaiHinh ?? [])],
  whyClosed,
});

type Share = 'tongDiem' | 'tongGio';
const typedShare = (member: ResearchMember, share: Share) => readNumber(member[share] || 0);

/** Whether the points and hours that the type counts are numbers. */
export function hasReadableShares(type: ResearchType, members: ResearchMember[] = []) {
  const counted: Share[] = [
    ...(type.tinhDiem ? ['tongDiem' as const] : []),
    ...(type.tinhTheoTungNam ? [] : ['tongGio' as const]),
  ];
  return members.every((member) => counted.every((share) => !Number.isNaN(typedShare(member, share))));
}

export const totalPoints = (members: ResearchMember[] = []) =>
  sum(members.map((member) => typedShare(member, 'tongDiem')));

/** Asks to count the work's points, then its hours, as its type has them; false when one of that failed. */
export async function requestQuyDoiGio(id: string, type: ResearchType, work: NewResearchDeclaration) {
  const ask = async (mode: ConversionMode, share: Share) => {
    const answer = await yeuCauQuyDoiGio(id, mode, {
      namHocId: work.dotId,
      danhSachKetQuaTinhGioThanhVien: work.danhSachThanhVien.map((member) => ({
        ssoId: member.ssoId,
        tongGio: typedShare(member, share),
      })),
      danhSachMinhChung: [],
    });
    return !!answer?.status;
  };
  const hasPoints = !type.tinhDiem || (await ask('DIEM', 'tongDiem'));
  const hasHours = !!type.tinhTheoTungNam || (await ask('GIO', 'tongGio'));
  return hasPoints && hasHours;
}
