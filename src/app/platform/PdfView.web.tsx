import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Spinner } from './kit/Spinner';
import { Text } from './kit/Text';
import type { PdfViewProps } from './types';

export const PdfView = (props: PdfViewProps) => <Document key={props.address} {...props} />;

function Document({ address, headers, failedText }: PdfViewProps) {
  const [place, setPlace] = useState<string>();
  const [failed, setFailed] = useState(false);
  const load = useEffectEvent((signal: AbortSignal) => loadPdf(address, { headers, signal }));

  useEffect(() => {
    const leaving = new AbortController();
    let loaded = '';
    load(leaving.signal).then(
      (url) => setPlace((loaded = url)),
      () => !leaving.signal.aborted && setFailed(true),
    );
    return () => {
      leaving.abort();
      URL.revokeObjectURL(loaded);
    };
  }, []);

  if (failed) return <Text style={styles.failed}>{failedText}</Text>;
  if (!place) return <Spinner size="lg" style={styles.loading} />;
  return <iframe src={place} title="PDF" style={{ flex: 1, width: '100%', border: 0 }} />;
}

async function loadPdf(address: string, options: RequestInit) {
  const answer = await fetch(address, options);
  const content = await answer.arrayBuffer();
  const start = new TextDecoder().decode(content.slice(0, 1024));
  if (!answer.ok || !start.includes('%PDF')) throw new Error(`No PDF at this address (${answer.status})`);
  return URL.createObjectURL(new Blob([content], { type: 'application/pdf' }));
}

const styles = StyleSheet.create({
  loading: { flex: 1 },
  failed: { margin: 24, textAlign: 'center' },
});
