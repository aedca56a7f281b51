import { ItemLabel } from '@/common/components/rows/ItemLabel';
import { EKieuDuLieu } from '@/core/constants/formFields';

import { type FieldWithValue, filesIn, getValue, storedValueOf } from './getValue';
import { ItemTable } from './ItemTable';
import { useStoredPerson } from './useStoredPerson';

type Props = { item: FieldWithValue; isLast?: boolean };

const { TABLE, CAN_BO, SINH_VIEN, FILE, DOAN_VAN_BAN } = EKieuDuLieu;

/** A declared value that is only read. */
export function RenderItemValue({ item, isLast }: Props) {
  if (item.kieuDuLieu === TABLE) return <ItemTable data={item} isLast={isLast} />;
  if (item.kieuDuLieu === CAN_BO || item.kieuDuLieu === SINH_VIEN) return <PersonRow item={item} isLast={isLast} />;

  const isFile = item.kieuDuLieu === FILE;
  const text = getValue(item);
  return (
    <ItemLabel
      label={item.ten}
      numberOfLines={10}
      value={text}
      typeHTML={item.textDisplay === 'TEXT_EDITOR' || item.kieuDuLieu === DOAN_VAN_BAN}
      link={isFile ? filesIn(storedValueOf(item))[0] : undefined}
      multiLine={isStacked(item.ten, isFile ? text : storedValueOf(item))}
      isLast={isLast}
    />
  );
}

function PersonRow({ item, isLast }: Props) {
  const name = useStoredPerson(item);
  return (
    <ItemLabel label={item.ten} numberOfLines={10} value={name} multiLine={isStacked(item.ten, name)} isLast={isLast} />
  );
}

/** Long texts don't fit beside each other. */
function isStacked(label = '', value: unknown) {
  const length = typeof value === 'string' || Array.isArray(value) ? value.length : 0;
  return label.length > 28 || length > 28 || label.length + length > 50;
}
