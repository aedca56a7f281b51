import type { Person } from './data/people';
import { daily } from './dates';
import type { Call } from './routes';

const drops = new Set<() => void>();

/** Puts all data back to what they start with. */
export function resetData() {
  for (const drop of drops) drop();
}

/** Data that belongs to all: what one person changes, the others see. It starts anew with each day, as dates do. */
export function shared<Data>(start: () => Data): () => Data {
  let kept = daily(start);
  drops.add(() => (kept = daily(start)));
  return () => kept();
}

/**
 * The same for each person by themselves, made when first asked for. `notes.of(call)` is that of the person, or of the
 * child that a parent has chosen.
 */
export function collection<Data>(start: (owner: Person) => Data) {
  const kept = shared(() => new Map<string, Data>());
  return {
    of({ owner }: Pick<Call, 'owner'>): Data {
      const known = kept().get(owner.username);
      if (known !== undefined) return known;
      const data = start(owner);
      kept().set(owner.username, data);
      return data;
    },
  };
}
