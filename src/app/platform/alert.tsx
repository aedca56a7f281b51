import { Alert as SystemAlert, type AlertStatic } from 'react-native';

import { holdingButtons } from './holdNotifications';

export const Alert: Pick<AlertStatic, 'alert'> = {
  alert: (title, message, buttons, options) => SystemAlert.alert(title, message, holdingButtons(buttons), options),
};

/** The phone draws its own alerts. */
export const AlertHost = () => null;
