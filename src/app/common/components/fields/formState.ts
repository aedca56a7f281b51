// The state of a form: values, rules and messages by field name. It belongs to the screen that sends the form.
//
//   const form = useFormState<Decision>({ soQuyetDinh: decision.soQuyetDinh });
//   <InputNBForm control={form} name="soQuyetDinh" label="…" required />   shows its value and its message by itself
//   <DatePickerForm … rule={(day) => (isPast(day) ? "…" : undefined)} />   asks more than the field does by itself
//   <BaseButtonNB title="…" onPress={form.submit(save)} />                 calls `save(values)` once all rules pass
//   form.submit(save, (first) => setTab(tabOf(first)))                     opens the tab of the first field that failed
//   useEffect(() => record && form.fill(record), [form, record])           puts in stored values that load later
//   form.get(name), form.set(name, value), form.remove(name), form.values(), form.entries(), form.check()
//   useFormValue(form, name), useFormValues(form)                          draw again when that value, or any, changes
//   const { value, error, onChange } = useField(form, name, rule)          binds a control of one's own
//
// Names are kept whole: "a.b" has nothing to do with "a". A field that leaves the screen keeps its value, but is no
// longer checked; `remove` drops the value. One on a tab that was never built isn't checked either.
//
// A rule that also looks at another field reads it with `form.get`, since rules run before the screen is drawn again.
import { createContext, useCallback, useEffect, useState, useSyncExternalStore } from 'react';

import { emitEvent } from '@/core/eventBus';
import { deepEqual } from '@/core/store/deepEqual';
import { useLatest } from '@/core/utils/hooks';

import { useUnsavedForms } from '../save/unsavedWork';
import { isEmpty, type Rule } from './rules';
import { FORM_REFUSED } from './wrongFields';

export type { Rule };

type AnyValues = Record<string, unknown>;
type NameOf<Values> = keyof Values & string;

export class FormState<Values extends object = AnyValues> {
  private readonly held: Map<string, unknown>;
  private readonly rules = new Map<string, Rule>();
  private readonly errors = new Map<string, string>();
  /** What people are told to do in fields that can't be sent as they stand, whatever their value. */
  private readonly holds = new Map<string, string>();
  private readonly listeners = new Set<() => void>();
  /** What was there before the person changed it. */
  private readonly before = new Map<string, unknown>();
  /** From the first attempt to send the form. */
  private checksChanges = false;
  private snapshot?: Partial<Values>;

  constructor(start: Partial<NoInfer<Values>> = {}) {
    this.held = new Map(Object.entries(start));
  }

  /** Whether the person has changed anything that isn't saved. What they took back again doesn't count. */
  get hasTyped() {
    return this.before.size > 0;
  }

  hasChanged(...names: NameOf<Values>[]) {
    return names.some((name) => this.before.has(name));
  }

  markSaved() {
    this.before.clear();
    this.changed();
  }

  get<Name extends NameOf<Values>>(name: Name) {
    return this.held.get(name) as Values[Name] | undefined;
  }

  set<Name extends NameOf<Values>>(name: Name, value: Values[Name] | undefined) {
    if (!this.before.has(name)) this.before.set(name, this.held.get(name));
    this.held.set(name, value);
    this.compare(name);
    if (this.checksChanges) this.checkField(name);
    this.changed();
  }

  /** Puts in what fields start with. Nobody has answered yet, so no message shows. */
  fill(start: Partial<Values>) {
    for (const [name, value] of Object.entries(start)) {
      this.held.set(name, value);
      this.before.delete(name);
      this.errors.delete(name);
    }
    this.changed();
  }

  remove(...names: NameOf<Values>[]) {
    for (const name of names) {
      this.held.delete(name);
      this.compare(name);
      this.errors.delete(name);
    }
    this.changed();
  }

  /** The same record until a value changes. */
  values(): Partial<Values> {
    return (this.snapshot ??= Object.fromEntries(this.held) as Partial<Values>);
  }

