import { lazy, Suspense, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Spinner } from './kit/Spinner';
import type { PdfViewProps } from './types';

const Pdf = lazy(() => import('react-native-pdf'));

/** Fills what room it has. A document that was seen before comes from the phone. */
export function PdfView({ address, onFailed }: PdfViewProps) {
  // Whatever came is kept, be it a page about maintenance. Only what is broken when it comes anew has failed.
  const [cache, setCache] = useState(true);
  return (
    <Suspense fallback={<Spinner size="lg" style={styles.fill} />}>
      <Pdf
        key={String(cache)}
        source={{ uri: address, cache }}
        trustAllCerts={false}
        renderActivityIndicator={() => <Spinner size="lg" />}
        onError={cache ? () => setCache(false) : onFailed}
        style={styles.fill}
      />
    </Suspense>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, alignSelf: 'stretch' } });
