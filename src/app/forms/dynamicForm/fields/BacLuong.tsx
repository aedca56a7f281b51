/*
 * Lets a person choose a salary step and shows its coefficient in a locked field below. Both are
 * stored as one value, and the loaded list decides the coefficient: a choice writes the two
 * together, and an effect corrects a stored one that differs.
 */
import { useEffect } from 'react';

import { InputNB } from '@/common/components/fields/InputNB';
import { emptyTextOf } from '@/common/components/load/emptyText';
import { useLoad } from '@/common/components/load/useLoad';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { useLatest } from '@/core/utils/hooks';
import { rowsOf } from '@/network/calls/answers';
import { getBacLuong } from '@/network/calls/personnelCatalogues';

import { fieldOf, type WidgetProps } from '../widgetProps';
import { FieldToCome, RetryLink } from './CatalogueSelect';
import { DropdownV2 } from './DropdownV2';

type Step = { bacLuongId: string; heSo?: number };

/** A step of a salary scale, and the coefficient that goes with it. */
export function BacLuong(props: WidgetProps) {
  const { bacLuongId, heSo } = props.value as Step;
  // Loaded here and not through the catalogues, because their options carry no coefficient.
  const list = useLoad(() => rowsOf(getBacLuong()), []);
  const { data: steps = [] } = list;
  const coefficientOf = (id: string) => steps.find(({ _id }) => _id === id)?.heSo;

  // The list's coefficient holds, also over a stored one.
  const listed = coefficientOf(bacLuongId);
  const report = useLatest(props.onChange);
  useEffect(() => {
    // A stored { b1, 9 } becomes { b1, 2.34 } if the list says so. The comparison ends the cycle
    // after one correction, and a failed list or unknown step leaves the value alone.
    if (listed !== undefined && listed !== heSo) report.current({ bacLuongId, heSo: listed } satisfies Step);
  }, [listed, heSo, bacLuongId, report]);

  if (list.isLoading) return <FieldToCome />;
  return (
    <>
      <DropdownV2
        {...fieldOf(props)}
        action={list.hasFailed && <RetryLink onPress={() => void list.reload()} />}
        data={steps.map((step) => ({ label: `${step.bacLuong ?? ''}`, value: step._id }))}
        emptyText={emptyTextOf(list)}
        value={bacLuongId}
        onChangeValue={(id) => props.onChange({ bacLuongId: id, heSo: coefficientOf(id as string) })}
      />
      <InputNB label="Hệ số lương" type={EKieuDuLieu.DECIMAL} defaultValue={heSo} takesEmpty isDisabled />
    </>
  );
}
