/*
 * Keeps an uploaded file and answers with its full address, name, type and size.
 */
import { keepFile } from '../files';
import { refuse, type Routes } from '../routes';

export const routes: Routes = {
  'POST /tavlo/file': ({ body: { file }, origin }) => {
    // Also turns away a plain text field named `file`.
    if (!(file instanceof File)) return refuse('Chưa có tệp nào trong yêu cầu');
    return { url: `${origin}${keepFile(file)}`, file: { filename: file.name, mimetype: file.type, size: file.size } };
  },
};
