import { FlatList, StyleSheet } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Heading } from '@/platform/kit/Text';

import { ModalCustome } from '../modal/ModalCustome';
import { openFromModal } from '../modal/openFromModal';
import { ItemLabel } from './ItemLabel';

export type DetailRow = {
  label: string;
  /** Of a link row, the link. */
  value?: string;
  required?: boolean;
  /** Screens put the link itself here. */
  isLink?: unknown;
  mutiline?: boolean;
  isHtml?: boolean;
};

type Props = { data: (DetailRow | null)[]; isVisible: boolean; closeButton: () => void };

/** A record in full, one row for each of its fields. */
export function ModalChiTietNhanSu({ data, isVisible, closeButton }: Props) {
  const rows = data.filter((row) => row !== null);
  return (
    <ModalCustome isVisible={isVisible} closeButton={closeButton} style={styles.card}>
      <Heading fontSize="lg" color={ThemeResources.colors.primaryColor} style={styles.title}>
        {translate('tavlo:Detail_t')}
      </Heading>
      <FlatList
        data={rows}
        keyExtractor={(_, index) => String(index)}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        renderItem={({ item, index }) => (
          <Row row={item} isLast={index === rows.length - 1} closeButton={closeButton} />
        )}
      />
    </ModalCustome>
  );
}

type RowProps = { row: DetailRow; isLast: boolean; closeButton: () => void };

function Row({ row: { label, value, required, isLink, mutiline, isHtml }, isLast, closeButton }: RowProps) {
  return (
    <ItemLabel
      label={label}
      isRequired={required}
      numberOfLines={0}
      value={isLink ? translate('tavlo:See_details') : value}
      onPress={isLink && value ? () => openFromModal(value, label, closeButton) : undefined}
      multiLine={mutiline}
      typeHTML={isHtml}
      isLast={isLast}
    />
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 0 },
  title: { textAlign: 'center', marginBottom: HEIGHT(32) },
  rows: { paddingHorizontal: WIDTH(12) },
});
