import { DVMC_TYPE } from '@/core/constants/formFields';
import type { OptionItem } from '@/core/constants/options';
import type { ValueOf } from '@/core/constants/valueTable';
import type { DateValue } from '@/core/utils/dateText';

export type ElementKind = ValueOf<typeof DVMC_TYPE>;

/** One field of a form, with the value that is stored for it. */
export type FormElement = {
  /** The value's name in the form. No two elements of a form share one, not even across its sub-forms. */
  _id: string;
  type: ElementKind;
  label?: string;
  value?: unknown;
  isRequired?: boolean;
  /** It can only be read. */
  disabled?: boolean;
  dataSource?: FormElementOption[];
  /** By kind: the form of a table's rows, the forms below a check box, or the roles of a table's members. */
  relatedElement?: FormElement[] | CheckBoxForms | FormElementOption[];
  /** The longest text; 255 when there is none. */
  max?: number;
  /** Years, for the kinds that ask for a month or a year. */
  minDate?: DateValue;
  maxDate?: DateValue;
  /** How deep an address goes: a `CAP_DON_VI_HANH_CHINH` number. */
  level?: number;
  /** `FORM_FILE_TYPE` texts. */
  fileType?: string[];
  hideNotice?: boolean;
  /** Of the tables of a scientific CV: their headings and their ways to add rows. */
  tableHeader?: string[];
  hasAdd?: boolean;
  hasAddFromLib?: boolean;
};

export type FormElementOption = {
  label?: string;
  /** The label, when there is none. */
  value?: string | number;
  /** The sub-form that shows while this is chosen. */
  relatedElement?: FormElement[];
};

type CheckBoxForms = { checked?: FormElement[]; notChecked?: FormElement[] };

/** An element of a form that the app describes itself. */
export const elementOf = (type: ElementKind, _id: string, label: string, more?: Partial<FormElement>): FormElement => ({
  _id,
  type,
  label,
  ...more,
});

const { CHECK_BOX, RADIO_BUTTON } = DVMC_TYPE;

/** A radio group knows its choices by their labels. */
export const optionsOf = ({ type, dataSource = [] }: FormElement): OptionItem[] =>
  dataSource.map(({ label = '', value = label }) => ({ label, value: type === RADIO_BUTTON ? label : value }));

const noElements: FormElement[] = [];

/** The sub-form that an element's value opens. Several choices at once open none. */
export function subFormOf(element: FormElement, value: unknown): FormElement[] {
  if (element.type === CHECK_BOX) {
    const forms = element.relatedElement as CheckBoxForms | undefined;
    return forms?.[value ? 'checked' : 'notChecked'] ?? noElements;
  }
  const chosen = optionsOf(element).findIndex((option) => option.value === value);
  return element.dataSource?.[chosen]?.relatedElement ?? noElements;
}
