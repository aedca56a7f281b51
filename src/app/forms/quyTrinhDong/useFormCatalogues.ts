import { useLayoutEffect, useState } from 'react';

import { type Awaited, useLoad } from '@/common/components/load/useLoad';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import type { FormCatalogue } from '@/core/store/types';
import { rowsOf } from '@/network/calls/answers';
import { getDanhMucNCKH } from '@/network/calls/research';
import type { FormFieldConfig } from '@/network/records/forms';
import { useIsInFront } from '@/platform/kit/useIsInFront';

/** The choices are missing where they couldn't be loaded. The form opens all the same. */
type Loaded = { catalogues?: FormCatalogue[] };
type Ask = () => Promise<FormCatalogue[] | undefined>;

const askForCatalogues: Ask = () => rowsOf(getDanhMucNCKH());

/** Whether a field, or a column of a table, offers choices that it doesn't bring itself. */
export const needsCatalogues = (fields: FormFieldConfig[] = []): boolean =>
  fields.some(
    ({ kieuDuLieu, data, danhSachCot }) =>
      (kieuDuLieu === EKieuDuLieu.DANHMUC && !data) || needsCatalogues(danhSachCot),
  );

/** Loads the choices that the fields of a research or evidence form offer; the form can show once that has ended. */
export function useFormCatalogues(fields?: FormFieldConfig[], options: { after?: Awaited } = {}) {
  const isNeeded = needsCatalogues(fields);
  const load = useLoad(
    async (): Promise<Loaded> => ({ catalogues: isNeeded ? await askForCatalogues() : undefined }),
    [isNeeded],
    options,
  );
  useOwnCatalogues(isNeeded ? load.data : undefined, askForCatalogues);
  return load;
}

let retry: (() => Promise<void>) | undefined;

/** Loads the choices of the form in front once more, for fields that lack theirs. */
export const retryCatalogues = () => retry?.();

/**
 * Offers a form's own choices. All forms take theirs from one place, so it is the one in front that fills it. One that
 * needs none has nothing `loaded` and leaves it alone: a screen for a row of another form may lie below.
 */
export function useOwnCatalogues(loaded: Loaded | undefined, ask: Ask) {
  const isInFront = useIsInFront();
  const [late, setLate] = useState<FormCatalogue[]>();
  const catalogues = loaded?.catalogues ?? late;
  const isLoaded = !!loaded;
  useLayoutEffect(() => {
    if (!isInFront || !isLoaded) return;
    const askAgain = async () => {
      const found = await ask();
      setLate(found);
      // True also while the screen for one of the form's rows lies over it, which offers the same choices.
      if (retry === askAgain) dispatch(appActions.setdanhMucNCKH(found));
    };
    retry = askAgain;
    dispatch(appActions.setdanhMucNCKH(catalogues));
    // oxlint-disable-next-line react/exhaustive-deps -- what is asked for stays while the form is open
  }, [isInFront, isLoaded, catalogues]);
}
