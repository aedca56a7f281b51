import { useLoad } from '@/common/components/load/useLoad';
import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import { rowsOf } from '@/network/calls/answers';
import { getDanhMucNCKH } from '@/network/calls/research';

/** Loads the choices that the fields of a research or evidence form offer; the form can show once they are there. */
export const useFormCatalogues = () =>
  useLoad(async () => {
    const rows = await rowsOf(getDanhMucNCKH());
    if (rows) dispatch(appActions.setdanhMucNCKH(rows));
    return rows;
  });
