/**
 * Builds one flat table of colour names for the app's styles. Compact strings of hex values are
 * split and paired by position with shade names, a scale of tinted whites is computed, and colours
 * written by hand are added last. The types are put together from the same lists, so the generated
 * names are known to the compiler too. All of this runs once, when the module loads.
 */
const shades = ['50', '100', '200', '300', '400', '500', '600', '700', '800', '900'] as const;
/**
 * These names follow the ten shades, so index 10 in a palette string is `A100` and index 13 is
 * `A700`. Reordering either list would give the colours other names without any error.
 */
const accents = ['A100', 'A200', 'A400', 'A700'] as const;

// The Material Design colours, shade by shade, accents last.
const palette = {
  red: 'ffebee ffcdd2 ef9a9a e57373 ef5350 f44336 e53935 d32f2f c62828 b71c1c ff8a80 ff5252 ff1744 d50000',
  pink: 'fce4ec f8bbd0 f48fb1 f06292 ec407a e91e63 d81b60 c2185b ad1457 880e4f ff80ab ff4081 f50057 c51162',
  purple: 'f3e5f5 e1bee7 ce93d8 ba68c8 ab47bc 9c27b0 8e24aa 7b1fa2 6a1b9a 4a148c ea80fc e040fb d500f9 aa00ff',
  deepPurple: 'ede7f6 d1c4e9 b39ddb 9575cd 7e57c2 673ab7 5e35b1 512da8 4527a0 311b92 b388ff 7c4dff 651fff 6200ea',
  indigo: 'e8eaf6 c5cae9 9fa8da 7986cb 5c6bc0 3f51b5 3949ab 303f9f 283593 1a237e 8c9eff 536dfe 3d5afe 304ffe',
  blue: 'e3f2fd bbdefb 90caf9 64b5f6 42a5f5 2196f3 1e88e5 1976d2 1565c0 0d47a1 82b1ff 448aff 2979ff 2962ff',
  lightBlue: 'e1f5fe b3e5fc 81d4fa 4fc3f7 29b6f6 03a9f4 039be5 0288d1 0277bd 01579b 80d8ff 40c4ff 00b0ff 0091ea',
  cyan: 'e0f7fa b2ebf2 80deea 4dd0e1 26c6da 00bcd4 00acc1 0097a7 00838f 006064 84ffff 18ffff 00e5ff 00b8d4',
  teal: 'e0f2f1 b2dfdb 80cbc4 4db6ac 26a69a 009688 00897b 00796b 00695c 004d40 a7ffeb 64ffda 1de9b6 00bfa5',
  green: 'e8f5e9 c8e6c9 a5d6a7 81c784 66bb6a 4caf50 43a047 388e3c 2e7d32 1b5e20 b9f6ca 69f0ae 00e676 00c853',
  lightGreen: 'f1f8e9 dcedc8 c5e1a5 aed581 9ccc65 8bc34a 7cb342 689f38 558b2f 33691e ccff90 b2ff59 76ff03 64dd17',
  lime: 'f9fbe7 f0f4c3 e6ee9c dce775 d4e157 cddc39 c0ca33 afb42b 9e9d24 827717 f4ff81 eeff41 c6ff00 aeea00',
  yellow: 'fffde7 fff9c4 fff59d fff176 ffee58 ffeb3b fdd835 fbc02d f9a825 f57f17 ffff8d ffff00 ffea00 ffd600',
  amber: 'fff8e1 ffecb3 ffe082 ffd54f ffca28 ffc107 ffb300 ffa000 ff8f00 ff6f00 ffe57f ffd740 ffc400 ffab00',
  orange: 'fff3e0 ffe0b2 ffcc80 ffb74d ffa726 ff9800 fb8c00 f57c00 ef6c00 e65100 ffd180 ffab40 ff9100 ff6d00',
  deepOrange: 'fbe9e7 ffccbc ffab91 ff8a65 ff7043 ff5722 f4511e e64a19 d84315 bf360c ff9e80 ff6e40 ff3d00 dd2c00',
};
/**
 * With ten values each, the index stops at 9, so a key such as `brownA100` doesn't exist. That is
 * why these families stand apart and have their own half of the type below.
 */
const paletteWithoutAccents = {
  brown: 'efebe9 d7ccc8 bcaaa4 a1887f 8d6e63 795548 6d4c41 5d4037 4e342e 3e2723',
  grey: 'fafafa f5f5f5 eeeeee e0e0e0 bdbdbd 9e9e9e 757575 616161 424242 212121',
  blueGrey: 'eceff1 cfd8dc b0bec5 90a4ae 78909c 607d8b 546e7a 455a64 37474f 263238',
};

/**
 * Spells out each family with each of its suffixes, such as `deepOrangeA700` or `grey50`, so that
 * a misspelt shade fails to compile.
 */
type PaletteColors = Record<`${keyof typeof palette}${(typeof shades | typeof accents)[number]}`, string> &
  Record<`${keyof typeof paletteWithoutAccents}${(typeof shades)[number]}`, string>;

