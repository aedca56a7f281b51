import { memo, type ReactNode } from 'react';

import type { FormState } from '@/common/components/fields/formState';
import { StandIn } from '@/common/components/load/StandIn';
import { FormScroll } from '@/common/components/screen/FormScroll';

import type { AnyRecord } from '../fields/description';
import { FieldList } from '../fields/FieldList';
import { useFields } from '../fields/useFields';
import { RecordTable } from '../records/RecordTable';
import type { ProfileTab } from './profileTab';

type FieldsProps = {
  tab: ProfileTab;
  /** The one form of all tabs. */
  form: FormState;
  /** What the form held at first. */
  start: AnyRecord;
};

type ContentProps = FieldsProps & { proposalId?: string };

type Props = ContentProps & {
  /** Stands above the fields. */
  children?: ReactNode;
  /** Stands at the end of the tab. */
  foot: ReactNode;
};

export const EditTab = ({ children, foot, ...props }: Props) => (
  <FormScroll>
    {children}
    <Content {...props} />
    {foot}
  </FormScroll>
);

/** Isn't drawn again when another tab is turned to. */
const Content = memo(function Content({ proposalId, ...props }: ContentProps) {
  return (
    <>
      <Fields {...props} />
      {props.tab.tables?.map((kind) => (
        <RecordTable key={kind} kind={kind} recordId={proposalId} isEditing />
      ))}
    </>
  );
});

function Fields({ tab, form, start }: FieldsProps) {
  const { fields, catalogues } = useFields(tab, form, start);
  return catalogues.data ? <FieldList fields={fields} form={form} /> : <StandIn for={catalogues} />;
}
