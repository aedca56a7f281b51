/*
 * Draws a small heading, with a red star before the label of a required field, and nothing without
 * a label.
 */
import { Heading, Text } from '@/platform/kit/Text';

type Props = { label?: string; isRequired?: boolean };

/** The heading of a section or field. */
export function TextLabelTCNS({ label, isRequired = false }: Props) {
  if (!label) return null;
  return (
    <Heading fontSize="sm" style={{ marginTop: 8, marginBottom: 4 }}>
      {isRequired && <Text color="red.500">* </Text>}
      {label}
    </Heading>
  );
}
