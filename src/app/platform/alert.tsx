export { Alert } from 'react-native';

/** The phone draws its own alerts. */
export const AlertHost = () => null;
