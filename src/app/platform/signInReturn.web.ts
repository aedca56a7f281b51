import { maybeCompleteAuthSession } from 'expo-web-browser';

/** True when this page is the popup that the provider sent back: it hands its answer to the app and closes. */
export const takeSignInAnswer = () => !!window.opener && maybeCompleteAuthSession().type === 'success';
