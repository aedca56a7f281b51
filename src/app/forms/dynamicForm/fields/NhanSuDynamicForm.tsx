import { useEffect, useState } from 'react';

import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import type { PersonnelRecord } from '@/core/store/types';
import { useLatest } from '@/core/utils/hooks';
import { tenGiangVien } from '@/core/utils/person';

import { type PersonPickParams, staff } from '../../shared/people/people';
import { PersonBox } from '../../shared/people/PersonBox';
import { frameOf, type WidgetProps } from '../widgetProps';

/** Somebody of the staff. A form starts with the staff code, for which the person's record is put in once it is found. */
export function NhanSuDynamicForm(props: WidgetProps) {
  const value = props.value as PersonnelRecord | string;
  const code = typeof value === 'string' ? value : '';
  const hasFailed = useRecordOf(code, props.onChange);
  const params: PersonPickParams = { getNhanSu: props.onChange };
  const person = typeof value === 'object' ? value : { ten: hasFailed ? code : '' };
  return (
    <PersonBox
      {...frameOf(props)}
      name={value && tenGiangVien(person)}
      placeholder={translate('tavlo:Chon_giang_vien')}
      isLoading={!!code && !hasFailed}
      isDisabled={props.disabled}
      onPress={() => navigateScreen(APP_SCREEN.SEARCHNS, params)}
      onClear={() => props.onChange('')}
    />
  );
}

/**
 * Finds the person with exactly this code. Somebody who is picked meanwhile isn't replaced, and after a failure the
 * form keeps the code.
 */
function useRecordOf(code: string, onFound: (person: PersonnelRecord | '') => void) {
  const [hasFailed, setHasFailed] = useState(false);
  const report = useLatest(onFound);
  useEffect(() => {
    if (!code) return undefined;
    let isWanted = true;
    void staff.find('maCanBo', code).then((person) => {
      if (!isWanted) return;
      if (person === undefined) setHasFailed(true);
      else report.current(person ?? '');
    });
    return () => {
      isWanted = false;
    };
  }, [code, report]);
  return hasFailed;
}
