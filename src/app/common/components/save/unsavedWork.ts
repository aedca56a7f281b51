import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useId, useSyncExternalStore } from 'react';

type Form = { hasTyped: boolean; markSaved: () => void; subscribe: (listener: () => void) => () => void };

const TYPED = 'Những thay đổi chưa lưu sẽ mất nếu rời đi. Vẫn rời đi?';

/** What would be lost if a screen was left now. Its forms and saves tell it by themselves. */
export class UnsavedWork {
  private readonly forms = new Set<Form>();
  private readonly texts = new Map<string, string>();
  private readonly listeners = new Set<() => void>();
  private saves = 0;
  /** While the end of a save is told: nobody is led away from one that failed. */
  hasFailed = false;

  /** What to ask before the screen is left; nothing when it can go. */
  question = () =>
    [...this.texts.values()].at(-1) ?? ([...this.forms].some((form) => form.hasTyped) ? TYPED : undefined);

  set(key: string, text: string | undefined) {
    if (text) this.texts.set(key, text);
    else this.texts.delete(key);
    this.changed();
  }

  endSave(key: string, hasFailed: boolean) {
    this.hasFailed = hasFailed;
    this.set(key, undefined);
    this.hasFailed = false;
  }

  /** What would be typed into a form that is being sent would be taken for saved. */
  isClosed = () => this.saves > 0 && this.forms.size > 0;

  /** Returns how to open the forms again. */
  close() {
    this.saves++;
    this.changed();
    return () => {
      this.saves--;
      this.changed();
    };
  }

  /** Returns how to forget the form. */
  add(form: Form) {
    this.forms.add(form);
    const stop = form.subscribe(this.changed);
    this.changed();
    return () => {
      stop();
      this.forms.delete(form);
      this.changed();
    };
  }

  /** What has been typed so far may go. */
  markSaved() {
    for (const form of this.forms) form.markSaved();
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private readonly changed = () => {
    for (const listener of this.listeners) listener();
    if (this.question()) unsaved.add(this);
    else unsaved.delete(this);
    if (unsaved.size) return;
    for (const goOn of waiting) goOn();
    waiting.clear();
  };
}

/** The screens on which something would be lost, in front or covered. */
const unsaved = new Set<UnsavedWork>();
const waiting = new Set<() => void>();

export const isAnythingUnsaved = () => unsaved.size > 0;

/** Waits until all that was typed or is being sent is saved or left; at once when there is nothing. */
export const untilNothingIsUnsaved = (onWait: () => void) =>
  new Promise<void>((resolve) => {
    if (!unsaved.size) return resolve();
    onWait();
    return void waiting.add(resolve);
  });

const works = new WeakMap<object, UnsavedWork>();
const nowhere = {};

/** By the screen's navigation, the one context that also reaches what is drawn into a modal. */
export function workOf(navigation: object = nowhere) {
  const work = works.get(navigation) ?? new UnsavedWork();
  works.set(navigation, work);
  return work;
}

/** Of the screen on which it is called. */
export const useScreenWork = () => workOf(use(NavigationContext));

/** Whether the screen's forms take no changes, since one of them is being sent. */
export function useIsClosed() {
  const work = useScreenWork();
  return useSyncExternalStore(work.subscribe, work.isClosed);
}

/** For what no form holds: while there is a text, it is asked before the screen is left. */
export function useUnsavedWork(text: string | undefined) {
  const work = useScreenWork();
  const key = useId();
  // A text that changes takes the place of the one before: an open question stays.
  useEffect(() => work.set(key, text), [work, key, text]);
  useEffect(() => () => work.set(key, undefined), [work, key]);
}

/** For forms that `useFormState` didn't make. The list must stay the same. */
export function useUnsavedForms(forms: readonly Form[]) {
  const work = useScreenWork();
  useEffect(() => {
    const stops = forms.map((form) => work.add(form));
    return () => stops.forEach((stop) => stop());
  }, [work, forms]);
}
