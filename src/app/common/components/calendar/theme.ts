/*
 * Builds the theme that react-native-calendars takes from the app's colours and its medium font.
 * The return type widens the library's Theme by the colour of the knob, and the top margin of the
 * day numbers depends on the platform: 2 on Android, 4 elsewhere.
 */
import type { Theme } from 'react-native-calendars/src/types';

import { ThemeResources } from '@/core/theme/resources';
import { isAndroid } from '@/platform/device';

const { BeVietnamProMedium } = ThemeResources.fonts;

/**
 * Today's number, the ground of the selected day and the dots share this colour. Text and dots on
 * the selected day are white for that reason: in this colour they would vanish into the ground.
 */
export const themeColor = ThemeResources.colors.primaryColor;

/** The look of every calendar in the app. Each calendar gets a record of its own, which it may change. */
export const getTheme = (): Theme & { expandableKnobColor: string } => ({
  arrowColor: 'black',
  arrowStyle: { padding: 0 },
  expandableKnobColor: 'grey',
  monthTextColor: 'black',
  textMonthFontSize: 16,
  textMonthFontFamily: BeVietnamProMedium,
  textMonthFontWeight: 'bold',
  textSectionTitleColor: 'black',
  textDayHeaderFontSize: 15,
  textDayHeaderFontFamily: BeVietnamProMedium,
  textDayHeaderFontWeight: 'normal',
  dayTextColor: ThemeResources.colors.black0,
  textDayFontSize: 15,
  textDayFontFamily: BeVietnamProMedium,
  textDayFontWeight: '500',
  textDayStyle: { marginTop: isAndroid ? 2 : 4 },
  todayTextColor: themeColor,
  selectedDayBackgroundColor: themeColor,
  selectedDayTextColor: 'white',
  textDisabledColor: 'grey',
  dotColor: themeColor,
  selectedDotColor: 'white',
  disabledDotColor: 'grey',
  dotStyle: { marginTop: 2 },
});
