/*
 * Works out the value with which each element enters a form. `startOf` looks up a rule by the
 * element's type and otherwise takes the stored value; the siblings are passed along for rules
 * that depend on another element.
 */
import { DVMC_TYPE } from '@/core/constants/formFields';
import { type DateValue, readDate } from '@/core/utils/dateText';

import { type ElementKind, type FormElement, optionsOf } from './formElement';
import { type ChapterRecord, valueTableCS } from './research/chapters';
import type { MemberRow } from './research/members';

type Start = (element: FormElement, siblings: FormElement[]) => unknown;

/**
 * Anything but an array, such as an empty text, becomes an empty list.
 */
const list: Start = ({ value }) => (Array.isArray(value) ? value : []);
const date: Start = ({ value }) => readDate(value as DateValue);

/** What a form holds for an element before anybody has touched it, where that isn't simply the stored value. */
const starts: { [Kind in ElementKind]?: Start } = {
  [DVMC_TYPE.DROP_LIST_MULTI]: list,
  [DVMC_TYPE.CHECKLIST]: list,
  [DVMC_TYPE.RADIO_BUTTON]: (element) => element.value || optionsOf(element)[0]?.value,
  // Unticked is an empty text, not false, because `validate` takes false for an answer.
  [DVMC_TYPE.CHECK_BOX]: ({ value }) => (value ? true : ''),
  [DVMC_TYPE.DATE_PICKER]: date,
  [DVMC_TYPE.DATE_TIME_PICKER]: date,
  [DVMC_TYPE.UPLOAD_SINGLE]: list,
  [DVMC_TYPE.UPLOAD_MULTI]: list,
  [DVMC_TYPE.TABLE]: list,
  [DVMC_TYPE.TABLE_LY_LICH]: list,
  [DVMC_TYPE.TABLE_MINH_CHUNG]: list,
  [DVMC_TYPE.TABLE_NHAN_SU]: list,
  // The chapters are worked out with the members stored in the sibling table.
  [DVMC_TYPE.TABLE_CHUONG_SACH]: ({ value }, siblings) => {
    const members = siblings.find(({ type }) => type === DVMC_TYPE.TABLE_NHAN_SU)?.value;
    return valueTableCS((members || []) as MemberRow[], (value || []) as (ChapterRecord | FormElement[])[]);
  },
  [DVMC_TYPE.TEXT_BLOCK]: () => '',
  // `validate` refuses a pair while either id is empty.
  [DVMC_TYPE.TEST]: ({ value }) => value || { donViId: '', donViViTriId: '' },
  [DVMC_TYPE.BAC_LUONG]: ({ value }) => value || { bacLuongId: '' },
};

export function startOf(element: FormElement, siblings: FormElement[]): unknown {
  const start = starts[element.type];
  // Null and undefined end as an empty text; 0 and false remain.
  return (start ? start(element, siblings) : element.value) ?? '';
}
