import { EDoiTuongDieuPhoi, TrangThaiTiepNhanDon } from '@/core/constants/services';
import { known } from '@/core/utils/records';
import type { ProcessStep, ServiceRequest } from '@/network/records/processes';

const { CHINH_SUA_LAI, CHUA_CO } = TrangThaiTiepNhanDon;

/** All steps of a request's service in order, those that it has come to in the state that it tells. */
export function stepsOf({ quyTrinh, danhSachBuocXuLy }: Partial<ServiceRequest>): ProcessStep[] {
  const reached = danhSachBuocXuLy ?? [];
  const steps = quyTrinh?.danhSachBuocXuLy ?? reached;
  return steps.map((step) => ({ ...step, ...known(reached.find(({ ma }) => ma === step.ma)) }));
}

/** Another text as soon as a request has come further or an office has decided on a step. */
export const stateOf = ({ danhSachBuocXuLy = [] }: Partial<ServiceRequest>) =>
  danhSachBuocXuLy.map(({ ma, laBuocHienTai, trangThaiTiepNhan }) => [ma, !!laBuocHienTai, trangThaiTiepNhan]).join();

/** The place of the step that the request stands at; -1 when there is none. */
export const currentOf = (steps: ProcessStep[]) => steps.findIndex(({ laBuocHienTai }) => laBuocHienTai);

/** Until an office has looked at a step, or when it sends it back, the person may fill it in. */
export const canFillIn = ({ coKhaiBao, trangThaiTiepNhan }: ProcessStep) =>
  !coKhaiBao || trangThaiTiepNhan === CHINH_SUA_LAI || trangThaiTiepNhan === CHUA_CO;

/** Whoever sends such a step says which office gets it. */
export const picksUnit = ({ doiTuongDieuPhoi }: ProcessStep) => doiTuongDieuPhoi === EDoiTuongDieuPhoi.NGUOI_CU_THE;
