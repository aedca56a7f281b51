import { openUrl } from '@/platform/links';

/** What every HTML view in the app is given. */
export const htmlProps = { onLinkPress: (address: string) => void openUrl(address) };
