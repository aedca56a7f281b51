import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import type { FormFieldConfig } from '@/network/records/forms';
import type { Declaration } from '@/network/records/processes';

import { isFieldShown } from './fieldRules';
import { RenderItemValue } from './views/RenderItemValue';

type Props = {
  fields?: FormFieldConfig[];
  values?: Declaration;
  /** What follows a field's row; nothing while the field is hidden. */
  after?: (field: FormFieldConfig) => ReactNode;
};

/** What somebody filled in on a form that the server describes, to be read. */
export function FilledForm({ fields, values = {}, after }: Props) {
  const shown = (fields ?? []).filter((field) => isFieldShown(field, (code) => values[code]?.value));
  return (
    <View style={styles.rows}>
      {shown.map((field, i) => (
        <Fragment key={field.ma}>
          <RenderItemValue item={{ ...field, value: values[field.ma] }} isLast={i === shown.length - 1} />
          {after?.(field)}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { width: WIDTH(343), alignSelf: 'center' } });
