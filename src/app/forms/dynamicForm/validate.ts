import { DVMC_TYPE } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { type AdministrativeAddress, checkDVHC } from '@/core/utils/address';

import type { ElementKind, FormElement } from './formElement';

type Test = (value: unknown, element: FormElement) => boolean;

const hasEntries: Test = (value) => Array.isArray(value) && value.length > 0;

/** What counts as an answer to a required element, for the kinds of which not only an empty text counts as none. */
const tests: { [Kind in ElementKind]?: Test } = {
  [DVMC_TYPE.TEXT_BLOCK]: () => true,
  [DVMC_TYPE.DON_VI_HANH_CHINH]: (value, { level = 0 }) => checkDVHC(value as AdministrativeAddress, level),
  [DVMC_TYPE.TABLE]: hasEntries,
  [DVMC_TYPE.UPLOAD_SINGLE]: hasEntries,
  [DVMC_TYPE.UPLOAD_MULTI]: hasEntries,
};

/** False, 0 and an empty list of choices are answers. */
const isAnswer: Test = (value) => value !== undefined && value !== '';

/** The message for a value that an element can't be sent with. */
export function validate(value: unknown, element: FormElement) {
  const { [element.type]: test = isAnswer } = tests;
  const isFine = element.type === DVMC_TYPE.TEST ? isComplete(value) : !element.isRequired || test(value, element);
  return isFine ? undefined : translate('tavlo:Required');
}

/** A unit goes with a position, whether or not the two are asked for. */
const isComplete = (pair: unknown) => !Object.values(pair ?? {}).includes('');
