import { CONG_TAVLO } from '@/core/constants/signIn';
import { translate } from '@/core/i18n/translate';
import { replaceScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { KEY_STORAGE } from '@/core/storage/keys';
import { save } from '@/core/storage/storage';
import { appActions } from '@/core/store/appSlice';
import { dispatch, getState } from '@/core/store/RXStore';
import type { Account, PortalRole } from '@/core/store/types';
import { popupOk } from '@/core/utils/interaction';
import { getVaiTroTavlo } from '@/core/utils/person';
import { logOutSSO } from '@/network/session';

export const isPortal = ({ rsname }: PortalRole) =>
  rsname === CONG_TAVLO.CONG_CAN_BO || rsname === CONG_TAVLO.CONG_HOC_VIEN;

/** The account of a person in a portal, as far as it is known before the tabs ask the gateway. */
function buildAccount(person: Account, rsname: string): Account {
  const { token } = getState('app');
  const position = getVaiTroTavlo(rsname);
  const isStaff = rsname === CONG_TAVLO.CONG_CAN_BO;
  return {
    HoVaTen: person.fullname,
    hoTen: person.fullname,
    token,
    accessToken: token,
    vai_tro: rsname,
    role: rsname,
    ChucVu: position,
    vaiTro: position,
    isCanBo: isStaff,
    isGiaoVien: isStaff,
    language: 'vi',
    ...person,
  };
}

/** Opens the tabs for a person in a portal. Somebody without one can only sign out; then the answer is false. */
export function handleLoginTavlo(person: Account, portal?: PortalRole) {
  if (!portal || !isPortal(portal)) {
    popupOk(translate('tavlo:Notice_t'), translate('tavlo:Not_the_role'), () => void logOutSSO());
    return false;
  }
  const account = buildAccount(person, portal.rsname);
  save(KEY_STORAGE.ACCOUNT, account);
  save(KEY_STORAGE.USER_NAME, account.username);
  dispatch(appActions.setAppAccount(account));
  replaceScreen(APP_SCREEN.TABMAIN);
  return true;
}
