/*
 * Pairs kinds of form element with the React components that draw them, in one table built when
 * the module loads. The kinds listed in `catalogues` are spread in first, all with the same
 * component, and the entries written out come after them, so a written entry wins where a kind
 * stands in both. The components take one common set of props, so a caller can look one up by the
 * element's kind and draw it without knowing which it got.
 */
import type { ComponentType } from 'react';

import { DVMC_TYPE } from '@/core/constants/formFields';

import { catalogues } from './catalogues';
import { BacLuong } from './fields/BacLuong';
import { CatalogueSelect, CommendationForms } from './fields/CatalogueSelect';
import { DonViViTriChucDanh } from './fields/DonViViTriChucDanh';
import { NhanSuDynamicForm } from './fields/NhanSuDynamicForm';
import {
  AddressElement,
  CheckBoxDynamicForm,
  DatePickerV2,
  FileElement,
  HtmlElement,
  MonthYear,
  OneOption,
  RadioButtonDynamicForm,
  SeveralOptions,
  TextBlock,
  TextInputV2,
  YearPicker,
} from './fields/plainFields';
import type { ElementKind } from './formElement';
import { ChapterTable, Table } from './table/Table';
import { TableLyLich } from './table/TableLyLich';
import { TableMinhChung } from './table/TableMinhChung';
import { TableNhanSu } from './table/TableNhanSu';
import type { WidgetProps } from './widgetProps';

/**
 * The question mark lets a kind be absent, so a lookup can give undefined and the caller has to
 * deal with that. A new kind without an entry raises no type error either.
 */
type Widgets = { [Kind in ElementKind]?: ComponentType<WidgetProps> };

/** The widget of each kind. The others have none. */
export const widgets: Widgets = {
  ...(Object.fromEntries(Object.keys(catalogues).map((kind) => [kind, CatalogueSelect])) as Widgets),
  [DVMC_TYPE.HINH_THUC_KHEN_THUONG]: CommendationForms,
  [DVMC_TYPE.BAC_LUONG]: BacLuong,
  [DVMC_TYPE.TEST]: DonViViTriChucDanh,
  [DVMC_TYPE.TEXT_BLOCK]: TextBlock,
  [DVMC_TYPE.TEXT_INPUT]: TextInputV2,
  [DVMC_TYPE.TEXT_AREA]: TextInputV2,
  [DVMC_TYPE.INPUT_NUMBER]: TextInputV2,
  [DVMC_TYPE.HTML]: HtmlElement,
  [DVMC_TYPE.DROP_LIST_SINGLE]: OneOption,
  [DVMC_TYPE.DROP_LIST_MULTI]: SeveralOptions,
  [DVMC_TYPE.CHECKLIST]: SeveralOptions,
  [DVMC_TYPE.RADIO_BUTTON]: RadioButtonDynamicForm,
  [DVMC_TYPE.CHECK_BOX]: CheckBoxDynamicForm,
  [DVMC_TYPE.DATE_PICKER]: DatePickerV2,
  [DVMC_TYPE.DATE_TIME_PICKER]: DatePickerV2,
  [DVMC_TYPE.MONTH_YEAR]: MonthYear,
  [DVMC_TYPE.YEAR_PICKER]: YearPicker,
  [DVMC_TYPE.DON_VI_HANH_CHINH]: AddressElement,
  [DVMC_TYPE.UPLOAD_SINGLE]: FileElement,
  [DVMC_TYPE.UPLOAD_MULTI]: FileElement,
  [DVMC_TYPE.NHAN_SU]: NhanSuDynamicForm,
  [DVMC_TYPE.TABLE]: Table,
  [DVMC_TYPE.TABLE_CHUONG_SACH]: ChapterTable,
  [DVMC_TYPE.TABLE_LY_LICH]: TableLyLich,
  [DVMC_TYPE.TABLE_MINH_CHUNG]: TableMinhChung,
  [DVMC_TYPE.TABLE_NHAN_SU]: TableNhanSu,
};
