import type { AppendFile } from './types';

/** Adds a picked file to a form that is about to be sent. */
export const appendFile: AppendFile = async (form, field, { uri, type, name }) => {
  const content = await (await fetch(uri)).blob();
  form.append(field, new File([content], name, { type }));
};
