/*
 * Shows one declared field as a row that is only read. Tables go to ItemTable, people to
 * PersonRow, and the other kinds to an ItemLabel with the text from getValue. PersonRow is a
 * component of its own so that its hook runs for people alone and is never called behind a
 * condition.
 */
import { StyleSheet, View } from 'react-native';

import { ItemLabel } from '@/common/components/rows/ItemLabel';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { showLink } from '@/core/utils/showLink';
import type { FileItem } from '@/network/records/files';
import { Link } from '@/platform/kit/Text';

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
  // Other kinds get an empty list, so `files[0]` gives them no link. One file makes the whole row
  // its link; from two on, FileLinks numbers them from 1.
  const files = isFile ? filesIn(storedValueOf(item)) : [];
  const text = getValue(item);
  return (
    <ItemLabel
      label={item.ten}
      numberOfLines={10}
      value={files.length > 1 ? <FileLinks title={item.ten} files={files} /> : text}
      typeHTML={item.textDisplay === 'TEXT_EDITOR' || item.kieuDuLieu === DOAN_VAN_BAN}
      link={files[0]}
      multiLine={isStacked(item.ten, isFile ? text : storedValueOf(item))}
      isLast={isLast}
    />
  );
}

const FileLinks = ({ title, files }: { title?: string; files: FileItem[] }) => (
  <View style={styles.files}>
    {files.map((file, i) => (
      <Link key={i} color="rgba(129, 153, 215, 1)" style={styles.file} onPress={() => showLink(file, title)}>
        {translate('tavlo:See_details')} {i + 1}
      </Link>
    ))}
  </View>
);

function PersonRow({ item, isLast }: Props) {
  const name = useStoredPerson(item);
  return (
    <ItemLabel label={item.ten} numberOfLines={10} value={name} multiLine={isStacked(item.ten, name)} isLast={isLast} />
  );
}

/** Long texts don't fit beside each other. */
function isStacked(label = '', value: unknown) {
  const length = typeof value === 'string' || Array.isArray(value) ? value.length : 0;
  // A label of 25 and a value of 26 characters are stacked, since 51 exceeds 50, though neither is
  // over 28 by itself.
  return label.length > 28 || length > 28 || label.length + length > 50;
}

/**
 * The negative margin takes back the outer padding of the links, which have it to be easier to
 * press.
 */
const styles = StyleSheet.create({
  files: { alignItems: 'flex-end', marginVertical: -10 },
  file: { paddingVertical: 10 },
});
