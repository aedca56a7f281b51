import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { HelperText } from '@/library/libcomponents/helperText/HelperText';
import { Box, type BoxProps, HStack } from '@/platform/kit/Box';

import { TextLabelQuyTrinh } from './TextLabelQuyTrinh';
import { useWrongField } from './wrongFields';

export type FieldFrameProps = BoxProps & {
  label?: string;
  /** After the label, in a lighter colour. */
  hint?: string;
  required?: boolean;
  /** The message line is open for as long as this isn't absent. */
  error?: string;
  /** At the right end of the label's row. */
  action?: ReactNode;
  /** The control stands to the right of the label, not below it. */
  inRow?: boolean;
  children?: ReactNode;
};

/** Between two fields. */
export const FIELD_GAP = HEIGHT(12);

/**
 * What every form field stands in: its label, the control and the message line. With a label it keeps its distance from
 * the next one; without, it is a part of something else.
 */
export function FieldFrame(props: FieldFrameProps) {
  const { label, hint, required, error, action, inRow = false, children, ...box } = props;
  return (
    <Box ref={useWrongField(error !== undefined)} marginBottom={label ? FIELD_GAP : 0} {...box}>
      {(!!label || !!action || inRow) && (
        <HStack style={[styles.label, inRow && styles.inRow]}>
          <TextLabelQuyTrinh label={label} hint={hint} isRequired={required} />
          {inRow ? children : action}
        </HStack>
      )}
      {!inRow && children}
      <HelperText type="error" msg={error} visible={error !== undefined} />
    </Box>
  );
}

const styles = StyleSheet.create({
  label: { alignItems: 'center', justifyContent: 'flex-end', marginBottom: HEIGHT(4) },
  inRow: { gap: WIDTH(12), marginBottom: 0 },
});
