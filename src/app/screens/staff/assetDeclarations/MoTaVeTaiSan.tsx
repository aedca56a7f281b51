/*
 * Renders the asset sections in their fixed order, so the position in assetSections gives the
 * printed number. Section picks the layout by which key a section has: one table, several tables,
 * a single text input or a set of income totals. All of them read and write the one form passed
 * down by the tabs.
 */
import { StyleSheet, View } from 'react-native';

import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { TextLabelTCNS } from '@/common/components/rows/TextLabelTCNS';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { HEIGHT } from '@/core/utils/sizing';

import { type AssetSection, assetSections } from './assetTables';
import type { TabProps } from './declaration';
import { TableKeKhai } from './TableKeKhai';

/** What the person owns and earns. */
export const MoTaVeTaiSan = (props: TabProps) => (
  <FormScroll style={styles.page}>
    {assetSections.map((section, i) => (
      <Section key={section.title} section={section} number={i + 1} {...props} />
    ))}
  </FormScroll>
);

function Section({ section, number, form, isReadOnly }: TabProps & { section: AssetSection; number: number }) {
  // Parts of a section add a second number: the second section's first table is titled 2.1, and
  // the first total of the tenth section 10.1.
  const title = `${number}. ${section.title}`;
  // A section that is itself a table brings its heading along. The numbered title has to follow
  // the spread, or the plain one would replace it.
  if ('table' in section) return <TableKeKhai {...section} title={title} form={form} isReadOnly={isReadOnly} />;
  const field = { control: form, isDisabled: isReadOnly };
  return (
    <View>
      <TextLabelTCNS label={title} />
      {'tables' in section &&
        section.tables.map((table, i) => (
          <TableKeKhai
            key={table.name}
            {...table}
            title={`${number}.${i + 1}. ${table.title}`}
            form={form}
            isReadOnly={isReadOnly}
          />
        ))}
      {'input' in section && <InputNBForm {...field} name={section.input} />}
      {'totals' in section &&
        section.totals.map(({ name, label }, i) => (
          <InputNBForm key={name} {...field} name={name} label={`${number}.${i + 1}. ${label}`} type="amount" />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: HEIGHT(12), paddingTop: 0 } });
