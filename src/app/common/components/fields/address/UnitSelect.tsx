import { useEffect, useState } from 'react';

import type { Answer, ApiResult } from '@/network/http/types';
import type { AdministrativeUnit } from '@/network/records/personnelCatalogues';

import { SingleSelect } from '../SingleSelect';

type Units = AdministrativeUnit[];
type Load = (parent: string) => Promise<ApiResult<Answer<Units>> | undefined>;

type Props = {
  placeholder: string;
  /** The unit whose parts are offered, empty until one is chosen. Provinces have none. */
  parent?: string;
  load: Load;
  /** What is chosen. */
  code?: string;
  name?: string;
  isDisabled: boolean;
  onChoose: (code: string, name: string) => void;
};

export function UnitSelect({ placeholder, parent, load, code, name, isDisabled, onChoose }: Props) {
  const choices = useUnits(parent, load).map(({ ma, tenDonVi = ma }) => ({ label: tenDonVi, value: ma }));
  // An address shows before the catalogue has come, and also when a unit has since left it.
  const isListed = !code || choices.some(({ value }) => value === code);
  const data = isListed ? choices : [{ label: name || code, value: code }, ...choices];
  return (
    <SingleSelect
      data={data}
      defaultValue={code}
      placeholder={placeholder}
      isDisabled={isDisabled || (parent !== undefined && !data.length)}
      onChangeValue={(chosen) => onChoose(chosen, data.find(({ value }) => value === chosen)?.label ?? '')}
    />
  );
}

/** The parts of a unit; none until they have come. An answer for another unit than the present one is dropped. */
function useUnits(parent: string | undefined, load: Load): Units {
  const [answer, setAnswer] = useState<{ parent?: string; units: Units }>();
  useEffect(() => {
    if (parent === '') return undefined;
    let isWanted = true;
    void load(parent ?? '').then((result) => {
      if (isWanted) setAnswer({ parent, units: result?.data?.data ?? [] });
    });
    return () => {
      isWanted = false;
    };
  }, [parent, load]);
  return answer?.parent === parent ? (answer?.units ?? []) : [];
}
