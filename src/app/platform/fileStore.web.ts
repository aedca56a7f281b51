import { mimeTypeOf } from './fileTypes';
import type { FileStore } from './types';

function download(address: string, name: string) {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.target = '_blank';
  link.rel = 'noopener noreferrer';
  link.click();
}

/** A browser keeps what it downloads by itself, and its cache too. */
export const fileStore: FileStore = {
  async saveDocument(name, base64) {
    const content = await fetch(`data:${mimeTypeOf(name)};base64,${base64}`);
    const place = URL.createObjectURL(await content.blob());
    download(place, name);
    return place;
  },
  openDocument: () => Promise.resolve(),
  async savePicture(address, name) {
    const answer = await fetch(address).catch(() => undefined);
    if (!answer) {
      // Some hosts let pages show a picture, but not read it. Where it can't be shown either, the service failed.
      const shown = new Image();
      shown.src = address;
      await shown.decode();
      download(address, name);
      return 'opened';
    }
    const picture = await answer.blob();
    if (!answer.ok || !picture.type.startsWith('image/')) {
      throw new Error(`The picture's address answered ${answer.status} without a picture`);
    }
    download(URL.createObjectURL(picture), name);
    return 'saved';
  },
  clearCache: () => Promise.resolve(false),
};
