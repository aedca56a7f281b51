import { useCallback, useEffect, useRef, useState } from 'react';

import { leaveScreen } from '@/core/navigation/leaveScreen';
import { useLatest } from '@/core/utils/hooks';
import { uploadDocument } from '@/network/calls/files';
import type { FileItem, UploadedFile } from '@/network/records/files';

type Options<Values, Field extends string> = {
  /** A last look at the values, such as a question to the person; false keeps the form open. */
  check?: (values: Values) => boolean | Promise<boolean>;
  /** The form's file fields: all their files are uploaded, or nothing is sent. */
  files?: (values: Values) => Record<Field, FileItem[]>;
  /** The one request; a `status` of true means that it is saved. */
  send: (values: Values, uploaded: Record<Field, UploadedFile[]>) => Promise<{ status: boolean } | undefined>;
  /** The caller's refresh. */
  onSaved?: () => void;
  /** Milliseconds before the screen is left: time to read the message that it is saved. */
  pause?: number;
};

/**
 * Saves a form and leaves the screen. `isSaving` holds from the first press until the screen has gone, so that nothing
 * is sent twice. After a failed upload or request the form stays as it is.
 */
export function useSaveForm<Values, Field extends string = never>(options: Options<Values, Field>) {
  const [isSaving, setIsSaving] = useState(false);
  const isBusy = useRef(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useLatest(options);

  // Whoever goes back by hand meanwhile must not go back twice.
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      clearTimeout(leaving.current);
    };
  }, []);

  const save = useCallback(
    async (values: Values) => {
      if (isBusy.current) return;
      isBusy.current = true;
      setIsSaving(true);
      if (await run(latest.current, values).catch(() => false)) {
        latest.current.onSaved?.();
        if (isOpen.current) leaving.current = setTimeout(leaveScreen, latest.current.pause ?? 500);
      } else {
        isBusy.current = false;
        setIsSaving(false);
      }
    },
    [latest],
  );

  return { save, isSaving };
}

async function run<Values, Field extends string>(options: Options<Values, Field>, values: Values) {
  const { check, files, send } = options;
  if (check && !(await check(values))) return false;
  const uploaded = await uploadAll(files?.(values) ?? ({} as Record<Field, FileItem[]>));
  return uploaded !== undefined && (await send(values, uploaded))?.status === true;
}

async function uploadAll<Field extends string>(fields: Record<Field, FileItem[]>) {
  const names = Object.keys(fields) as Field[];
  const lists = await Promise.all(names.map((name) => uploadDocument(fields[name])));
  if (lists.includes(undefined)) return undefined;
  return Object.fromEntries(names.map((name, i) => [name, lists[i]])) as Record<Field, UploadedFile[]>;
}
