import { load } from '../storage/storage';
import { KEY_STORAGE } from '../storage/keys';
import { arrayConst, dialog, error, validation } from './tables/common';
import { hoSoNhanSu } from './tables/hoSoNhanSu';
import { tavlo } from './tables/tavlo';

type Texts = Readonly<Record<string, string>>;

const vietnamese = { tavlo, error, dialog, validation, arrayConst, hoSoNhanSu };
type Namespace = keyof typeof vietnamese;

/** A text of the app's own table, without its "tavlo:". */
export type TextName = keyof typeof tavlo;

/** "namespace:key" of any text. */
export type TextKey = {
  [Name in Namespace]: `${Name}:${keyof (typeof vietnamese)[Name] & (string | number)}`;
}[Namespace];

const resources: Record<string, Partial<Record<Namespace, Texts>>> = {
  vi: vietnamese,
  // English covers only what the back end and the system say; any other text shows as its bare key.
  en: { tavlo: {}, error, dialog, validation },
};

// Modules compute texts while they load, so the language is fixed for the run.
const language = load<string>(KEY_STORAGE.LANGUAGUE) || 'vi';

export type TranslateOptions = Record<string, string | number | undefined>;

/** The text of "namespace:key"; what is no key, such as a message with a colon in it, comes back whole. */
export function lookUp(text: string, options: TranslateOptions = {}): string {
  const colon = text.indexOf(':');
  const namespace = text.slice(0, Math.max(colon, 0));
  if (!Object.hasOwn(vietnamese, namespace)) return text;

  const key = text.slice(colon + 1);
  const found = resources[language]?.[namespace as Namespace]?.[key] ?? key;
  return found.replace(/{{(\w+)}}/g, (_, name: string) => String(options[name] ?? ''));
}
