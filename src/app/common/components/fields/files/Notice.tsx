/*
 * Tells what may be attached, by the same maxFiles limit that addFiles applies; a caller's note
 * replaces this text, unless it is empty.
 */
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { getNameAllowFileType } from '@/core/utils/files';
import { Text } from '@/platform/kit/Text';

import { maxFiles } from './fileRules';
import type { FilePickerOptions } from './useFilePicker';

export type NoticeProps = FilePickerOptions & {
  hideNotice?: boolean;
  noteUploadFile?: string;
  /** Speaks of pictures in place of files. */
  imageOnly?: boolean;
};

/** What may be attached. */
export function Notice(props: NoticeProps) {
  if (props.hideNotice) return null;
  const key = props.imageOnly ? 'tavlo:Allow_upload_image' : 'tavlo:Allow_upload_file';
  // Wrapping and flattening lets one name and a list of names be joined alike: "a" and ["a"] both
  // give "a".
  const type = [getNameAllowFileType(props.fileTypeAllow)].flat().join(', ');
  return (
    <Text fontSize="xs" color="blue.500" style={{ fontFamily: ThemeResources.fonts.BeVietnamProLightItalic }}>
      {props.noteUploadFile || translate(key, { amount: maxFiles(props), type })}
    </Text>
  );
}
