import { CONG_TAVLO } from '@/core/constants/signIn';
import { translate } from '@/core/i18n/translate';
import { replaceScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { KEY_STORAGE } from '@/core/storage/keys';
import { save } from '@/core/storage/storage';
import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import type { Account, PortalRole } from '@/core/store/types';
import { popupOk } from '@/core/utils/interaction';
import { getVaiTroTavlo } from '@/core/utils/person';
import { logOutSSO } from '@/network/session';

/** A record of the gateway or the identity provider that tells who somebody is. */
export type PersonRecord = {
  family_name?: string;
  given_name?: string;
  preferred_username?: string;
  [field: string]: unknown;
};

export const isPortal = ({ rsname }: PortalRole) =>
  rsname === CONG_TAVLO.CONG_CAN_BO || rsname === CONG_TAVLO.CONG_HOC_VIEN;

/** The account of a person in a portal; every field of the record is kept and wins over a built one. */
function buildAccount(person: PersonRecord, rsname: string, token: string): Account {
  const fullName = `${person.family_name ?? ''} ${person.given_name ?? ''}`;
  const position = getVaiTroTavlo(rsname);
  const isStaff = rsname === CONG_TAVLO.CONG_CAN_BO;
  return {
    HoVaTen: fullName,
    hoTen: fullName,
    token,
    accessToken: token,
    vai_tro: rsname,
    role: rsname,
    ChucVu: position,
    vaiTro: position,
    isCanBo: isStaff,
    isGiaoVien: isStaff,
    language: 'vi',
    username: person.preferred_username,
    ...person,
  };
}

/** Opens the tabs for a person in a portal. Somebody without one can only sign out; then the answer is false. */
export function handleLoginTavlo(person: PersonRecord, portal: PortalRole | undefined, token: string) {
  if (!portal || !isPortal(portal)) {
    popupOk(translate('tavlo:Notice_t'), translate('tavlo:Not_the_role'), () => void logOutSSO());
    return false;
  }
  const account = buildAccount(person, portal.rsname, token);
  save(KEY_STORAGE.ACCOUNT, account);
  save(KEY_STORAGE.USER_NAME, account.username);
  dispatch(appActions.setAppAccount(account));
  replaceScreen(APP_SCREEN.TABMAIN);
  return true;
}
