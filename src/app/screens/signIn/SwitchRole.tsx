import type { ScreenProps } from '@/core/navigation/screens';
import type { PortalRole } from '@/core/store/types';

import { ChildChoice } from './ChildChoice';
import { PortalChoice } from './PortalChoice';

type SwitchRoleParams = {
  /** The portals to choose from. */
  listChucNang?: PortalRole[];
  /** A parent chooses a child, not a portal. */
  isPhuHuynh?: boolean;
  token?: string;
};

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    SWITCHROLE: SwitchRoleParams;
  }
}

/** Asks on whose behalf the app is to work. */
export default function SwitchRole({ route: { params } }: ScreenProps<'SWITCHROLE'>) {
  const { listChucNang = [], isPhuHuynh, token = '' } = params;
  return isPhuHuynh ? <ChildChoice token={token} /> : <PortalChoice portals={listChucNang} token={token} />;
}
