import { NavigationContext } from '@react-navigation/native';
import { type ContextType, use, useCallback, useEffect, useId, useLayoutEffect, useRef, useState } from 'react';

import { translate } from '@/core/i18n/translate';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import { useIsThere, useLatest } from '@/core/utils/hooks';
import { showToastError } from '@/core/utils/interaction';
import { mayHaveWorked } from '@/network/calls/answers';
import { uploadDocument } from '@/network/calls/files';
import { reportMistake } from '@/network/crashReport';
import type { ChangeResult } from '@/network/http/types';
import type { FileItem, UploadedFile } from '@/network/records/files';
import { takeKeyboard } from '@/platform/keyboard';

import type { FormState } from '../fields/formState';
import { renewAfter } from '../load/useLoad';
import { canChange, type Edited, EditTries, type Texts } from './edits';
import { useScreenWork } from './unsavedWork';

type Options<Values, Field extends string, Answer extends ChangeResult, Stored, Body> = {
  /** A last look at the values, such as a question to the person; false keeps the form open. */
  check?: (values: Values) => boolean | Promise<boolean>;
  /** The form's file fields: all their files are uploaded, or nothing is sent. */
  files?: (values: Values) => Record<Field, FileItem[]>;
  /** For an edit: nothing when the record is a new one. */
  edits?: Edited<Stored, Body>;
  /** The form of an edit, when this hands it in for good: first it shows what others have saved since it was opened. */
  handsIn?: (values: Values) => FormState<Texts> | false;
  /**
   * The one request; a `status` of true means that it is saved. An edit sends what `merged` makes of the form's own body:
   * the record as it is stored by now, with what the person changed.
   */
  send: (
    values: Values,
    uploaded: Record<Field, UploadedFile[]>,
    merged: (body: Body) => Body,
  ) => Promise<Answer | undefined>;
  /**
   * The caller's: it shows what was saved. Also called when nobody knows whether it was, so that people can look, and at
   * once for whoever leaves before the answer.
   */
  refresh?: () => void;
  /** What else a success brings. */
  onSaved?: () => void;
  /**
   * What follows a success in place of leaving: closing a modal, opening what was made, or nothing in order to stay. It
   * doesn't happen when somebody has left by hand meanwhile.
   */
  next?: (answer: Answer & { status: true }) => void;
  /** Saves nothing of what is typed on the screen, which stays unsaved. */
  isApart?: boolean;
  /** Milliseconds before that: by default, half a second to read the message before the screen is left. */
  pause?: number;
};

const SENDING = 'Đang gửi, chưa xong. Vẫn rời đi?';

/**
 * Saves a form and leaves the screen, unless `next` says otherwise. `isSaving` holds from the first press until then, so
 * that nothing is sent twice, and the form can't be changed meanwhile: it would look saved. After a failed upload or
 * request the form stays as it is. Whoever leaves while files are being uploaded ends that and sends nothing.
 */
export function useSaveForm<
  Values,
  Field extends string = never,
  Answer extends ChangeResult = ChangeResult,
  Stored = unknown,
  Body = unknown,
