/*
 * Frames a list of files with its add button and notice. It keeps no list itself: the picker and
 * ListFile share the files and onChange it is given, so the caller must hold each new list and
 * pass it back, or the screen won't change.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { FileItem } from '@/network/records/files';

import { ButtonAdd } from '../../buttons/ButtonAdd';
import { FieldFrame } from '../FieldFrame';
import { ListFile } from './ListFile';
import { Notice, type NoticeProps } from './Notice';
import { useFilePicker } from './useFilePicker';

export type FileFieldProps = NoticeProps & {
  label?: string;
  isRequired?: boolean;
  error?: string;
  hideButton?: boolean;
  disableDelete?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of each entry's row. */
  customStyle?: StyleProp<ViewStyle>;
};

type Held = { files: FileItem[]; onChange: (files: FileItem[]) => void };

/** A list of files with a button that adds more. */
export function FileField({ files, onChange, ...props }: FileFieldProps & Held) {
  // disableDelete only removes the crosses; adding goes on until hideButton is set. The rest of
  // props carries the picker's limits.
  const { label, isRequired, error, hideButton = false, disableDelete = false, style, customStyle } = props;
  const pick = useFilePicker({ files, onChange }, props);
  return (
    <FieldFrame
      label={label}
      required={isRequired}
      error={error}
      action={<ButtonAdd visible={!hideButton} onAdd={pick} />}
      style={style}
    >
      <ListFile files={files} label={label} onChange={disableDelete ? undefined : onChange} customStyle={customStyle} />
      <Notice {...props} />
    </FieldFrame>
  );
}
