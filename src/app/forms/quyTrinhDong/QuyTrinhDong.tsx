import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FormState } from '@/common/components/fields/formState';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { WIDTH } from '@/core/utils/sizing';
import type { FormFieldConfig, ResearchType, StaticFieldConfig } from '@/network/records/forms';

import { BoundField } from './BoundField';
import { isFieldShown } from './fieldRules';
import { FormRender, takesInput } from './FormRender';
import { FormFooter } from './research/FormFooter';
import { FormHeader } from './research/FormHeader';
import { FormRenderThongTinTinh } from './research/FormRenderThongTinTinh';
import { type StartValues, useFieldValues } from './useFieldValues';

type Props = StartValues & {
  /** The form's state belongs to the screen that sends it. */
  control: FormState;
  /** The fields, in the order in which they show. */
  formKhaiBao?: FormFieldConfig[];
  /** Of a research declaration: fixed fields that stand among the others, and the type that they come from. */
  truongThongTinTinh?: StaticFieldConfig[];
  loaiHinh?: ResearchType;
  /** No fixed research fields above and below the others. */
  invisible?: boolean;
  /** None: no button. */
  titleButton?: string;
  onPress?: () => void;
  /** The button waits, and says so. */
  isSending?: boolean;
  /** Between the fields and the button. */
  children?: ReactNode;
};

const noFields: FormFieldConfig[] = [];

/**
 * A form whose fields the server describes.
 *
 *   <QuyTrinhDong control={form} formKhaiBao={fields} defaultValue={record} formData={declared} invisible>
 *
 * Initial values, also those that the fields bring themselves, are put in only with a `defaultValue` or a `formData`;
 * `defaultValue={{}}` is enough. A screen that puts the stored values in itself, with `form.fill`, passes neither. All
 * three lists must stay the same from one drawing to the next: made anew, they are gone through again each time.
 */
export function QuyTrinhDong(props: Props) {
  const { control, truongThongTinTinh, loaiHinh, invisible = false } = props;
  const { titleButton, onPress, isSending, children } = props;
  // A research type may have null for either list.
  const fields = props.formKhaiBao ?? noFields;
  const isFilled = useFieldValues(control, fields, props);
  if (!isFilled) return null;
  return (
    <View style={styles.form}>
      {!invisible && <FormHeader control={control} loaiHinh={loaiHinh} />}
      {fields.map((field, i) => (
        <ItemInputAndInfo key={i} control={control} field={field}>
          {truongThongTinTinh
            ?.filter((fixed) => fixed.display && fixed.maTruongThongTinDungSau === field.ma)
            .map((fixed, i) => (
              <FormRenderThongTinTinh key={i} control={control} cauHinhTinh={fixed} loaiHinh={loaiHinh} />
            ))}
        </ItemInputAndInfo>
      ))}
      {!invisible && <FormFooter control={control} loaiHinh={loaiHinh} />}
      {children}
      {!!titleButton && (
        <BaseButtonNB
          title={titleButton}
          isLoading={isSending}
          isLoadingText={translate('tavlo:Sending')}
          onPress={onPress}
        />
      )}
    </View>
  );
}

type ItemProps = { control: FormState; field: FormFieldConfig; children: ReactNode };

/** A field and what stands right after it; nothing while another field hides it. */
function ItemInputAndInfo({ control, field, children }: ItemProps) {
  const isShown = useSyncExternalStore(control.subscribe, () => isFieldShown(field, (code) => control.get(code)));
  if (!isShown) return null;
  return (
    <>
      {takesInput(field) ? (
        // Whatever can be filled in must be, also without `batBuoc`.
        <BoundField control={control} cauHinh={field} required={!field.readonly} />
      ) : (
        <FormRender cauHinh={field} onChange={nothing} />
      )}
      {children}
    </>
  );
}

const nothing = () => {};

const styles = StyleSheet.create({ form: { width: WIDTH(343), alignSelf: 'center' } });
