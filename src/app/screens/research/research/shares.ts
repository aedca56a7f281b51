import type { ConversionRequest, ResearchDeclaration, ResearchMember } from '@/network/records/research';

type Shares = { tongDiem?: number; tongGio?: number };

/** What each member got of a work's points and hours, in that academic year or else in the first one that counted it. */
export function sharesOf(work: ResearchDeclaration, yearId?: string) {
  const shareIn = (requests: ConversionRequest[] | undefined, ssoId: string) =>
    requests
      ?.find(({ namHocId }) => !yearId || namHocId === yearId)
      ?.danhSachKetQuaTinhGioThanhVien?.find((share) => share.ssoId === ssoId)?.tongGio;
  return ({ ssoId }: ResearchMember): Shares => ({
    tongDiem: shareIn(work.danhSachYeuCauQuyDoiDiem, ssoId),
    tongGio: shareIn(work.danhSachYeuCauQuyDoiGio, ssoId),
  });
}
