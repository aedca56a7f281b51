import { isWeb } from './device';

/**
 * What a build is told from outside; .env.example explains each. Expo puts the values in place of
 * process.env.EXPO_PUBLIC_…, so every name has to stand here in full. An empty setting switches its service off.
 */
export const settings = {
  gatewayUrl: gatewayAddress(process.env.EXPO_PUBLIC_GATEWAY_URL),
  payeeName: process.env.EXPO_PUBLIC_PAYEE_NAME ?? '',
  branchAccount: process.env.EXPO_PUBLIC_BRANCH_ACCOUNT ?? '',
  paymentQrUrl: process.env.EXPO_PUBLIC_PAYMENT_QR_URL ?? '',
  pushAppId: process.env.EXPO_PUBLIC_PUSH_APP_ID ?? '',
  updateUrl: process.env.EXPO_PUBLIC_UPDATE_URL ?? '',
  analyticsToken: process.env.EXPO_PUBLIC_ANALYTICS_TOKEN ?? '',
  crashDsn: process.env.EXPO_PUBLIC_CRASH_DSN ?? '',
  crashChat: {
    service: process.env.EXPO_PUBLIC_CRASH_CHAT_SERVICE ?? '',
    botToken: process.env.EXPO_PUBLIC_CRASH_CHAT_BOT ?? '',
    chatId: process.env.EXPO_PUBLIC_CRASH_CHAT_ID ?? '',
  },
  /** The research service's address and the token that it wants in place of the person's. */
  research: {
    url: process.env.EXPO_PUBLIC_RESEARCH_URL ?? '',
    token: process.env.EXPO_PUBLIC_RESEARCH_TOKEN ?? '',
  },
  chatBotUrl: process.env.EXPO_PUBLIC_CHAT_BOT_URL ?? '',
  websiteUrl: process.env.EXPO_PUBLIC_WEBSITE_URL ?? '',
  officeUrl: process.env.EXPO_PUBLIC_OFFICE_URL ?? '',
  appStoreUrl: process.env.EXPO_PUBLIC_APP_STORE_URL ?? '',
  playStoreUrl: process.env.EXPO_PUBLIC_PLAY_STORE_URL ?? '',
  supportUrl: process.env.EXPO_PUBLIC_SUPPORT_URL ?? '',
  /** The gallery of all shared parts, for development and browser tests. */
  gallery: process.env.EXPO_PUBLIC_GALLERY === '1',
};

function gatewayAddress(value = '') {
  if (!value)
    throw new Error('EXPO_PUBLIC_GATEWAY_URL is not set: give the address of the gateway (see .env.example).');
  // The stand-in gateway can serve the app itself; "/" then means "where this page comes from".
  return isWeb && value === '/' ? window.location.origin : value.replace(/\/+$/, '');
}