  /** In the order in which the fields came, which a record loses when their names are numbers. */
  entries() {
    return [...this.held];
  }

  errorOf(name: string) {
    return this.errors.get(name);
  }

  /** Puts messages under the fields whose value doesn't pass; true when there are none. */
  check() {
    this.checksChanges = true;
    this.errors.clear();
    for (const name of this.rules.keys()) this.checkField(name);
    this.changed();
    return !this.errors.size;
  }

  /** For a button's press. `onRefused` gets the name of the first field that doesn't pass. */
  submit(onValid: (values: Partial<Values>) => unknown, onRefused?: (first: NameOf<Values>) => void) {
    return () => {
      if (this.check()) return void onValid(this.values());
      const [first] = this.errors.keys();
      onRefused?.(first as NameOf<Values>);
      emitEvent(FORM_REFUSED);
    };
  }

  /** Gives a field its place in the order. */
  enter(name: string) {
    if (!this.held.has(name)) this.held.set(name, undefined);
  }

  /** Returns how to end the checks. */
  bind(name: string, rule: Rule) {
    this.rules.set(name, rule);
    return () => {
      if (this.rules.get(name) !== rule) return;
      this.rules.delete(name);
      this.errors.delete(name);
    };
  }

  /** The field doesn't pass, and says this, until the returned function is called. */
  hold(name: string, message: string) {
    this.holds.set(name, message);
    return () => {
      this.holds.delete(name);
      this.changed();
    };
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private compare(name: string) {
    const before = this.before.get(name);
    if (!deepEqual(asTyped(before), asTyped(this.held.get(name)))) return;
    // A stored number doesn't become a text because somebody typed it again.
    if (this.before.delete(name) && !isEmpty(before)) this.held.set(name, before);
  }

  private checkField(name: string) {
    const error = this.holds.get(name) ?? this.rules.get(name)?.(this.held.get(name));
    if (error === undefined) this.errors.delete(name);
    else this.errors.set(name, error);
  }

  private changed() {
    this.snapshot = undefined;
    // A rule may look at other fields too, and one of those may just have been put right.
    for (const name of this.errors.keys()) this.checkField(name);
    for (const listener of this.listeners) listener();
  }
}

/** An emptied field may hold nothing or an empty text, and a number that is typed is a text. So is a stored date. */
const asTyped = (value: unknown) => {
  if (isEmpty(value)) return undefined;
  if (value instanceof Date) return value.toJSON();
  return typeof value === 'number' ? String(value) : value;
};

/** The screen asks before what was typed gets lost. */
export function useFormState<Values extends object = AnyValues>(start?: Partial<Values>) {
  const [forms] = useState(() => [new FormState<Values>(start)] as const);
  useUnsavedForms(forms);
  return forms[0];
}

export const useFormValue = <Values extends object, Name extends NameOf<Values>>(
  form: FormState<Values>,
  name: Name,
): Values[Name] | undefined => useSyncExternalStore(form.subscribe, () => form.get(name));

export const useFormValues = <Values extends object>(form: FormState<Values>) =>
  useSyncExternalStore(form.subscribe, () => form.values());

/** `hold` of the field around a control, for one whose choice must be agreed to. */
export const HoldField = createContext((_message: string) => () => {});

export function useField<Value>(form: FormState, name: string, rule?: Rule<Value>) {
  // While drawing: effects run from the innermost field outwards, which isn't the order on the screen.
  form.enter(name);
  const value = useFormValue(form, name) as Value | undefined;
  const error = useSyncExternalStore(form.subscribe, () => form.errorOf(name));

  const latestRule = useLatest(rule);
  useEffect(() => form.bind(name, (held) => latestRule.current?.(held as Value | undefined)), [form, name, latestRule]);

  const onChange = useCallback((next: Value | undefined) => form.set(name, next), [form, name]);
  const hold = useCallback((message: string) => form.hold(name, message), [form, name]);
  return { value, error, onChange, hold };
}
