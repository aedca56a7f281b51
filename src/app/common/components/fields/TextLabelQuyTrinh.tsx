import { ThemeResources } from '@/core/theme/resources';
import { Text, type TextProps } from '@/platform/kit/Text';

type Props = Omit<TextProps, 'children'> & { label?: string; isRequired?: boolean; flex?: number };

/** The label of a form field. It takes the free width of its row. */
export function TextLabelQuyTrinh({ label, isRequired, flex = 1, style, ...props }: Props) {
  if (!label) return null;
  return (
    <Text fontSize="xs" color="gray.500" {...props} style={[{ flex }, style]}>
      {isRequired && <Text style={{ color: ThemeResources.colors.redColor }}>* </Text>}
      {label}
    </Text>
  );
}
