import { ItemLabel, type ItemLabelProps } from '@/common/components/rows/ItemLabel';

export type LabelRow = Pick<ItemLabelProps, 'value' | 'multiLine' | 'typeHTML' | 'link' | 'onPress'> & {
  label: string;
};

/** A record to be read, a row for each of its fields. */
export const LabelRows = ({ rows }: { rows: readonly LabelRow[] }) =>
  rows.map((row, i) => <ItemLabel key={i} numberOfLines={0} {...row} isLast={i === rows.length - 1} />);
