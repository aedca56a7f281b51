import { useSelector } from 'react-redux';

import { selectAppConfig } from './selectors';

/** Who is signed in, and whether they see the staff's side of the app. */
export function useAccount() {
  const { account } = useSelector(selectAppConfig);
  return { account, isStaff: Boolean(account?.isGiaoVien) };
}
