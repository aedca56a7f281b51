import { EKieuDuLieu } from '@/core/constants/formFields';
import type { FormFieldConfig } from '@/network/records/forms';

import { type WidgetProps, widgets } from './widgets';

/** Draws a configured field with the widget of its data kind. */
export function FormRender(props: WidgetProps) {
  const Widget = widgets[props.cauHinh.kieuDuLieu];
  return Widget ? <Widget {...props} /> : null;
}

/** A paragraph is only read, and kinds without a widget can't be filled in: nobody may be asked for those. */
export const takesInput = ({ kieuDuLieu }: FormFieldConfig) =>
  kieuDuLieu in widgets && kieuDuLieu !== EKieuDuLieu.DOAN_VAN_BAN;
