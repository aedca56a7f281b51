import { colors } from './colors';
import { fonts } from './fonts';
import { images } from './images';
import { themes } from './styles';

/** The app's fixed look: it has no light and dark variant and never changes while the app runs. */
export const ThemeResources = { colors, fonts, themes, images };
