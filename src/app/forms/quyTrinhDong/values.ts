import { EKieuDuLieu, MapModeTime } from '@/core/constants/formFields';
import { type DateValue, formatDate } from '@/core/utils/dateText';
import type { FileItem, UploadedFile } from '@/network/records/files';
import type { FormFieldConfig } from '@/network/records/forms';
import type { Declaration, ProcessStep, ServiceRequest } from '@/network/records/processes';

import { isFieldShown } from './fieldRules';
import { filesIn } from './views/getValue';

type Values = Record<string, unknown>;

/** Fields that show in turn may share a code: what it holds is of the kind of the one that shows. */
const shownOf = (fields: FormFieldConfig[], values: Values) =>
  fields.filter((field) => isFieldShown(field, (code) => values[code]));

/** What a form's file fields hold, by their codes: `useSaveForm` uploads it before anything is sent. */
export const filesOf = (fields: FormFieldConfig[], values: Values): Record<string, FileItem[]> =>
  Object.fromEntries(
    shownOf(fields, values)
      .filter(({ ma, kieuDuLieu }) => kieuDuLieu === EKieuDuLieu.FILE && values[ma])
      .map(({ ma }) => [ma, filesIn(values[ma])]),
  );

/** The values as the gateway keeps them, with addresses for files. */
export const withAddresses = (values: Values, uploaded: Record<string, UploadedFile[]>): Values => ({
  ...values,
  ...Object.fromEntries(Object.entries(uploaded).map(([ma, files]) => [ma, files.map(({ url }) => url)])),
});

/** A form's values as a declaration keeps them; whatever else the form holds stays out. */
export const declared = (fields: FormFieldConfig[], values: Values): Declaration =>
  Object.fromEntries(
    fields.filter(({ ma }) => values[ma] !== undefined).map(({ ma }) => [ma, { value: values[ma] }] as const),
  );

const { DATE, MONTH } = EKieuDuLieu;

/** The same for a request, which also has its dates as text. */
export function declaredWithDates(fields: FormFieldConfig[], values: Values): Declaration {
  const dates = shownOf(fields, values).flatMap(({ ma, kieuDuLieu }) => {
    const isDate = kieuDuLieu === DATE || kieuDuLieu === MONTH;
    const text = isDate && formatDate(values[ma] as DateValue, MapModeTime(kieuDuLieu));
    return text ? [[`${ma}Date`, { value: text }] as const] : [];
  });
  return { ...declared(fields, values), ...Object.fromEntries(dates) };
}

/** An answer means nothing without the one that asks for it. */
export const togetherIn = (fields: FormFieldConfig[]) =>
  fields.flatMap(({ ma, truongThongTinLienQuan: controller }) => (controller ? [[controller, ma, `${ma}Date`]] : []));

/** What a form sends of a request on which nobody changes anything. */
export const declaredAgain = (fields: FormFieldConfig[], stored: Declaration) =>
  declaredWithDates(fields, Object.fromEntries(Object.entries(stored).map(([ma, entry]) => [ma, entry?.value])));

/**
 * The form of a request's step and what is declared on it. One that is only read shows what was declared back then, if
 * that was kept; one that is filled in goes on from what holds now.
 */
export function declarationOf(
  { danhSachKhaiBao, quyTrinh }: Partial<ServiceRequest>,
  step: ProcessStep,
  isRead: boolean,
) {
  const declaration = danhSachKhaiBao?.find(({ ma }) => ma === step.maFormKhaiBao);
  const atStep = isRead && declaration?.danhSachKhaiBaoArchive?.find(({ maBuoc }) => maBuoc === step.ma);
  const form = quyTrinh?.danhSachFormKhaiBao?.find(({ ma }) => ma === step.maFormKhaiBao);
  return {
    hasForm: !!form,
    fields: form?.cauHinhLoaiHinh ?? [],
    values: (atStep || declaration)?.thongTinKhaiBao ?? {},
  };
}
