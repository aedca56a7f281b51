import type { ReactNode } from 'react';

import type { FormState } from '@/common/components/fields/formState';
import type { InputNBProps } from '@/common/components/fields/InputNB';

/** How an empty field goes out: as null, not at all, or as the form holds it. What is `never` sent isn't when filled. */
export type Sends = 'null' | 'nothing' | 'asHeld' | 'never';

type Bound<Name> = {
  name: Name;
  label?: string;
  required?: boolean;
  isDisabled?: boolean;
  /** By default 'null' for texts, 'nothing' for numbers and dates, 'asHeld' for choices. A file has an address or no key. */
  sends?: Sends;
};

/** "hoKhau" for the address in `hoKhauXaTen` and its siblings. */
type PlaceOf<Name> = string extends Name ? string : Name extends `${infer Place}XaTen` ? Place : never;

/** What a greyed field can show; "--" when there is nothing. */
export type Shown = string | number | boolean | Date | null;

export type Choice = { label: string; value: string | number | boolean };

/** One row of a form. */
export type Field<Name = string> =
  /** Phone and card numbers are texts too: a number would lose its first zeros. */
  | (Bound<Name> & { as: 'text'; placeholder?: string; keyboardType?: 'phone-pad' | 'number-pad' | 'email-address' })
  | (Bound<Name> & { as: 'area'; placeholder?: string })
  | (Bound<Name> & { as: 'number'; placeholder?: string } & Pick<InputNBProps, 'isMoney' | 'isQuantity'>)
  /** A mark is one tick: the form holds a boolean. */
  | (Bound<Name> & { as: 'date' | 'file' | 'mark' })
  | (Bound<Name> & {
      as: 'select';
      /** Missing while they are on their way. */
      options: readonly Choice[] | undefined;
      placeholder?: string;
      /** Says why there is nothing to choose. */
      emptyText?: string;
      /** The fields that decide what can be chosen: when they change, a choice that is no longer offered goes. */
      of?: readonly Name[];
    })
  | (Bound<PlaceOf<Name>> & { as: 'address'; withStreet?: boolean })
  /** For what no other kind covers. */
  | (Bound<Name> & { as: 'own'; draw: (form: FormState) => ReactNode })
  | { as: 'heading'; label: string }
  /** Greyed. Sent only under a name: that of a value which the other fields decide. */
  | { as: 'shown'; label: string; value: Shown | undefined; isDate?: boolean; isQuantity?: boolean; name?: Name };

export type BoundField = Exclude<Field, { as: 'heading' | 'shown' }>;

export const isBound = (field: Field): field is BoundField => field.as !== 'heading' && field.as !== 'shown';
