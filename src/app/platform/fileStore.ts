import { isIos } from './device';
import { mimeTypeOf } from './fileTypes';
import type { FileStore } from './types';

const loadFiles = async () => (await import('react-native-blob-util')).default;

/** Of a PNG, JPEG, GIF or WebP file in base64. A service that refuses may answer with a text and the status 200. */
const pictureStart = /^(iVBORw|\/9j\/|R0lGOD|UklGR)/;

export const fileStore: FileStore = {
  async saveDocument(name, base64) {
    const { fs } = await loadFiles();
    const write = async (file: string) => {
      const place = `${isIos ? fs.dirs.DocumentDir : fs.dirs.LegacyDownloadDir}/${file}`;
      await fs.writeFile(place, base64, 'base64');
      return place;
    };
    // Android lets nobody write over a file that an earlier installation of the app has left.
    return write(name).catch(() => write(`${Date.now()}-${name}`));
  },

  async openDocument(place) {
    const { android, ios } = await loadFiles();
    await (isIos ? ios.openDocument(place) : android.actionViewIntent(place, mimeTypeOf(place) || '*/*'));
  },

  async savePicture(address, name) {
    const files = await loadFiles();
    const { requestPermissionsAsync, saveToLibraryAsync } = await import('expo-media-library/legacy');
    if (!(await requestPermissionsAsync(true)).granted) return 'refused';
    const path = `${files.fs.dirs.CacheDir}/${name}`;
    const answer = await files.config({ path }).fetch('GET', address);
    try {
      const { status } = answer.info();
      const isPicture = pictureStart.test(await files.fs.readFile(path, 'base64'));
      if (status !== 200 || !isPicture) throw new Error(`The picture's address answered ${status} without a picture`);
      await saveToLibraryAsync(`file://${path}`);
    } finally {
      await files.fs.unlink(path);
    }
    return 'saved';
  },

  async clearCache() {
    const { fs } = await loadFiles();
    // The folder itself isn't deleted, since the running app goes on writing to it.
    const names = (await fs.exists(fs.dirs.CacheDir)) ? await fs.ls(fs.dirs.CacheDir) : [];
    // Files that are in use or belong to the system can't be deleted, and stay.
    const cleared = await Promise.all(
      names.map((name) =>
        fs.unlink(`${fs.dirs.CacheDir}/${name}`).then(
          () => true,
          () => false,
        ),
      ),
    );
    return cleared.includes(true);
  },
};
