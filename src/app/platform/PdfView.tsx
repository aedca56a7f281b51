import { lazy, Suspense, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PdfRef } from 'react-native-pdf';

import { Spinner } from './kit/Spinner';
import { PatientSpinner } from './PatientSpinner';
import type { PdfViewProps } from './types';

const Pdf = lazy(() => import('react-native-pdf'));

interface Viewer extends PdfRef {
  lastRNBFTask?: { cancel: () => void } | null;
}

/** By itself a download outlives its view. Five that hang would keep Android from asking that server for any other. */
const endDownload = (viewer: Viewer | null) => () => viewer?.lastRNBFTask?.cancel();

/** Fills what room it has. A document that was seen before comes from the phone. */
export function PdfView({ address, onFailed }: PdfViewProps) {
  // Whatever came is kept, be it a page about maintenance. Only what is broken when it comes anew has failed.
  const [cache, setCache] = useState(true);
  return (
    <Suspense fallback={<Spinner size="lg" style={styles.fill} />}>
      <Pdf
        key={String(cache)}
        ref={endDownload}
        source={{ uri: address, cache }}
        trustAllCerts={false}
        renderActivityIndicator={() => <PatientSpinner onGivingUp={onFailed} />}
        onError={cache ? () => setCache(false) : onFailed}
        style={styles.fill}
      />
    </Suspense>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, alignSelf: 'stretch' } });
