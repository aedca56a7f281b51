import type { ScreenProps } from '@/core/navigation/screens';
import type { Account, PortalRole } from '@/core/store/types';

import { ChildChoice } from './ChildChoice';
import { PortalChoice } from './PortalChoice';

type SwitchRoleParams = {
  /** The portals to choose from. */
  listChucNang?: PortalRole[];
  /** A parent chooses a child, not a portal. */
  isPhuHuynh?: boolean;
  /** Who has just signed in. Left out when somebody changes their role. */
  infoUser?: Account;
  /** Called once a parent has chosen a child. */
  onChosen?: () => void;
};

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    SWITCHROLE: SwitchRoleParams;
  }
}

/** Asks on whose behalf the app is to work. */
export default function SwitchRole({ route: { params } }: ScreenProps<'SWITCHROLE'>) {
  const { listChucNang = [], isPhuHuynh, infoUser, onChosen } = params;
  return isPhuHuynh ? <ChildChoice onChosen={onChosen} /> : <PortalChoice portals={listChucNang} infoUser={infoUser} />;
}
