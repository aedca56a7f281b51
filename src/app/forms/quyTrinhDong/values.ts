import { EKieuDuLieu } from '@/core/constants/formFields';
import type { FileItem, UploadedFile } from '@/network/records/files';
import type { FormFieldConfig } from '@/network/records/forms';

import { filesIn } from './views/getValue';

type Values = Record<string, unknown>;

/** What a form's file fields hold, by their codes: `useSaveForm` uploads it before anything is sent. */
export const filesOf = (fields: FormFieldConfig[], values: Values): Record<string, FileItem[]> =>
  Object.fromEntries(
    fields
      .filter(({ ma, kieuDuLieu }) => kieuDuLieu === EKieuDuLieu.FILE && values[ma])
      .map(({ ma }) => [ma, filesIn(values[ma])]),
  );

/** The values as the gateway keeps them, with addresses for files. */
export const withAddresses = (values: Values, uploaded: Record<string, UploadedFile[]>): Values => ({
  ...values,
  ...Object.fromEntries(Object.entries(uploaded).map(([ma, files]) => [ma, files.map(({ url }) => url)])),
});
