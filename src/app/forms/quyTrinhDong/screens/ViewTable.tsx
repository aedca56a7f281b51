import { FlatList, StyleSheet } from 'react-native';

import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { WIDTH } from '@/core/utils/sizing';

import type { FieldWithValue } from '../views/getValue';
import type { ViewTableParams } from '../views/ItemTable';
import { RenderItemValue } from '../views/RenderItemValue';

/** Shows one row of a table field, with the columns that its grid leaves out. */
export default function ViewTable({ route }: { route: { params: ViewTableParams } }) {
  const { item, dataInit } = route.params;
  const fields = (item.danhSachCot ?? []).map((column): FieldWithValue => ({
    ...column,
    value: { value: dataInit[column.ma] },
  }));
  return (
    <ScreenFrame title={item.ten || 'Thông tin'}>
      <FlatList
        data={fields}
        keyExtractor={({ ma }) => ma}
        renderItem={({ item: field, index }) => (
          <RenderItemValue item={field} index={index} formKhaiBaoWithValue={fields} />
        )}
        contentContainerStyle={styles.list}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ list: { width: WIDTH(343), alignSelf: 'center' } });
