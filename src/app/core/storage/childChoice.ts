import { STORAGE_KEY_PHUHUYNH, STORAGE_KEY_SSOID_CON } from './keys';
import { load } from './storage';

/** Whether a parent is signed in who hasn't chosen a child yet. */
export const isChildMissing = () => !load(STORAGE_KEY_SSOID_CON) && load(STORAGE_KEY_PHUHUYNH) === true;
