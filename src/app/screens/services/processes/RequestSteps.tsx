/*
 * Shows one step of a request as a read-only record, as a notice that an office handles it, or as
 * a form that can be sent. Declarations and form states are built once, as arrays in the order of
 * steps, and one index picks from all three. The list behind the header button changes that index,
 * and useSendStep then works with the step that it points to.
 */
import { useState } from 'react';

import { FormState } from '@/common/components/fields/formState';
import { useUnsavedForms } from '@/common/components/save/unsavedWork';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { FilledForm } from '@/forms/quyTrinhDong/FilledForm';
import { declarationOf } from '@/forms/quyTrinhDong/values';
import type { ProcessStep, ServiceRequest } from '@/network/records/processes';

import { ModalCacBuocXuLy } from './ModalCacBuocXuLy';
import { StepForm } from './StepForm';
import { canFillIn, currentOf, picksUnit } from './steps';
import { StepSummary } from './StepSummary';
import { useSendStep } from './useSendStep';

type Props = {
  title: string;
  request: ServiceRequest;
  /** There is one at least. */
  steps: ProcessStep[];
  onSent: () => void;
};

/** One step of a request at a time, and the list of all of them. */
export function RequestSteps({ title, request, steps, onSent }: Props) {
  const [isListOpen, setIsListOpen] = useState(false);
  const current = currentOf(steps);
  // With no current step, currentOf gives -1 and the first step is shown; a current step at index
  // 2 stays 2. This is only the starting value, so a current step that changes later doesn't move
  // the view.
  const [shown, setShown] = useState(Math.max(current, 0));
  const step = steps[shown]!;
  // Built on mount only: a changed request or list of steps doesn't reach these declarations until
  // the component is mounted anew. The last argument is true for the steps that can't be filled
  // in.
  const [declarations] = useState(() => steps.map((each) => declarationOf(request, each, !canFillIn(each))));
  const declaration = declarations[shown]!;

  // One for each step: what was typed is still there after a look at another.
  const [forms] = useState(() => steps.map(() => new FormState()));
  // Registers the forms of all steps, not just the shown one, since each may hold something typed.
  useUnsavedForms(forms);
  const { save, isSaving } = useSendStep({ request, step, declaration, onSent });

  const content = () => {
    // Comes first, so a closed step is shown as a record even if it has no form. An open step
    // without a form still gets StepForm when an office has to be picked for it.
    if (!canFillIn(step)) return <FilledForm {...declaration} />;
    if (!declaration.hasForm && !picksUnit(step)) return <ItemTrong content="Bước này do bộ phận xử lý thực hiện" />;
    return (
      <StepForm
        request={request}
        step={step}
        declaration={declaration}
        form={forms[shown]!}
        isSending={isSaving}
        onSend={save}
      />
    );
  };
  return (
    <ScreenFrame
      title={title}
      right={<HeaderButton icon="task_square" label="Các bước xử lý" onPress={() => setIsListOpen(true)} />}
    >
      <FormScroll key={step.ma}>
        <StepSummary step={step} process={request.quyTrinh} />
        {content()}
      </FormScroll>
      <ModalCacBuocXuLy
        cacBuocXuLy={steps}
        buocHienTai={current}
        shown={shown}
        onChangeIndex={setShown}
        modalVisible={isListOpen}
        turnOffModel={() => setIsListOpen(false)}
      />
    </ScreenFrame>
  );
}
