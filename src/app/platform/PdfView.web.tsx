import { useEffect, useEffectEvent, useState } from 'react';

import { Spinner } from './kit/Spinner';
import type { PdfViewProps } from './types';

export function PdfView({ address, onFailed }: PdfViewProps) {
  const [place, setPlace] = useState<string>();
  const fail = useEffectEvent(onFailed);

  useEffect(() => {
    const leaving = new AbortController();
    let loaded = '';
    loadPdf(address, leaving.signal).then(
      (url) => setPlace((loaded = url)),
      () => !leaving.signal.aborted && fail(),
    );
    return () => {
      leaving.abort();
      URL.revokeObjectURL(loaded);
    };
  }, [address]);

  if (!place) return <Spinner size="lg" style={{ flex: 1 }} />;
  return <iframe src={place} title="PDF" style={{ flex: 1, width: '100%', border: 0 }} />;
}

async function loadPdf(address: string, signal: AbortSignal) {
  const answer = await fetch(address, { signal });
  const content = await answer.arrayBuffer();
  const start = new TextDecoder().decode(content.slice(0, 1024));
  if (!answer.ok || !start.includes('%PDF')) throw new Error(`No PDF at this address (${answer.status})`);
  return URL.createObjectURL(new Blob([content], { type: 'application/pdf' }));
}
