/*
 * Lets a person pick one of the given periods for a service and turns the confirmed choice into a
 * new request. The period select writes to a form state, and the confirm button submits that state
 * through the save hook, which calls createRequest and passes a made request on to onMade. The
 * service itself stands in a disabled select, outside the form, so it is shown but never
 * submitted.
 */
import { ViewTwoButton } from '@/common/components/buttons/ViewTwoButton';
import { useFormState } from '@/common/components/fields/formState';
import { SingleSelect } from '@/common/components/fields/SingleSelect';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { choicesOf } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { LoadingComponent } from '@/core/loading/LoadingComponent';

import { createRequest, type MadeRequest, type PeriodChoice } from './startRequest';

type Props = PeriodChoice & { onClose: () => void; onMade: (made: MadeRequest) => void; refresh: () => void };

/** Asks in which period a service is wanted, then makes the request. */
export function ModalDotQuyTrinh({ process, periods, onClose, onMade, refresh }: Props) {
  // Holds the _id of the chosen period under the key that the select below gives as its name;
  // renaming it means changing the select and send as well.
  const form = useFormState<{ period: string }>();
  const { save, isSaving } = useSaveForm({
    // The default keeps the period a string for createRequest when the form holds none.
    send: ({ period = '' }: { period?: string }) => createRequest(process, period),
    refresh,
    next: onMade,
  });
  return (
    <ModalCustome
      isVisible
      closeButton={onClose}
      foot={
        <ViewTwoButton
          leftButtonTitle={translate('tavlo:Cancel')}
          leftButton={onClose}
          rigthButtonTitle={translate('tavlo:Confirm')}
          rightButton={form.submit(save)}
        />
      }
    >
      <SingleSelect
        isDisabled
        label={translate('tavlo:Procedure')}
        data={choicesOf([process], 'ten', '_id')}
        defaultValue={process._id}
      />
      <SingleSelectForm
        required
        control={form}
        name="period"
        label={translate('tavlo:Declaration_period')}
        placeholder={translate('tavlo:Select_declaration_period')}
        data={choicesOf(periods, 'ten', '_id')}
      />
      <LoadingComponent loading={isSaving} />
    </ModalCustome>
  );
}
