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

type ContentProps = FieldsProps & { proposalId?: string };

type Props = ContentProps & {
  /** Above the fields. */
  children?: ReactNode;
  /** Below all else. */
  foot: ReactNode;
};

export const EditTab = ({ children, foot, ...props }: Props) => (
  <FormScroll>
    {children}
    <Content {...props} />
    {foot}
  </FormScroll>
);

/** Stays as it is while another tab is turned to. */
const Content = memo(function Content({ proposalId, ...props }: ContentProps) {
  const { tab } = props;
  const lists = useCatalogues(tab);
  return (
    <>
      <Loaded of={lists} isEmpty={() => false}>
        {(loaded) => <Fields {...props} lists={loaded} />}
      </Loaded>
      {tab.tables?.map((kind) => (
        <RecordTable key={kind} kind={kind} recordId={proposalId} isEditing />
      ))}
    </>
  );
});

function Fields({ tab, form, start, lists }: FieldsProps & { lists: Lists }) {
  const { fields } = useFields(tab, form, lists, start);
  return <FieldList fields={fields} form={form} />;
}
