import { ThemeResources } from '@/core/theme/resources';
import { Text, type TextProps } from '@/platform/kit/Text';

type Props = Omit<TextProps, 'children'> & {
  label?: string;
  /** After the label, in a lighter colour. */
  hint?: string;
  isRequired?: boolean;
  flex?: number;
};

/** The label of a form field. It takes the free width of its row. */
export function TextLabelQuyTrinh({ label, hint, isRequired, flex = 1, style, ...props }: Props) {
  if (!label) return null;
  return (
    <Text fontSize="xs" color="gray.500" {...props} style={[{ flex }, style]}>
      {isRequired && <Text style={{ color: ThemeResources.colors.redColor }}>* </Text>}
      {label}
      {!!hint && <Text color="gray.400"> {hint}</Text>}
    </Text>
  );
}
