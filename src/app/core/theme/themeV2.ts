import { extendTheme } from '@/platform/kit/theme';

/** The component kit's theme with the brand's scale as "primary". */
export const themeV2 = extendTheme({
  colors: {
    primary: {
      100: '#FBE0D0',
      200: '#F8BCA3',
      300: '#EA8B72',
      400: '#D65E4C',
      500: '#BC221B',
      600: '#A11319',
      700: '#870D1C',
      800: '#6D081D',
      900: '#5A051E',
    },
  },
});
