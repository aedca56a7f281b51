import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { useLoad } from '@/common/components/load/useLoad';
import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import type { FormCatalogue } from '@/core/store/types';
import { rowsOf } from '@/network/calls/answers';
import { getDanhMucNCKH } from '@/network/calls/research';

/** Loads the choices that the fields of a research or evidence form offer; the form can show once they are there. */
export function useFormCatalogues() {
  const catalogues = useLoad(() => rowsOf(getDanhMucNCKH()), []);
  useOwnCatalogues(catalogues.data);
  return catalogues;
}

/** Offers a form's own choices. All forms take theirs from one place, so it is the one in front that fills it. */
export function useOwnCatalogues(catalogues?: FormCatalogue[]) {
  const isInFront = useIsFocused();
  useLayoutEffect(() => {
    if (isInFront && catalogues) dispatch(appActions.setdanhMucNCKH(catalogues));
  }, [isInFront, catalogues]);
}
