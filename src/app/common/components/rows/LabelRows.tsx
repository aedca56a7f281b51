import { ItemLabel, type ItemLabelProps } from './ItemLabel';

export type LabelRow = Omit<ItemLabelProps, 'isLast'>;

type Props = {
  /** What is no row is left out, so that conditions can stand in the list. */
  rows: readonly (LabelRow | '' | false | undefined)[];
  /** Stands where a row has no value. */
  missing?: string;
};

/** A record to be read, a row for each of its fields. */
export function LabelRows({ rows, missing }: Props) {
  const shown = rows.filter((row) => !!row);
  return shown.map(({ value, ...row }, i) => (
    <ItemLabel
      key={i}
      numberOfLines={0}
      {...row}
      value={value === '' ? missing : (value ?? missing)}
      isLast={i === shown.length - 1}
    />
  ));
}
