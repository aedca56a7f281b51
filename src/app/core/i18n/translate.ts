import { lookUp, type TextKey, type TextName, type TranslateOptions } from './instance';

export type { TextKey, TextName, TranslateOptions };

/**
 * The text of a key such as "tavlo:No_data", with its placeholders filled. Nothing for no key. What may be a key or a
 * text, such as a message of the server, goes to `lookUp`.
 */
export const translate = (key?: TextKey | null, options?: TranslateOptions) => (key ? lookUp(key, options) : '');
