/*
 * Draws a declaration as a card with its declarer, members, title and status. Whether the caller
 * passes dataLoaiHinh decides what the card can do: with it, a press opens the details, and a
 * declaration not yet received gets the buttons to change or delete it. The members' row opens a
 * list in either case. For the details, the form and the member list, the card hands on the record
 * it was given, so the caller has to renew its list through onRefresh after a change.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { ItemLabel } from '@/common/components/rows/ItemLabel';
import {
  ETrangThaiSanPham,
  MapKeyColorTrangThaiSanPham,
  MapKeyTextTrangThaiYeuCauQuyDoiGio,
} from '@/core/constants/research';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT } from '@/core/utils/sizing';
import type { ResearchType } from '@/network/records/forms';
import type { ResearchDeclaration } from '@/network/records/research';
import { Pressable } from '@/platform/kit/Pressable';
import { colorOf } from '@/platform/kit/theme';

import { ModalThanhVien } from './ModalThanhVien';
import { ViewButton } from './ViewButton';

type Props = {
  data: ResearchDeclaration;
  /** Without its type, the declaration can only be looked at. */
  dataLoaiHinh?: ResearchType;
  /** The academic year whose points and hours show. */
  dotId?: string;
  /**
   * Goes to the buttons alone, for the time after a change or a deletion.
   */
  onRefresh?: () => void;
};

/** A declaration in a list. It opens, and can be changed until it was received. */
export function ItemKhaiBao({ data, dataLoaiHinh, dotId = data.dotId, onRefresh }: Props) {
  // The title is the answer stored as searchValue1. When it is missing, its row is left out and
  // the press area is named after the type.
  const { nguoiKhaiBao, soLuongThanhVien, searchValue1: title, trangThaiSanPham: state = '' } = data;
  // The record's own type stands in just to label the title; it brings back neither the details
  // nor the buttons. The label is found by code: with searchKey1 'ma1', the field whose ma is
  // 'ma1' gives its name.
  const { cauHinhLoaiHinh, searchKey1 } = dataLoaiHinh ?? data.loaiHinhNckh ?? {};
  const [isListOpen, setIsListOpen] = useState(false);
  // The order matters: the press area comes first and so lies beneath. Plain rows let touches
  // through to it, while the members' row and the buttons catch their own. A row added without
  // letsThrough would block the way to the details. A title of 30 characters keeps to the usual
  // row, one of 31 may take several lines.
  return (
    <Card>
      {dataLoaiHinh && (
        // The area that opens the declaration lies behind the rows, since there are links and buttons among them.
        <Pressable
          accessibilityLabel={title || dataLoaiHinh.ten}
          hitSlop={0}
          style={styles.ground}
          pressedStyle={styles.pressed}
          onPress={() => navigateScreen(APP_SCREEN.DETAILTSANPHAM, { data, dataLoaiHinh })}
        />
      )}
      <View style={styles.letsThrough}>
        <ItemLabel style={styles.row} label="Người khai báo" value={nguoiKhaiBao?.hoVaTen} />
      </View>
      <Pressable hitSlop={0} onPress={() => setIsListOpen(true)}>
        <ItemLabel
          inPressable
          style={styles.row}
          label="Thành viên"
          value={`${soLuongThanhVien ?? 0} thành viên`}
          textValue={styles.link}
        />
      </Pressable>
      <View style={styles.letsThrough}>
        {!!title && (
          <ItemLabel
            style={styles.row}
            label={cauHinhLoaiHinh?.find(({ ma }) => ma === searchKey1)?.ten}
            value={title}
            multiLine={title.length > 30}
          />
        )}
        <ItemLabel
          isLast
          style={styles.row}
          label={translate('tavlo:Status')}
          value={MapKeyTextTrangThaiYeuCauQuyDoiGio[state]}
          textValue={{ color: MapKeyColorTrangThaiSanPham[state] }}
        />
      </View>
      {dataLoaiHinh && state === ETrangThaiSanPham.CHUA_TIEP_NHAN && (
        <ViewButton data={data} dataLoaiHinh={dataLoaiHinh} dotId={dotId} onRefresh={onRefresh} />
      )}
      {isListOpen && (
        <ModalThanhVien
          isVisible
          closeButton={() => setIsListOpen(false)}
          data={data}
          dataLoaiHinh={dataLoaiHinh}
          dotId={dotId}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, borderRadius: 8 },
  // The area is empty, so a press can't make anything in it pale: it changes its colour.
  pressed: { backgroundColor: colorOf('gray.100') },
  row: { paddingVertical: HEIGHT(10) },
  letsThrough: { pointerEvents: 'none' },
  link: { color: ThemeResources.colors.blue500, textDecorationLine: 'underline' },
});
