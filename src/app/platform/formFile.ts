import type { AppendFile } from './types';

/** Adds a picked file to a form that is about to be sent. */
export const appendFile: AppendFile = async (form, field, { uri, type, name }) => {
  // On phones the sender reads the file itself, given this record in its place. Android sends none without a type.
  form.append(field, { uri, type: type || 'application/octet-stream', name } as unknown as Blob);
};
