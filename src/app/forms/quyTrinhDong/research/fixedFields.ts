import { ELoaiTruongThongTinTinh } from '@/core/constants/formFields';
import type { ResearchType } from '@/network/records/forms';

type FixedKind = keyof typeof ELoaiTruongThongTinTinh;

/** The first fixed field of these kinds. */
export const fixedField = (loaiHinh: ResearchType | undefined, ...kinds: FixedKind[]) =>
  loaiHinh?.danhSachCauHinhTruongThongTinTinh?.find((field) =>
    kinds.some((kind) => field.loaiTruongThongTinTinh === ELoaiTruongThongTinTinh[kind]),
  );

/** A fixed field that stands after another field has left its usual place. */
export const isPlaced = (loaiHinh: ResearchType | undefined, ...kinds: FixedKind[]) =>
  !!fixedField(loaiHinh, ...kinds)?.maTruongThongTinDungSau;

/** Whether several members have to prove how they share the hours of a work. */
export const asksForEvidence = (loaiHinh: ResearchType | undefined, memberCount: unknown) =>
  Number(memberCount) > 1 && fixedField(loaiHinh, 'MINH_CHUNG_CHIA_GIO')?.display !== false;
