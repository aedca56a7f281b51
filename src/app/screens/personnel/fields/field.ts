import type { ReactNode } from 'react';

import type { FormState } from '@/common/components/fields/formState';
import type { NumberKind } from '@/core/utils/numbers';

/** How a field without a value is sent: as null, not at all, or as the form holds it. `never`: not even a value. */
export type Sends = 'null' | 'nothing' | 'asHeld' | 'never';

type Bound<Name> = {
  name: Name;
  label?: string;
  required?: boolean;
  isDisabled?: boolean;
  /** By default 'null' for texts, 'nothing' for numbers and dates, 'asHeld' for choices. A file is sent as its address. */
  sends?: Sends;
};

/** "hoKhau" for the address in `hoKhauXaTen` and its siblings. */
type PlaceOf<Name> = string extends Name ? string : Name extends `${infer Place}XaTen` ? Place : never;

/** What a greyed field can show; "--" when there is nothing. */
export type Shown = string | number | boolean | Date | null;

export type Choice = { label: string; value: string | number | boolean };

type Dependent<Name> = {
  /**
   * The fields that this one belongs to: when they change, a choice that is no longer offered goes, or what was stored
   * with them. It comes back with them.
   */
  of?: readonly Name[];
};

type Usual<Value> = {
  /** What goes with the present parents, in place of what was stored with others. */
  usual?: Value;
};

type Offer<Option> = {
  /** What can be chosen. Missing while it is on its way, and when it couldn't be loaded. */
  options: readonly Option[] | undefined;
  /** Says why there is nothing to choose. */
  emptyText?: string;
  /** Asks again for what couldn't be loaded. */
  onRetry?: () => void;
};

/** One row of a form. */
export type Field<Name = string> =
  /** Phone and card numbers are texts too: a number would lose its first zeros. */
  | (Bound<Name> & { as: 'text'; placeholder?: string; keyboardType?: 'phone-pad' | 'number-pad' | 'email-address' })
  | (Bound<Name> & { as: 'area'; placeholder?: string })
  | (Bound<Name> &
      Dependent<Name> &
      Usual<number> & {
        as: 'number';
        placeholder?: string;
        /** A whole number when left out. */
        kind?: NumberKind;
      })
  | (Bound<Name> & {
      as: 'date';
      /** The field with the day that this one can't be before. */
      from?: Name;
    })
  | (Bound<Name> & { as: 'file' })
  /** One tick: the form holds a boolean. */
  | (Bound<Name> & Dependent<Name> & Usual<boolean> & { as: 'mark' })
  | (Bound<Name> & Dependent<Name> & Offer<Choice> & { as: 'select'; placeholder?: string })
  | (Bound<PlaceOf<Name>> & { as: 'address'; withStreet?: boolean })
  /** For what no other kind covers. */
  | (Bound<Name> & Partial<Offer<object>> & { as: 'own'; draw: (form: FormState, emptyText?: string) => ReactNode })
  | { as: 'heading'; label: string }
  /** A greyed field. With a name it is sent, too: its value then follows from other fields. */
  | { as: 'shown'; label: string; value: Shown | undefined; isDate?: boolean; name?: Name };

export type BoundField = Exclude<Field, { as: 'heading' | 'shown' }>;

/** One that can have options. */
export type ChoiceField = Extract<Field, { as: 'select' | 'own' }>;

export const isBound = (field: Field): field is BoundField => field.as !== 'heading' && field.as !== 'shown';
