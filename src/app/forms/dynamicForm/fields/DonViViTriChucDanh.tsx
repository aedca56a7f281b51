/*
 * Draws two dropdowns under one label and stores the two chosen ids together as one value. The
 * positions of the staff service come in a single load and are narrowed here to the chosen unit,
 * so a change of unit needs no new request. Choosing a unit also empties the position, since the
 * old one might not exist in the new unit, while choosing a position keeps the unit.
 */
import { FieldFrame } from '@/common/components/fields/FieldFrame';
import { answerFirst, emptyTextOf } from '@/common/components/load/emptyText';
import { useLoad } from '@/common/components/load/useLoad';
import { translate } from '@/core/i18n/translate';
import { rowsOf } from '@/network/calls/answers';
import { donViViTri } from '@/network/calls/staff';
import { VStack } from '@/platform/kit/Box';

import { catalogues } from '../catalogues';
import { frameOf, type WidgetProps } from '../widgetProps';
import { RetryLink } from './CatalogueSelect';
import { DropdownV2 } from './DropdownV2';

/**
 * The value must be an object from the start, because both ids are destructured from it and
 * undefined would throw.
 */
type Place = { donViId: string; donViViTriId: string };

/** A unit, and one of the positions that it has. Both must be chosen, whatever the element says. */
export function DonViViTriChucDanh(props: WidgetProps) {
  const { disabled, onChange } = props;
  const { donViId, donViViTriId } = props.value as Place;
  const units = useLoad(() => catalogues.DON_VI_NHAN_SU!(), []);
  const positions = useLoad(() => rowsOf(donViViTri()), []);
  // Retrying runs only the loads that failed, so a list that did arrive isn't asked for again.
  const failed = [units, positions].filter(({ hasFailed }) => hasFailed);
  // Stays empty until the positions have arrived. A position without a name shows as '--' and can
  // still be chosen by its id.
  const choices = (positions.data ?? [])
    .filter((position) => position.donViId === donViId)
    .map(({ _id, tenChucVu }) => ({ label: tenChucVu ?? '--', value: _id }));
  // A list that is empty or still undefined turns the placeholder into the translated text.
  const hint = (text: string, data: readonly object[] = []) => (data.length ? text : translate('tavlo:Null_t'));

  return (
    <FieldFrame
      {...frameOf(props)}
      required
      label="Đơn vị - Vị trí, việc làm"
      action={failed.length > 0 && <RetryLink onPress={() => failed.forEach(({ reload }) => void reload())} />}
    >
      <VStack space={1}>
        <DropdownV2
          data={units.data ?? []}
          value={donViId}
          placeholder={hint('Đơn vị', units.data)}
          emptyText={emptyTextOf(units)}
          isDisabled={disabled}
          onChangeValue={(unit) => onChange({ donViId: unit, donViViTriId: '' })}
        />
        <DropdownV2
          data={choices}
          value={donViViTriId}
          placeholder={hint('Vị trí, việc làm', choices)}
          emptyText={donViId ? emptyTextOf(positions) : answerFirst('Đơn vị')}
          isDisabled={disabled}
          onChangeValue={(position) => onChange({ donViId, donViViTriId: position })}
        />
      </VStack>
    </FieldFrame>
  );
}
