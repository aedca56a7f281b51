import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { showLink } from '@/core/utils/showLink';
import type { FileItem } from '@/network/records/files';
import { HStack, VStack } from '@/platform/kit/Box';
import { useEnterField } from '@/platform/kit/fieldNotes';
import { KitIcon } from '@/platform/kit/icons';
import { IconButton } from '@/platform/kit/IconButton';
import { Link } from '@/platform/kit/Text';

import { nameOf } from './fileRules';

type Props = {
  files: FileItem[];
  /** The title of a picture that is opened. */
  label?: string;
  /** None: nothing can be deleted. */
  onChange?: (files: FileItem[]) => void;
  customStyle?: StyleProp<ViewStyle>;
};

export function ListFile({ files, label, onChange, customStyle }: Props) {
  const enterField = useEnterField();
  if (!files.length) return null;

  const remove = (place: number) => {
    onChange?.(files.filter((_, other) => other !== place));
    enterField();
  };
  return (
    <VStack style={styles.list}>
      {files.map((file, i) => (
        <ItemFile
          // A file has no id, and the same one can be there twice. Counted from the end, those after a deleted one stay
          // what they were, so that a double press on its cross doesn't delete the next, too.
          key={files.length - i}
          name={nameOf(file, i)}
          onOpen={() => showLink(file, label)}
          onDelete={onChange && (() => remove(i))}
          style={customStyle}
        />
      ))}
    </VStack>
  );
}

type ItemProps = { name: string; onOpen: () => void; onDelete?: () => void; style?: StyleProp<ViewStyle> };

function ItemFile({ name, onOpen, onDelete, style }: ItemProps) {
  return (
    <HStack style={[styles.item, style]}>
      <Link numberOfLines={1} onPress={onOpen} style={styles.name}>
        {name}
      </Link>
      {onDelete && <DeleteIcon label={`Xóa ${name}`} onPress={onDelete} />}
    </HStack>
  );
}

const DeleteIcon = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <IconButton
    icon={<KitIcon name="cross" size={WIDTH(12)} color="gray.500" />}
    accessibilityLabel={label}
    // No further up and down: it would take presses from the file above.
    hitSlop={{ top: 8, bottom: 8, left: 16, right: 16 }}
    borderColor="gray.400"
    style={styles.delete}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  list: { marginTop: HEIGHT(4) },
  item: { alignItems: 'center', gap: WIDTH(16), minHeight: 40 },
  name: { flex: 1, paddingVertical: 8 },
  delete: { width: WIDTH(22), height: WIDTH(22), borderWidth: 1 },
});
