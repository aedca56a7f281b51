import { STORAGE_KEY_PHUHUYNH, STORAGE_KEY_SSOID_CON } from './keys';
import { load } from './storage';

/** A parent who left the choice of a child without choosing one. */
export const isChildMissing = () => !load(STORAGE_KEY_SSOID_CON) && load(STORAGE_KEY_PHUHUYNH) === true;
