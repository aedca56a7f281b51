import { type ReactNode, use, useId, useMemo, useState } from 'react';
import { StyleSheet, type View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { HelperText } from '@/library/libcomponents/helperText/HelperText';
import { Box, type BoxProps, HStack } from '@/platform/kit/Box';
import { FieldNotes } from '@/platform/kit/fieldNotes';

import { TextLabelQuyTrinh } from './TextLabelQuyTrinh';
import { useWrongField } from './wrongFields';

export type FieldFrameProps = BoxProps & {
  label?: string;
  /** What the field is called, where its label isn't drawn by the frame. */
  name?: string;
  /** After the label, in a lighter colour. */
  hint?: string;
  required?: boolean;
  /** The message line is open for as long as this isn't absent. */
  error?: string;
  /** At the right end of the label's row. */
  action?: ReactNode;
  /** The control stands to the right of the label, not below it, unless that leaves the label no room. */
  inRow?: boolean;
  children?: ReactNode;
};

/** Between two fields. */
export const FIELD_GAP = HEIGHT(12);

/**
 * What every form field stands in: its label, the control and the message line. With a label it keeps its distance from
 * the next one; without, it is a part of something else. The kit's controls take their name from here, and whether they
 * are required or wrong.
 */
export function FieldFrame(props: FieldFrameProps) {
  const { label, name = label, hint, required = false, error, action, inRow = false, children, ...box } = props;
  const labelId = useId();
  const messageId = useId();
  const [controls] = useState(() => new Set<View>());
  const isInvalid = error !== undefined;
  const own = useMemo(
    () => ({ name, labelId, required: required ? translate('tavlo:Required') : undefined, error, messageId, controls }),
    [name, labelId, required, error, messageId, controls],
  );
  const whole = use(FieldNotes);
  const isPart = !!whole && !name && !isInvalid;

  return (
    <FieldNotes value={isPart ? whole : own}>
      <Box ref={useWrongField({ name, error, controls })} marginBottom={label ? FIELD_GAP : 0} {...box}>
        {(!!label || !!action || inRow) && (
          <HStack style={[styles.label, inRow && styles.inRow]}>
            <TextLabelQuyTrinh
              id={labelId}
              label={label}
              hint={hint}
              isRequired={required}
              style={inRow && styles.beside}
            />
            {inRow ? children : action}
          </HStack>
        )}
        {!inRow && children}
        <HelperText id={messageId} type="error" msg={error} visible={isInvalid} />
      </Box>
    </FieldNotes>
  );
}

const styles = StyleSheet.create({
  label: { alignItems: 'center', justifyContent: 'flex-end', marginBottom: HEIGHT(4) },
  inRow: { flexWrap: 'wrap', gap: WIDTH(12), marginBottom: 0 },
  beside: { minWidth: '30%' },
});
