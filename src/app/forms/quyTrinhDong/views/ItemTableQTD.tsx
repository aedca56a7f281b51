/*
 * Draws one cell of a table of rows by looking up a component for the column's kind. Text-like
 * kinds share one cell, while people and files have their own.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';

import { HtmlText } from '@/common/components/html/HtmlText';
import { ItemInfor } from '@/common/components/table/ItemInfor';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { WIDTH } from '@/core/utils/sizing';
import type { FormFieldConfig } from '@/network/records/forms';

import { type FieldWithValue, filesIn, getValue, storedValueOf } from './getValue';
import { useStoredPerson } from './useStoredPerson';

/** A column with the row's plain value. */
type Props = { info: FieldWithValue };

/** A value in a table of rows. */
export function ItemTableQTD(props: Props) {
  // Kinds without an entry, such as a table within a table, leave the cell empty.
  const Cell = cells[props.info.kieuDuLieu];
  return Cell ? <Cell {...props} /> : null;
}

const { TEXT, NUMBER, DECIMAL, BOOLEAN, DATE, HOUR, MONTH, FILE, CAN_BO, SINH_VIEN, DANHMUC } = EKieuDuLieu;
const cells: { [Kind in FormFieldConfig['kieuDuLieu']]?: ComponentType<Props> } = {
  [TEXT]: TextCell,
  [NUMBER]: TextCell,
  [DECIMAL]: TextCell,
  [BOOLEAN]: TextCell,
  [DATE]: TextCell,
  [HOUR]: TextCell,
  [MONTH]: TextCell,
  [DANHMUC]: TextCell,
  [CAN_BO]: PersonCell,
  [SINH_VIEN]: PersonCell,
  [FILE]: FileCell,
};

function TextCell({ info }: Props) {
  const value = storedValueOf(info);
  if (info.textDisplay === 'TEXT_EDITOR') {
    return <HtmlText html={(value as string) || translate('tavlo:Chua_cap_nhat')} width={WIDTH(150)} />;
  }
  // A list shows as its items joined by commas. An empty list joins to an empty text, which is
  // falsy, so it goes on to `getValue` like a single value.
  return <ItemInfor content={(Array.isArray(value) && value.join(', ')) || getValue(info)} />;
}

/** People are stored by an id, which says nothing to a reader. */
function PersonCell({ info }: Props) {
  // The hook sits in a component of its own, so it runs only for cells that hold a person.
  return <ItemInfor content={useStoredPerson(info)} />;
}

/**
 * Gives each file a link of its own, and numbers the links only when there are several.
 */
function FileCell({ info }: Props) {
  const files = filesIn(storedValueOf(info));
  return (
    <View>
      {files.map((file, i) => (
        <ItemInfor
          key={i}
          link={file}
          content={`${translate('tavlo:See_details')}${files.length > 1 ? ` ${i}` : ''}`}
        />
      ))}
    </View>
  );
}
