import type { ReactNode } from 'react';

import { translate } from '@/core/i18n/translate';
import { showLink } from '@/core/utils/showLink';
import { Badge, type BadgeScheme } from '@/platform/kit/Badge';

import { ModalCustome } from '../modal/ModalCustome';
import { type LabelRow, LabelRows } from './LabelRows';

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
  /** Stands where a row has no value. */
  missing?: string;
  isVisible: boolean;
  closeButton: () => void;
  title?: string;
  /** Between title and rows, such as a photo. */
  head?: ReactNode;
  /** Below the rows, such as buttons. */
  children?: ReactNode;
};

/** A record in full, one row for each of its fields. */
export function ModalChiTietNhanSu({ data, missing, title = translate('tavlo:Detail_t'), head, ...modal }: Props) {
  const { isVisible, closeButton, children } = modal;
  return (
    <ModalCustome isVisible={isVisible} closeButton={closeButton} title={title} foot={children}>
      {head}
      <LabelRows missing={missing} rows={data.map((row) => !!row && labelRow(row))} />
    </ModalCustome>
  );
}

function labelRow({ label, value, required, isLink, mutiline, isHtml, scheme }: DetailRow): LabelRow {
  const link = isLink && value ? String(value) : undefined;
  return {
    label,
    isRequired: required,
    value: isLink ? translate('tavlo:See_details') : scheme && value ? <Badge scheme={scheme}>{value}</Badge> : value,
    onPress: link ? () => showLink(link, label) : undefined,
    multiLine: mutiline,
    typeHTML: isHtml,
  };
}
