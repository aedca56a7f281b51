/*
 * Builds the form for changes in assets from the list in `changeSections`. A section with entries
 * becomes a heading with a folded part for each entry, and one without becomes a folded part
 * itself. Every part holds the same three inputs, bound to the form that the caller passes in, so
 * the tab keeps no values of its own.
 */
import { View } from 'react-native';

import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { FoldedSection } from '@/common/components/rows/FoldedSection';
import { TextLabelTCNS } from '@/common/components/rows/TextLabelTCNS';
import { FormScroll } from '@/common/components/screen/FormScroll';

import { changeSections } from './changes';
import { changeField, type TabProps } from './declaration';

const SOURCE = 'Nội dung giải trình nguồn gốc tài sản tăng thêm và tổng thu nhập';

/** What has been added since the last declaration, and where it comes from. */
export const BienDongTaiSan = (props: TabProps) => (
  <FormScroll style={{ paddingTop: 0 }}>
    {changeSections.map((section, i) =>
      'entries' in section ? (
        <View key={section.title}>
          <TextLabelTCNS label={`${i + 1}. ${section.title}`} />
          {section.entries.map(({ title, name }, j) => (
            <BienDongComponent key={name} title={`${i + 1}.${j + 1}. ${title}`} name={name} {...props} />
          ))}
        </View>
      ) : (
        <BienDongComponent key={section.name} title={`${i + 1}. ${section.title}`} name={section.name} {...props} />
      ),
    )}
  </FormScroll>
);

/**
 * The title comes numbered, such as "1.1. Đất ở" for the first entry of the first section. The
 * name has to be unique among all sections, since the three field names are made from it and two
 * equal ones would share their values.
 */
function BienDongComponent({ title, name, form, isReadOnly }: TabProps & { title: string; name: string }) {
  const field = { control: form, isDisabled: isReadOnly };
  return (
    <FoldedSection title={title}>
      <InputNBForm {...field} type="count" name={changeField(name, 'soLuong')} label="Số lượng" />
      <InputNBForm {...field} type="amount" name={changeField(name, 'giaTri')} label="Giá trị" />
      <InputNBForm {...field} textArea name={changeField(name, 'giaiTrinh')} label={SOURCE} />
    </FoldedSection>
  );
}
