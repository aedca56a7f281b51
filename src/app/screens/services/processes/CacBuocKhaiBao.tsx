import { type ComponentProps, useMemo, useState } from 'react';

import { FormState } from '@/common/components/fields/formState';
import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import { FilledForm } from '@/forms/quyTrinhDong/FilledForm';
import { declarationOf } from '@/forms/quyTrinhDong/values';
import { recordOf, rowsOf } from '@/network/calls/answers';
import { getDanhMucQLQT, getThongTinChinhSuaDonHanhChinh } from '@/network/calls/processes';
import type { ServiceProcess, ServiceRequest } from '@/network/records/processes';

import { ModalCacBuocXuLy } from './ModalCacBuocXuLy';
import { StepForm } from './StepForm';
import { canFillIn, currentStepOf, stepsOf } from './steps';
import { StepSummary } from './StepSummary';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    CACBUOCKHAIBAO: {
      banGhiDon: ServiceRequest;
      /** The service, when the request doesn't bring its own copy. */
      data?: ServiceProcess;
      /** The tabs that lie below; the requests show once a step was sent. */
      onIndexChange?: (index: number) => void;
      /** Called once a step was sent. */
      refreshLichSu?: () => void;
    };
  }
}

/** A request: its steps, what was declared at each, and the form of the one that waits for the person. */
export default function CacBuocKhaiBao({ route: { params } }: ScreenProps<'CACBUOCKHAIBAO'>) {
  const { banGhiDon, data: process = banGhiDon.quyTrinh, onIndexChange, refreshLichSu } = params;
  const [isListOpen, setIsListOpen] = useState(false);
  const request = useLoad(() => loadRequest(banGhiDon, process));
  const onSent = () => {
    onIndexChange?.(1);
    refreshLichSu?.();
  };
  return (
    <ScreenFrame
      title={process?.ten || translate('tavlo:Administrative_service')}
      right={
        request.data && <HeaderButton icon="task_square" label="Các bước xử lý" onPress={() => setIsListOpen(true)} />
      }
    >
      <Loaded of={request}>
        {(it) => (
          <Steps request={it} isListOpen={isListOpen} onListClose={() => setIsListOpen(false)} onSent={onSent} />
        )}
      </Loaded>
    </ScreenFrame>
  );
}

/** The request as it stands now, once its forms have their choices. */
async function loadRequest(known: ServiceRequest, quyTrinh?: ServiceProcess) {
  const [request, catalogues] = await Promise.all([
    recordOf(getThongTinChinhSuaDonHanhChinh(known._id)),
    rowsOf(getDanhMucQLQT(known._id)),
  ]);
  if (!request || !catalogues) return undefined;
  dispatch(appActions.setdanhMucNCKH(catalogues));
  return { ...known, ...request, quyTrinh: quyTrinh ?? request.quyTrinh };
}

type StepsProps = { request: ServiceRequest; isListOpen: boolean; onListClose: () => void; onSent: () => void };

function Steps({ request, isListOpen, onListClose, onSent }: StepsProps) {
  const steps = useMemo(() => stepsOf(request), [request]);
  const current = currentStepOf(request);
  const [shown, setShown] = useState(Math.max(current, 0));
  // One for each step: what was typed is still there after a look at another.
  const [forms] = useState(() => steps.map(() => new FormState()));
  const step = steps[shown];
  if (!step) return <ItemTrong />;

  return (
    <>
      <FormScroll key={step.ma}>
        <StepSummary step={step} process={request.quyTrinh} />
        <StepContent request={request} step={step} form={forms[shown]!} onSent={onSent} />
      </FormScroll>
      <ModalCacBuocXuLy
        cacBuocXuLy={steps}
        buocHienTai={current}
        shown={shown}
        onChangeIndex={setShown}
        modalVisible={isListOpen}
        turnOffModel={onListClose}
      />
    </>
  );
}

function StepContent(props: ComponentProps<typeof StepForm>) {
  const { request, step } = props;
  const declaration = declarationOf(request, step);
  if (!canFillIn(step)) return <FilledForm {...declaration} />;
  if (!declaration.fields.length) return <ItemTrong content="Bước này do bộ phận xử lý thực hiện" />;
  return <StepForm {...props} />;
}
