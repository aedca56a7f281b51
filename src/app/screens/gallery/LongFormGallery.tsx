/*
 * Builds forms of 30 and 60 required fields, each with a custom default value, and mounts one when
 * its button is pressed. The field lists are made when the module loads, so a press costs the
 * rendering of the form and not the making of its fields. The chosen list is the one piece of
 * state, and its length is the key of the mounted form.
 */
import { useState } from 'react';

import { useFormState } from '@/common/components/fields/formState';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { EKieuDuLieu, LoaiDefaultValue } from '@/core/constants/formFields';
import { QuyTrinhDong } from '@/forms/quyTrinhDong/QuyTrinhDong';
import type { FormFieldConfig } from '@/network/records/forms';
import { HStack } from '@/platform/kit/Box';
import { Button } from '@/platform/kit/Button';

const { TEXT, NUMBER, BOOLEAN, DATE, DANHMUC } = EKieuDuLieu;
const kinds: [kind: FormFieldConfig['kieuDuLieu'], start: unknown][] = [
  [TEXT, 'Nguyễn Văn An'],
  [NUMBER, 12],
  [DANHMUC, 'Học kỳ 1'],
  [DATE, '2025-03-01T02:30:00.000Z'],
  [BOOLEAN, true],
];

const fieldsOf = (count: number) =>
  Array.from({ length: count }, (_, i): FormFieldConfig => {
    // The remainder runs through the five kinds in turn, so o0 and o5 are both text and o6 is a
    // number. It stays below kinds.length, which is what makes the non-null assertion hold.
    const [kieuDuLieu, customDefaultValue] = kinds[i % kinds.length]!;
    const loaiDefaultValue = LoaiDefaultValue.CUSTOM;
    return { ma: `o${i}`, ten: `Ô số ${i + 1}`, kieuDuLieu, batBuoc: true, loaiDefaultValue, customDefaultValue };
  });
const forms = { 30: fieldsOf(30), 60: fieldsOf(60) };

/** Long forms with an answer in each field, for measuring how soon they show. */
export default function LongFormGallery() {
  const [fields, setFields] = useState<FormFieldConfig[]>();
  return (
    <FormScroll>
      <HStack space={2} pb={4}>
        {Object.entries(forms).map(([count, other]) => (
          <Button key={count} flex={1} variant="outline" onPress={() => setFields(other)}>
            {`${count} ô`}
          </Button>
        ))}
      </HStack>
      {fields && <LongForm key={fields.length} fields={fields} />}
    </FormScroll>
  );
}

/**
 * One shared object keeps the same identity between renders, whereas a literal in the JSX would be
 * a new default value each time.
 */
const noRecord = {};

/**
 * Going from 30 to 60 changes the key, so this remounts with a new form state. Pressing the same
 * button again sets the same array and leaves the mounted form as it is.
 */
function LongForm({ fields }: { fields: FormFieldConfig[] }) {
  const form = useFormState();
  return <QuyTrinhDong control={form} formKhaiBao={fields} defaultValue={noRecord} invisible />;
}