>(options: Options<Values, Field, Answer, Stored, Body>) {
  const [isSaving, setIsSaving] = useState(false);
  const isBusy = useRef(false);
  const latest = useLatest(options);
  const navigation = use(NavigationContext);
  const work = useScreenWork();
  const key = useId();

  // Whoever goes back by hand meanwhile must not go back twice.
  const isOpen = useIsThere();
  const [tries] = useState(() => new EditTries<Stored, Body>());
  /** What is to do once somebody has left by hand. */
  const onLeft = useRef<() => void>(undefined);
  useEffect(() => () => onLeft.current?.(), []);

  const { isApart = false } = options;
  const giveBackKeyboard = useRef(() => {});
  useLayoutEffect(() => {
    if (!isSaving || isApart) return undefined;
    const open = work.close();
    return () => {
      open();
      giveBackKeyboard.current();
    };
  }, [isSaving, isApart, work]);

  const save = useCallback(
    async (values: Values) => {
      if (isBusy.current) return;
      const setBusy = (isNow: boolean) => {
        isBusy.current = isNow;
        setIsSaving(isNow);
      };

      // Before the button is switched off, and so loses it.
      if (!isApart) giveBackKeyboard.current = takeKeyboard();
      setBusy(true);
      work.set(key, SENDING);
      const uploads = new AbortController();
      onLeft.current = () => uploads.abort();
      const asked = latest.current;
      const send: typeof asked.send = (...what) => {
        const answer = asked.send(...what);
        // Whoever finds what was there before would send the same again.
        onLeft.current = () => renewAfter(answer, () => latest.current.refresh?.());
        return answer;
      };
      const answer = await run({ ...asked, send }, values, uploads, tries).catch((error: unknown) => {
        showToastError(translate('tavlo:Da_co_loi_xay_ra'));
        return reportMistake(error);
      });
      onLeft.current = undefined;
      if (mayHaveWorked(answer)) latest.current.refresh?.();
      if (!answer?.status) {
        setBusy(false);
        work.endSave(key, true);
        return;
      }

      const { onSaved, next, pause = next ? 0 : 500 } = latest.current;
      if (!isApart) work.markSaved();
      work.endSave(key, false);
      // What it tells would take the place of an open question whether to leave, which is settled by now.
      onSaved?.();
      const goOn = () => {
        if (!isOpen.current) return;
        if (next) setBusy(false);
        (next ?? leaveScreen)(answer as Answer & { status: true });
      };
      if (!isOpen.current) return;
      const leaving = setTimeout(() => onceInFront(navigation, goOn), pause);
      onLeft.current = () => clearTimeout(leaving);
    },
    [latest, navigation, isOpen, isApart, work, key, tries],
  );

  return { save, isSaving };
}

/** Whatever was opened while the form was being sent, such as a notification, isn't the screen to leave. */
function onceInFront(navigation: ContextType<typeof NavigationContext>, goOn: () => void) {
  if (!navigation || navigation.isFocused()) {
    goOn();
    return;
  }
  const stop = navigation.addListener('focus', () => {
    stop();
    goOn();
  });
}

async function run<Values, Field extends string, Answer extends ChangeResult, Stored, Body>(
  { check, files, edits, handsIn, send, refresh }: Options<Values, Field, Answer, Stored, Body>,
  values: Values,
  uploads: AbortController,
  tries: EditTries<Stored, Body>,
) {
  if (check && !(await check(values))) return undefined;
  const uploaded = await uploadAll(files?.(values) ?? ({} as Record<Field, FileItem[]>), uploads);
  if (!uploaded || uploads.signal.aborted) return undefined;
  if (!edits) return send(values, uploaded, (body) => body);

  const { opened, isNew = () => false } = edits;
  const found = await tries.read(edits);
  const stored = found && isNew(found) && !isNew(opened) ? null : found;
  if (uploads.signal.aborted) return undefined;
  if (!canChange(stored, edits.whyClosed)) {
    if (stored !== undefined) refresh?.();
    return undefined;
  }
  const form = handsIn?.(values);
  if (form && tries.showNews(edits, stored, form)) return undefined;
  const answer = await send(values, uploaded, (body) => tries.next(edits, stored, body));
  tries.end(answer);
  return answer;
}

async function uploadAll<Field extends string>(fields: Record<Field, FileItem[]>, uploads: AbortController) {
  const names = Object.keys(fields) as Field[];
  const lists = await Promise.all(names.map((name) => uploadDocument(fields[name], uploads)));
  if (lists.includes(undefined)) return undefined;
  return Object.fromEntries(names.map((name, i) => [name, lists[i]])) as Record<Field, UploadedFile[]>;
}
