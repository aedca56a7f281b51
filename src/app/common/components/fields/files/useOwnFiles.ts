import { useEffect, useState } from 'react';

import { useLatest } from '@/core/utils/hooks';
import type { FileItem } from '@/network/records/files';

/** The list of a field that keeps it itself. The caller hears of it at the start and after each change. */
export function useOwnFiles(start: FileItem[] | undefined, report: (files: FileItem[] | undefined) => void) {
  const [files, setFiles] = useState(start ?? []);
  const first = useLatest({ start, report });
  useEffect(() => first.current.report(first.current.start), [first]);

  const onChange = (next: FileItem[]) => {
    setFiles(next);
    report(next);
  };
  return { files, onChange };
}
