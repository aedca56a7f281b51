/*
 * Draws a file field without a form or a message of its own. useOwnFiles supplies the list and its
 * onChange, and that same pair serves both the picker behind the link and the crosses in ListFile,
 * so adding and deleting work on one list. The remaining props go to the picker as its limits and
 * to Notice as its text.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { getFontSize, HEIGHT, WIDTH } from '@/core/utils/sizing';
import type { FileItem } from '@/network/records/files';
import { Text } from '@/platform/kit/Text';

import { FieldButton } from './FieldButton';
import { FIELD_GAP } from './FieldFrame';
import type { FileFieldProps } from './files/FileField';
import { ListFile } from './files/ListFile';
import { Notice } from './files/Notice';
import { type FileWarnings, useFilePicker } from './files/useFilePicker';
import { useOwnFiles } from './files/useOwnFiles';

type Props = Omit<FileFieldProps, 'error'> & {
  arrayFile?: FileItem[];
  changeListFile: (files: FileItem[] | undefined) => void;
  /** The label has a line of its own. */
  labelLong?: boolean;
  styleLabel?: StyleProp<TextStyle>;
};

/**
 * The keys are those of FileProblem. In addFiles, a file with a size of 9,000,000 is tooLarge, as
 * one file may have 8,000,000 at most.
 */
const warnings: FileWarnings = {
  full: () => 'Bạn đã chọn tối đa file',
  invalid: () => 'File không hợp lệ',
  tooLarge: () => 'Quá dung lượng file',
  tooMany: () => 'Chọn quá số file quy định',
};

/** The file field of surveys and older forms: a link adds files, and the caller shows the message. */
export function UploadFileV2({ arrayFile, changeListFile, ...props }: Props) {
  // Here disableDelete also greys and disables the upload link, whereas FileField goes on offering
  // its add button.
  const { label, labelLong = false, isRequired = false, hideButton = false, disableDelete = false } = props;
  const held = useOwnFiles(arrayFile, changeListFile);
  const pick = useFilePicker(held, props, warnings);
  return (
    <View style={[styles.field, props.style]}>
      <View style={[styles.row, labelLong && styles.column]}>
        <Text style={[styles.label, labelLong && styles.longLabel, props.styleLabel]}>
          {label}
          {isRequired && <Text style={{ color: ThemeResources.colors.redColor }}> * </Text>}
        </Text>
        {!hideButton && (
          <FieldButton detail="Tải lên" isDisabled={disableDelete} hitSlop={12} style={styles.link} onPress={pick}>
            <Text color={disableDelete ? 'gray.500' : 'blue.600'} style={styles.linkText}>
              Tải lên
            </Text>
          </FieldButton>
        )}
      </View>
      <ListFile
        files={held.files}
        label={label}
        onChange={disableDelete ? undefined : held.onChange}
        customStyle={props.customStyle}
      />
      <Notice {...props} />
    </View>
  );
}

/**
 * Later entries of a style array win: with labelLong, the label's 250 gives way to 343 and the row
 * becomes a column.
 */
const styles = StyleSheet.create({
  field: { marginBottom: FIELD_GAP },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: WIDTH(12), marginBottom: HEIGHT(4) },
  column: { flexDirection: 'column' },
  label: { flexShrink: 1, maxWidth: WIDTH(250), fontSize: getFontSize(14) },
  longLabel: { maxWidth: WIDTH(343) },
  link: { alignSelf: 'flex-end' },
  linkText: { fontSize: getFontSize(13), textDecorationLine: 'underline' },
});
