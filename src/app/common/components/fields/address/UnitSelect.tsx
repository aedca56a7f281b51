import { rowsOf } from '@/network/calls/answers';
import type { Answer, ApiResult } from '@/network/http/types';
import type { AdministrativeUnit } from '@/network/records/personnelCatalogues';

import { emptyTextOf } from '../../load/emptyText';
import { useLoad } from '../../load/useLoad';
import { NotLoaded } from '../../screen/NotLoaded';
import { SingleSelect } from '../SingleSelect';

type Props = {
  /** What the choices are called, such as "Tỉnh/TP". */
  kind: string;
  /** The unit whose parts are offered, empty until one is chosen. Provinces have none. */
  parent?: string;
  load: (parent: string) => Promise<ApiResult<Answer<AdministrativeUnit[]>> | undefined>;
  /** What is chosen. */
  code?: string;
  name?: string;
  isDisabled: boolean;
  onChoose: (code: string, name: string) => void;
};

export function UnitSelect({ kind, parent, load, code, name, isDisabled, onChoose }: Props) {
  const units = useLoad(async () => (parent === '' ? [] : rowsOf(load(parent ?? ''))), [load, parent]);
  // While the parts of a newly chosen province or district load, those of the former one aren't offered.
  const offered = units.isLoading ? [] : (units.data ?? []);
  const choices = offered.map(({ ma, tenDonVi = ma }) => ({ label: tenDonVi, value: ma }));
  // An address shows before the catalogue has come, and also when a unit has since left it.
  const isListed = !code || choices.some(({ value }) => value === code);
  const data = isListed ? choices : [{ label: name || code, value: code }, ...choices];
  return (
    <>
      <SingleSelect
        data={data}
        defaultValue={code}
        placeholder={`Chọn ${kind}`}
        emptyText={emptyTextOf(units)}
        isDisabled={isDisabled || (parent !== undefined && !data.length)}
        onChangeValue={(chosen) => onChoose(chosen, data.find(({ value }) => value === chosen)?.label ?? '')}
        onClear={() => onChoose('', '')}
      />
      {units.hasFailed && !isDisabled && <NotLoaded what={kind} onRetry={units.reload} />}
    </>
  );
}
