import { isEmpty } from '@/common/components/fields/rules';
import { deepEqual } from '@/core/store/deepEqual';

import type { AnyRecord } from './description';
import type { Field } from './field';

/** A field whose deciding answers aren't the first ones any more. */
type Away = {
  of: readonly string[];
  /** What it held with those. */
  held: unknown;
  /** What stands there unless somebody has answered. */
  given: unknown;
  /** The latest choice went with them. */
  hasGone?: boolean;
};

const offers = ({ options }: Extract<Field, { as: 'select' }>, value: unknown) =>
  !!options?.some((option) => option.value === value);

/**
 * Tells what the present answers change in fields that belong to them. A value of another parent, such as a step of
 * another salary scale, goes, and comes back with its parent, unless what was chosen meanwhile fits that one, too. What
 * somebody typed stays.
 */
export function dependentsOf(start: AnyRecord) {
  const away = new Map<string, Away>();
  return (fields: readonly Field[], values: AnyRecord): AnyRecord => {
    const isFirst = (name: string) => deepEqual(values[name], start[name]);
    const changes: AnyRecord = {};
    for (const [name, { of, held, hasGone }] of away) {
      if (!of.every(isFirst)) continue;
      away.delete(name);
      const select = fields.filter((field) => field.as === 'select').find((field) => field.name === name);
      const isChosen = select && (isEmpty(values[name]) ? !hasGone : offers(select, values[name]));
      if (!isChosen) changes[name] = held;
    }
    for (const field of fields) {
      if (!('of' in field) || !field.of || field.of.every(isFirst)) continue;
      const { name, of } = field;
      const held = values[name];
      const known = away.get(name) ?? { of, held, given: start[name] };
      away.set(name, known);
      if (field.as === 'select') {
        if (isEmpty(held)) continue;
        known.hasGone = !offers(field, held);
        if (known.hasGone) changes[name] = undefined;
      } else if (held === known.given && of.some((parent) => !isEmpty(start[parent]))) {
        known.given = changes[name] = field.usual;
      }
    }
    return Object.fromEntries(Object.entries(changes).filter(([name, value]) => !deepEqual(value, values[name])));
  };
}
