/*
 * Loads a PDF in full, shows a spinner meanwhile, and then hands it to the browser's own viewer in
 * a frame. The download runs in an effect tied to the address; leaving aborts it and frees the
 * object URL.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { PatientSpinner } from './PatientSpinner';
import type { PdfViewProps } from './types';

export function PdfView({ address, onFailed }: PdfViewProps) {
  const [place, setPlace] = useState<string>();
  // Its value isn't read: each new count of parts draws the spinner again, which restarts its
  // minute.
  const [, setReceived] = useState(0);
  const fail = useEffectEvent(onFailed);

  useEffect(() => {
    const leaving = new AbortController();
    let loaded = '';
    loadPdf(address, leaving.signal, setReceived).then(
      (url) => setPlace((loaded = url)),
      () => !leaving.signal.aborted && fail(),
    );
    return () => {
      leaving.abort();
      URL.revokeObjectURL(loaded);
    };
  }, [address]);

  if (!place) return <PatientSpinner onGivingUp={onFailed} />;
  return <iframe src={place} title="PDF" style={{ flex: 1, width: '100%', border: 0 }} />;
}

/**
 * Resolves to an object URL that the caller must revoke. The answer is judged after its body is
 * read: an error status, or no %PDF within the first 1024 bytes, is a failure.
 */
async function loadPdf(address: string, signal: AbortSignal, onProgress: (parts: number) => void) {
  // A document may have been replaced at its address. The browser's copy is for when nobody tells.
  const answer = await fetch(address, { signal, cache: 'no-cache' }).catch(() =>
    fetch(address, { signal, cache: 'force-cache' }),
  );
  const reader = answer.body!.getReader();
  const parts: BlobPart[] = [];
  for (let part = await reader.read(); part.value; part = await reader.read()) onProgress(parts.push(part.value));
  const content = new Blob(parts, { type: 'application/pdf' });
  const start = await content.slice(0, 1024).text();
  if (!answer.ok || !start.includes('%PDF')) throw new Error(`No PDF at this address (${answer.status})`);
  return URL.createObjectURL(content);
}
