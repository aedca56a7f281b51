/*
 * Binds a FileField to a form, which holds the list: arrayFile goes into useInForm as the starting
 * value, and what the form holds comes back as defaultValue.
 */
import type { FileItem } from '@/network/records/files';

import { FileField, type FileFieldProps } from './files/FileField';
import { type InForm, useInForm } from './inForm';
import { requiredRule } from './rules';

type Props<Values extends object> = Omit<FileFieldProps, 'isRequired'> &
  InForm<Values, FileItem[]> & {
    required?: boolean;
    /** Put into the form when it holds no list yet. */
    arrayFile?: FileItem[];
  };

export function UploadFileForm<Values extends object>(props: Props<Values>) {
  const { control, name, rule, required, arrayFile, ...field } = props;
  // Renamed because FileField has no defaultValue. A form value of null or undefined is shown as
  // an empty list.
  const { defaultValue: files, ...bound } = useInForm(
    { control, name, rule },
    { defaultValue: arrayFile, error: props.error },
    requiredRule(required),
  );
  return (
    <FileField
      {...field}
      isRequired={required}
      error={bound.error}
      files={files ?? []}
      onChange={bound.onChangeValue}
    />
  );
}
