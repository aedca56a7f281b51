import { recordOf, rowsOf } from '@/network/calls/answers';
import { createQuyTrinh, getMyAllDotById } from '@/network/calls/processes';
import type { ProcessPeriod, ServiceProcess } from '@/network/records/processes';

export type PeriodChoice = { process: ServiceProcess; periods: ProcessPeriod[] };

/** The periods in which one may ask for a service now. One that can be asked for at any time has a single empty one. */
export const periodsFor = async ({ _id, cauHinhDotQuyTrinh }: ServiceProcess): Promise<ProcessPeriod[] | undefined> =>
  cauHinhDotQuyTrinh?.nguonDot === 'Không có đợt' ? [{ _id: '' }] : rowsOf(getMyAllDotById(_id));

/** Resolves to what the request's screen opens with. */
export async function createRequest(data: ServiceProcess, periodId: string) {
  const banGhiDon = await recordOf(createQuyTrinh(data._id, periodId));
  return banGhiDon ? { status: true, params: { data, banGhiDon } } : undefined;
}

export type MadeRequest = NonNullable<Awaited<ReturnType<typeof createRequest>>>;
