/** A chart in words, for screen readers. */
export const readOut = (label: string, values: { label?: string; value: string }[]) =>
  [label, ...values.map((item) => `${item.label ?? '--'}: ${item.value}`)].join('. ');
