import { DVMC_TYPE } from '@/core/constants/formFields';
import type { FileItem, UploadedFile } from '@/network/records/files';

import { type ElementKind, type FormElement, subFormOf } from '../formElement';

type Values = Record<string, unknown>;

/** The elements that a form shows, those of its open sub-forms too, each with the value that the form holds. */
export const filledIn = (elements: FormElement[], values: Values): FormElement[] =>
  elements.flatMap((element) => {
    const value = values[element._id] ?? '';
    return [{ ...element, value }, ...filledIn(subFormOf(element, value), values)];
  });

/**
 * The form of a row that was filled in. What stood in a sub-form is listed beside the element that opened it: it goes
 * back there by way of the values with which the form starts.
 */
export function formOfRow(row: FormElement[]) {
  const isInSubForm = ({ _id }: FormElement) =>
    row.some((other) => subFormOf(other, other.value).some((element) => element._id === _id));
  return {
    elements: row.filter((element) => !isInSubForm(element)),
    start: Object.fromEntries(row.filter(isInSubForm).map(({ _id, value }) => [_id, value])),
  };
}

const fileKinds: ElementKind[] = [DVMC_TYPE.UPLOAD_SINGLE, DVMC_TYPE.UPLOAD_MULTI];

/** What a form's file fields hold, by their names: `useSaveForm` uploads it before anything is handed on. */
export const filesOf = (elements: FormElement[], values: Values): Record<string, FileItem[]> =>
  Object.fromEntries(
    filledIn(elements, values)
      .filter(({ type, value }) => fileKinds.includes(type) && Array.isArray(value))
      .map(({ _id, value }) => [_id, value as FileItem[]]),
  );

const isStored = (file: FileItem) => typeof file === 'object' && 'url' in file;

/** The values with the addresses and kinds of the files that were picked. Those stored before stay as they are. */
export const withStoredFiles = (values: Values, uploaded: Record<string, UploadedFile[]>): Values => ({
  ...values,
  ...Object.fromEntries(
    Object.entries(uploaded).map(([name, files]) => [
      name,
      (values[name] as FileItem[]).map((held, i) =>
        isStored(held) ? held : { url: files[i]!.url, type: files[i]!.file?.mimetype },
      ),
    ]),
  ),
});
