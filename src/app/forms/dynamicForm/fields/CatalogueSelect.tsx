import { StyleSheet } from 'react-native';

import { FIELD_GAP } from '@/common/components/fields/FieldFrame';
import { emptyTextOf } from '@/common/components/load/emptyText';
import { type Load, useLoad } from '@/common/components/load/useLoad';
import type { OptionItem } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { useMounted } from '@/core/utils/hooks';
import { Box } from '@/platform/kit/Box';
import { Link } from '@/platform/kit/Text';

import { catalogues } from '../catalogues';
import { fieldOf, useSibling, type WidgetProps } from '../widgetProps';
import { DropdownV2 } from './DropdownV2';

/** A choice from one of the gateway's lists. */
export function CatalogueSelect(props: WidgetProps) {
  const { type } = props.element;
  const list = useLoad(() => catalogues[type]!(), [type]);
  return list.isLoading ? <FieldToCome /> : <ListSelect {...props} list={list} />;
}

/** The forms of commendation go by its kind, which another element of the form asks for. */
export function CommendationForms(props: WidgetProps) {
  const loaiKhenThuongId = useSibling(props, ({ _id }) => _id === 'loaiKhenThuong') || undefined;
  const list = useLoad(
    () => catalogues.HINH_THUC_KHEN_THUONG!(loaiKhenThuongId ? { condition: { loaiKhenThuongId } } : {}),
    [loaiKhenThuongId],
  );
  useMounted(() => props.onChange(''), [loaiKhenThuongId]);
  return <ListSelect {...props} list={list} />;
}

/** Holds the place of a field whose choices are on their way, so that those below it don't jump. */
export const FieldToCome = () => <Box height={66} marginBottom={FIELD_GAP} />;

const ListSelect = ({ list, ...props }: WidgetProps & { list: Load<OptionItem[]> }) => (
  <DropdownV2
    {...fieldOf(props)}
    action={list.hasFailed && <RetryLink onPress={() => void list.reload()} />}
    data={list.data ?? []}
    emptyText={emptyTextOf(list)}
    value={props.value as string}
  />
);

/** Loads the choices of a field again: while a required one has none, the whole form can't be sent. */
export const RetryLink = ({ onPress }: { onPress: () => void }) => (
  <Link fontSize="xs" style={styles.retry} onPress={onPress}>
    {translate('tavlo:Try_again')}
  </Link>
);

// The touch area is higher than the label's line, in which the link stands.
const styles = StyleSheet.create({ retry: { paddingVertical: 12, marginVertical: -12 } });
