/*
 * Lets one of several sample records be picked and shows it as a form built from its elements. The
 * buttons come from the keys of records, so a record added there gets a button without a change
 * here. The form can be made read-only, and submitting prints the collected values as JSON below
 * it.
 */
import { useState } from 'react';

import { useFormState } from '@/common/components/fields/formState';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { DynamicForm } from '@/forms/dynamicForm/DynamicForm';
import type { FormElement } from '@/forms/dynamicForm/formElement';
import { HStack } from '@/platform/kit/Box';
import { Button } from '@/platform/kit/Button';
import { Checkbox } from '@/platform/kit/Checkbox';
import { Text } from '@/platform/kit/Text';

import { records } from './sampleRecords';

/** Forms that a list of elements describes: a staff member's record, a scientific CV and a book. */
export default function RecordFormGallery() {
  // The key type ties the state to records, so renaming the starting record there makes this line
  // fail to compile.
  const [name, setName] = useState<keyof typeof records>('Hồ sơ');
  return (
    <FormScroll>
      <HStack space={2} pb={4}>
        {(Object.keys(records) as (keyof typeof records)[]).map((other) => (
          <Button key={other} flex={1} variant={other === name ? 'solid' : 'outline'} onPress={() => setName(other)}>
            {other}
          </Button>
        ))}
      </HStack>
      <RecordForm key={name} name={name} elements={records[name]} />
    </FormScroll>
  );
}

/**
 * The parent uses the record's name as the key, so picking another record remounts this component.
 * That resets the form state, the read-only flag and the printed values, and nothing from one
 * record shows under the next.
 */
function RecordForm({ name, elements }: { name: string; elements: FormElement[] }) {
  const form = useFormState();
  const [isRead, setIsRead] = useState(false);
  // This is undefined until the first submit, which keeps the output hidden, and later edits do
  // not change the text until the next submit. JSON.stringify leaves out properties that are
  // undefined, so such answers are absent from the print.
  const [sent, setSent] = useState<object>();
  return (
    <>
      <DynamicForm control={form} formInput={elements} title={name} disabled={isRead} />
      <BaseButtonNB title={translate('tavlo:Save')} onPress={form.submit(setSent)} />
      <HStack pt={4}>
        <Checkbox isChecked={isRead} onChange={setIsRead}>
          Chỉ đọc
        </Checkbox>
      </HStack>
      {sent && (
        <Text fontSize="xs" color="gray.600" testID="sent" style={{ padding: 16 }}>
          {JSON.stringify(sent, null, 1)}
        </Text>
      )}
    </>
  );
}