/**
 * For `red`, the first value has i = 0 and gives `red50: '#ffebee'`; the last has i = 13 and gives
 * `redA700: '#d50000'`. The cast is needed because `Object.fromEntries` forgets the key names, so
 * the compiler doesn't check the strings: a value too few leaves a typed key undefined, and one
 * too many in a family with accents gets the suffix `undefined`.
 */
const paletteColors = Object.fromEntries(
  Object.entries({ ...palette, ...paletteWithoutAccents }).flatMap(([family, values]) =>
    values.split(' ').map((value, i) => [`${family}${[...shades, ...accents][i]}`, `#${value}`]),
  ),
) as PaletteColors;

/**
 * Must list the same steps as the loop below, which runs i from 0 to 19 and so ends at 95;
 * `white100` is written by hand. Step 5 gives 12.75, rounded to 13, which is `D` in hex and padded
 * to `0D`: `#0DFFFFFF`. Without the padding the text would have seven digits and be no valid
 * colour.
 */
type WhiteStep = 0 | 5 | 10 | 15 | 20 | 25 | 30 | 35 | 40 | 45 | 50 | 55 | 60 | 65 | 70 | 75 | 80 | 85 | 90 | 95;

// Eight digits are read with the opacity last, so these are opaque tints: white0 is cyan. Screens rely on that.
const whiteScale = Object.fromEntries(
  Array.from({ length: 20 }, (_, i) => i * 5).map((step) => [
    `white${step}`,
    `#${Math.round((step * 255) / 100)
      .toString(16)
      .toUpperCase()
      .padStart(2, '0')}FFFFFF`,
  ]),
) as Record<`white${WhiteStep}`, string>;

/**
 * Later entries win, so a key written here would replace a generated one of the same name. Names
 * that look alike are separate colours: `red` is not a shade of the palette's red, and `white5p`
 * is white at half opacity while `white5` is an opaque tint. Numbers outside the shade list, such
 * as `blueGrey350`, belong to entries written by hand.
 */
export const colors = {
  ...paletteColors,
  ...whiteScale,
  white100: '#FFF',
  white5p: 'rgba(255, 255, 255, 0.5)',
  white75p: 'rgba(255, 255, 255, 0.75)',
  primaryColor: '#BC221B',
  colorMain: '#BC221B',
  colorPink: '#BC221B',
  colorf8f8f8: '#f8f8f8',
  redC81: '#c81e2a',
  dashedColor: '#C5CEE0',
  blueLight: '#007AFF',
  white: '#FFF',
  primaryColor90: 'rgba(56, 151, 240, 0.9)',
  secondaryColor: '#535355',
  secondaryColorF4: '#F4F4F4',
  secondaryColorF8F9: '#F8F9FF40',
  colorTextDetail: '#828282',
  textBlack: '#333333',
  textGray: '#767676',
  red: '#F72504',
  green: '#399500',
  backGray: '#E5E5E5',
  gray: '#F0EFF4',
  grayText: '#6F6F6F',
  lightBlack: '#919191',
  blue: '#0047FF',
  color219653: '#219653',
  greenNew: '#3FB44B',
  blueNew: '#2E6782',
  colorABABAB: '#ABABAB',
  grey: '#57606f',
  bgBlue: '#0284fe',
  colorBlack: '#000',
  colorWhite: '#fff',
  transparent: 'transparent',
  colorRed: '#ff0000',
  colorEDF1F7: '#EDF1F7',
  colorRgba151173205: 'rgba(151, 173, 205, 0.2)',
  colorRgba200220250: 'rgba(200, 220, 250, 0.1)',
  color3366FF: '#3366FF',
  color9B51E0: '#9B51E0',
  colorFF8900: '#FF8900',
  backgroundColorNew: '#f9faff',
  grayAB: '#ABABAB',
  whitef3: '#f3f3f3',
  indigo3376EB: '#3376EB',
  textBule: '#8199D7',
  green2F9E44: '#2F9E44',
  green008: '#008000',
  grey1000: '#1C1C1C',
  blueGrey350: '#8B8989',
  blueGrey550: '#828282',
  blueGrey850: '#29272F',
  gray30: 'rgba(112, 112, 112, 0.3)',
  gray50: 'rgba(112, 112, 112, 0.5)',
  gray48: '#4B5563',
  grayba: '#bababa',
  gray82: '#828282',
  gray6B: '#6B6F72',
  grayBAC6DE: '#BAC6DE',
  border: '#f3f5f9',
  borderCE: '#CECECE',
  borderC: '#CCCCCC',
  borderD: '#DDDDDD',
  black30p: 'rgba(0, 0, 0, 0.3)',
  black50p: 'rgba(0, 0, 0, 0.5)',
  black0: '#000000',
  black3: '#333333',
  black9: '#999999',
  redColor: '#A90B00',
  redText: '#C81E2A',
  BG_SUCCESS: '#00875A',
  BG_LINK: '#0052CC',
  BG_WARN: '#FFC400',
  whiteF2: '#F3F5F9',
  white0084: '#0084ff',
  colorRgb1722: 'rgb(177, 224, 252)',
  amber1000: '#ff8d22',
  orange101: '#E19D61',
  grey101: '#F4F4F4',
  blueGrey51: '#FDF2F1',
  blueGrey250: '#c2c2c2',
  blueGrey601: '#494949',
};
