import { useEffect } from 'react';

import type { FileItem } from '@/network/records/files';

import { FileField, type FileFieldProps } from './files/FileField';
import { useField } from './formState';
import type { InForm } from './inForm';
import { requiredRule } from './rules';

type Props = Omit<FileFieldProps, 'isRequired'> &
  InForm & {
    required?: boolean;
    /** Put into the form when it holds no list yet. */
    arrayFile?: FileItem[];
  };

export function UploadFileForm({ control, name, required, arrayFile, ...props }: Props) {
  const { value, error, onChange } = useField<FileItem[]>(control, name, requiredRule(required));

  useEffect(() => {
    if (arrayFile && control.get(name) === undefined) control.fill({ [name]: arrayFile });
    // oxlint-disable-next-line react/exhaustive-deps -- only the list at the start counts
  }, [control, name]);

  return (
    <FileField
      {...props}
      isRequired={required}
      error={props.error ?? error}
      files={value ?? arrayFile ?? []}
      onChange={onChange}
    />
  );
}
