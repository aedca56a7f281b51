/**
 * Names the font families in one typed table, so that a misspelt key fails to compile.
 */
export const fonts = {
  BeVietnamProThinItalic: 'BeVietnamPro-ThinItalic',
  BeVietnamProLightItalic: 'BeVietnamPro-LightItalic',
  BeVietnamProRegular: 'BeVietnamPro-Regular',
  BeVietnamProItalic: 'BeVietnamPro-Italic',
  BeVietnamProMedium: 'BeVietnamPro-Medium',
  BeVietnamProSemiBold: 'BeVietnamPro-SemiBold',
  BeVietnamProBold: 'BeVietnamPro-Bold',
} as const;
