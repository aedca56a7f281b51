import { memo, type ReactNode } from 'react';

import type { FormState } from '@/common/components/fields/formState';
import { Loaded } from '@/common/components/load/Loaded';
import { FormScroll } from '@/common/components/screen/FormScroll';

import type { AnyRecord, Lists } from '../fields/description';
import { FieldList } from '../fields/FieldList';
import { useCatalogues } from '../fields/useCatalogues';
import { useFields } from '../fields/useFields';
import { RecordTable } from '../records/RecordTable';
import type { ProfileTab } from './profileTab';

type FieldsProps = {
  tab: ProfileTab;
  /** That of all tabs. */
  form: FormState;
  /** What it held at first. */
  start: AnyRecord;
};

type Props = FieldsProps & {
  proposalId?: string;
  /** Above the fields. */
  children?: ReactNode;
};

/** Stays as it is while another one is turned to. */
export const EditTab = memo(function EditTab({ proposalId, children, ...props }: Props) {
  const { tab } = props;
  const lists = useCatalogues(tab);
  return (
    <FormScroll>
      {children}
      <Loaded of={lists} isEmpty={() => false}>
        {(loaded) => <Fields {...props} lists={loaded} />}
      </Loaded>
      {tab.tables?.map((kind) => (
        <RecordTable key={kind} kind={kind} recordId={proposalId} isEditing />
      ))}
    </FormScroll>
  );
});

function Fields({ tab, form, start, lists }: FieldsProps & { lists: Lists }) {
  const { fields } = useFields(tab, form, lists, start);
  return <FieldList fields={fields} form={form} />;
}
