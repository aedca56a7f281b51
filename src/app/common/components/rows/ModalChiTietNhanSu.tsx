import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Badge, type BadgeScheme } from '@/platform/kit/Badge';
import { Heading } from '@/platform/kit/Text';

import { ModalCustome } from '../modal/ModalCustome';
import { openFromModal } from '../modal/openFromModal';
import { ItemLabel } from './ItemLabel';

export type DetailRow = {
  label: string;
  /** Of a link row, the link. */
  value?: string | number | null;
  required?: boolean;
  /** Screens put the link itself here. */
  isLink?: unknown;
  mutiline?: boolean;
  isHtml?: boolean;
  /** Shows the value as a badge. */
  scheme?: BadgeScheme;
};

type Props = {
  /** What is no row is left out, so that conditions can stand in the list. */
  data: readonly (DetailRow | null | undefined | false)[];
  isVisible: boolean;
  closeButton: () => void;
  title?: string;
  /** Between title and rows, such as a photo. */
  head?: ReactNode;
  /** Below the rows, such as buttons. */
  children?: ReactNode;
};

/** A record in full, one row for each of its fields. */
export function ModalChiTietNhanSu({ data, isVisible, closeButton, title, head, children }: Props) {
  const rows = data.filter((row) => !!row);
  return (
    <ModalCustome isVisible={isVisible} closeButton={closeButton} style={styles.card}>
      <Heading fontSize="lg" color={ThemeResources.colors.primaryColor} style={styles.title}>
        {title ?? translate('tavlo:Detail_t')}
      </Heading>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
        {head}
        {rows.map((row, i) => (
          <Row key={i} row={row} isLast={i === rows.length - 1} closeButton={closeButton} />
        ))}
      </ScrollView>
      {children}
    </ModalCustome>
  );
}

type RowProps = { row: DetailRow; isLast: boolean; closeButton: () => void };

function Row({ row, isLast, closeButton }: RowProps) {
  const { label, value, required, isLink, mutiline, isHtml, scheme } = row;
  const link = isLink && value ? String(value) : undefined;
  return (
    <ItemLabel
      label={label}
      isRequired={required}
      numberOfLines={0}
      value={isLink ? translate('tavlo:See_details') : scheme && value ? <Badge scheme={scheme}>{value}</Badge> : value}
      onPress={link ? () => openFromModal(link, label, closeButton) : undefined}
      multiLine={mutiline}
      typeHTML={isHtml}
      isLast={isLast}
    />
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 0 },
  title: { textAlign: 'center', marginBottom: HEIGHT(16), paddingHorizontal: WIDTH(16) },
  rows: { paddingHorizontal: WIDTH(16) },
});
