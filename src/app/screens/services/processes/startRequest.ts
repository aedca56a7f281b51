import { recordIfAny, rowsOf } from '@/network/calls/answers';
import { createQuyTrinh, getMyAllDotById } from '@/network/calls/processes';
import type { ProcessPeriod, ServiceProcess } from '@/network/records/processes';

export type PeriodChoice = { process: ServiceProcess; periods: ProcessPeriod[] };

/** The periods in which one may ask for a service now. One that can be asked for at any time has a single empty one. */
export const periodsFor = async ({ _id, cauHinhDotQuyTrinh }: ServiceProcess): Promise<ProcessPeriod[] | undefined> =>
  cauHinhDotQuyTrinh?.nguonDot === 'Không có đợt' ? [{ _id: '' }] : rowsOf(recordIfAny(getMyAllDotById(_id)));

/** Resolves to what the request's screen opens with. */
export async function createRequest(data: ServiceProcess, periodId: string) {
  const answer = await createQuyTrinh(data._id, periodId);
  const banGhiDon = answer?.data?.data;
  return banGhiDon
    ? { status: true as const, params: { data, banGhiDon } }
    : { status: false as const, isUnanswered: answer?.isUnanswered };
}

export type MadeRequest = Extract<Awaited<ReturnType<typeof createRequest>>, { status: true }>;
