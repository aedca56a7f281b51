import { useState } from 'react';

import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { showToastError } from '@/core/utils/interaction';
import { postLyLich } from '@/network/calls/research';

import { staff } from '../../shared/people/people';
import type { FormElementOption } from '../formElement';
import { cvOf, formNhanSu, isStaff, type MemberRow, memberRowOf, type MemberValues } from '../research/members';
import { RowForm } from '../RowForm';
import type { SubFormParams } from '../subForm';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THEMMOINS: SubFormParams<MemberRow>;
  }
}

/** Edits a member of a piece of research, for whom the gateway makes a scientific CV. */
export default function ThemMoiNhanSu({ route }: ScreenProps<'THEMMOINS'>) {
  const { relatedElement = [], item, ...params } = route.params;
  const [elements] = useState(() => formNhanSu(relatedElement as FormElementOption[], item));
  return <RowForm {...params} elements={elements} rowOf={savedMember} />;
}

async function savedMember(values: MemberValues) {
  // People from outside have no personnel record; null says so, undefined that the call failed.
  const person = isStaff(values) ? await recordOf(values) : null;
  const answer = person === undefined ? undefined : await postLyLich(cvOf(values, person));
  if (person !== undefined && answer?.status) return memberRowOf(values, answer.data.data?._id ?? '', person);
  showToastError(translate('tavlo:Da_co_loi_xay_ra'));
  return undefined;
}

/** For somebody whose record couldn't be loaded, the form holds the staff code: the record is asked for once more. */
const recordOf = async ({ hoVaTen_1: person }: MemberValues) =>
  typeof person === 'string' ? ((await staff.find('maCanBo', person)) ?? undefined) : person;
