import { lookUp, type TranslateOptions } from './instance';

export type { TranslateOptions };

/** The text of a key such as "tavlo:No_data", with its placeholders filled. Nothing for no key. */
export const translate = (key?: string | null, options?: TranslateOptions) => (key ? lookUp(key, options) : '');
