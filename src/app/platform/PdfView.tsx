import { lazy, Suspense, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Spinner } from './kit/Spinner';
import { Text } from './kit/Text';
import type { PdfViewProps } from './types';

const Pdf = lazy(() => import('react-native-pdf'));

/** Fills what room it has. A document that was seen before comes from the phone. */
export const PdfView = (props: PdfViewProps) => <Document key={props.address} {...props} />;

function Document({ address, headers, failedText }: PdfViewProps) {
  const [failed, setFailed] = useState(false);
  if (failed) return <Text style={styles.failed}>{failedText}</Text>;
  return (
    <Suspense fallback={<Spinner size="lg" style={styles.fill} />}>
      <Pdf
        source={{ uri: address, headers, cache: true }}
        trustAllCerts={false}
        renderActivityIndicator={() => <Spinner size="lg" />}
        onError={() => setFailed(true)}
        style={styles.fill}
      />
    </Suspense>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignSelf: 'stretch' },
  failed: { margin: 24, textAlign: 'center' },
});
