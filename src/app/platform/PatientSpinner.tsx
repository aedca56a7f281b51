import { useEffect } from 'react';

import { Spinner } from './kit/Spinner';

const MINUTE = 60_000;

/** Gives up after a minute without progress. Whoever draws it does so anew with each bit that has come. */
export function PatientSpinner({ onGivingUp }: { onGivingUp: () => void }) {
  useEffect(() => {
    const timer = setTimeout(onGivingUp, MINUTE);
    return () => clearTimeout(timer);
  });
  return <Spinner size="lg" style={{ flex: 1 }} />;
}
