import { Alert as SystemAlert, type AlertStatic } from 'react-native';

import { onceInFront } from './appReturns';
import { holdingAlert } from './holdNotifications';

export const Alert: Pick<AlertStatic, 'alert'> = {
  // Android never shows an alert that was asked for in the background, and a second one closes the first.
  alert: (title, message, buttons, options) =>
    void onceInFront(() => SystemAlert.alert(title, message, ...holdingAlert(buttons, options))),
};

/** The phone draws its own alerts. */
export const AlertHost = () => null;
