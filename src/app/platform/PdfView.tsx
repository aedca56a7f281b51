import { lazy, Suspense, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PdfRef } from 'react-native-pdf';

import { escaped } from './html/addresses';
import { Spinner } from './kit/Spinner';
import { PatientSpinner } from './PatientSpinner';
import type { PdfViewProps } from './types';

const Pdf = lazy(() => import('react-native-pdf'));
const loadFiles = async () => (await import('react-native-blob-util')).default;

interface Viewer extends PdfRef {
  lastRNBFTask?: { cancel: () => void } | null;
}

/** By itself a download outlives its view. Five that hang would keep Android from asking that server for any other. */
const endDownload = (viewer: Viewer | null) => () => viewer?.lastRNBFTask?.cancel();

/**
 * Fills what room it has. A document may have been replaced at its address, so it is asked for anew each time; the copy that
 * was kept when it last opened is for when that fails.
 */
export function PdfView({ address, onFailed, onLinkPress }: PdfViewProps) {
  const [isNew, setNew] = useState(true);
  const name = `${address.replace(/\W+/g, '-').slice(-200)}.pdf`;
  const fail = async () => {
    if (isNew && (await isKept(name))) setNew(false);
    else onFailed();
  };
  return (
    <Suspense fallback={<Spinner size="lg" style={styles.fill} />}>
      <Pdf
        key={String(isNew)}
        ref={endDownload}
        // Not the kept copy's name: before a download, the viewer deletes what has its name.
        source={{ uri: escaped(address), cache: !isNew, cacheFileName: isNew ? `new-${name}` : name }}
        trustAllCerts={false}
        renderActivityIndicator={() => <PatientSpinner onGivingUp={() => void fail()} />}
        onLoadComplete={(_, place) => isNew && void keep(place, name)}
        onError={() => void fail()}
        onPressLink={onLinkPress}
        style={styles.fill}
      />
    </Suspense>
  );
}

async function isKept(name: string) {
  const { fs } = await loadFiles();
  return fs.exists(`${fs.dirs.CacheDir}/${name}`);
}

async function keep(place: string, name: string) {
  const { fs } = await loadFiles();
  const kept = `${fs.dirs.CacheDir}/${name}`;
  await fs.unlink(kept).catch(() => {});
  // Without room for a copy, the document is there all the same.
  await fs.cp(place, kept).catch(() => {});
}

const styles = StyleSheet.create({ fill: { flex: 1, alignSelf: 'stretch' } });
