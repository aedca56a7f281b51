import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenParams, ScreenProps } from '@/core/navigation/screens';
import { needsCatalogues, useOwnCatalogues } from '@/forms/quyTrinhDong/useFormCatalogues';
import { declarationOf } from '@/forms/quyTrinhDong/values';
import { recordIfAny, rowsOf } from '@/network/calls/answers';
import { getDanhMucQLQT, getThongTinChinhSuaDonHanhChinh } from '@/network/calls/processes';
import { unlessBroken } from '@/network/http/refusals';
import type { ProcessStep, ServiceProcess, ServiceRequest } from '@/network/records/processes';

import { RequestSteps } from './RequestSteps';
import { canFillIn, currentOf, stateOf, stepsOf } from './steps';

/** A request: its steps, what was declared at each, and the form of the one that waits for the person. */
export default function CacBuocKhaiBao({ route: { params } }: ScreenProps<'CACBUOCKHAIBAO'>) {
  const { banGhiDon, data: process = banGhiDon.quyTrinh, onIndexChange, refreshLichSu } = params;
  const request = useLoad(async () => {
    const loaded = await loadRequest(banGhiDon, process);
    if (loaded && stateOf(loaded.request) !== stateOf(banGhiDon)) refreshLichSu?.();
    return loaded;
  }, [banGhiDon, process, refreshLichSu]);
  useOwnCatalogues(request.data?.choices, () => askForCatalogues(banGhiDon));
  const title = (process ?? request.data?.request.quyTrinh)?.ten || translate('tavlo:Administrative_service');
  const onSent = () => {
    onIndexChange?.(1);
    refreshLichSu?.();
  };
  if (request.data?.steps.length) {
    const { steps, request: found } = request.data;
    return <RequestSteps request={found} steps={steps} title={title} onSent={onSent} />;
  }
  return (
    <ScreenFrame title={title}>
      <Loaded of={request}>{() => <ItemTrong />}</Loaded>
    </ScreenFrame>
  );
}

type Known = ScreenParams['CACBUOCKHAIBAO']['banGhiDon'];

const askForCatalogues = ({ _id }: Known) => rowsOf(getDanhMucQLQT(_id));

/**
 * The request as it stands now, or as its opener knows it where the gateway doesn't tell. With the choices that the forms
 * to fill in offer, if any does.
 */
async function loadRequest(known: Known, quyTrinh?: ServiceProcess) {
  const asked = askForCatalogues(known);
  const opened = { ...known, quyTrinh };
  // One that isn't there any more is null: nobody can fill it in.
  const ask = () => recordIfAny(getThongTinChinhSuaDonHanhChinh(known._id));
  const found = await unlessBroken(ask, isWhole(opened) ? opened : undefined);
  if (!found) return undefined;
  const request = { ...known, ...found, quyTrinh: quyTrinh ?? found.quyTrinh };
  const steps = stepsOf(request);
  // Those ahead of the current one can't be opened.
  const open = steps.slice(0, Math.max(currentOf(steps), 0) + 1).filter(canFillIn);
  const fields = open.flatMap((step) => declarationOf(request, step, false).fields);
  return { request, steps, choices: needsCatalogues(fields) ? { catalogues: await asked } : undefined };
}

/** Whether the opener knows all that was declared: sending a form that lacks it would replace it. */
function isWhole(request: Known): request is ServiceRequest {
  const { quyTrinh, danhSachBuocXuLy, danhSachKhaiBao } = request;
  const isDeclared = (form: string) =>
    danhSachKhaiBao?.some(({ ma, thongTinKhaiBao }) => ma === form && thongTinKhaiBao);
  const hasAnswers = ({ coKhaiBao, trangThaiTiepNhan, maFormKhaiBao: form }: ProcessStep) =>
    !(coKhaiBao || trangThaiTiepNhan) || !form || isDeclared(form);
  return !!quyTrinh && !!danhSachBuocXuLy?.length && stepsOf(request).every(hasAnswers);
}
