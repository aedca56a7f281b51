/** On phones the fonts are part of the build (app.config.ts). */
export const provideFonts = () => {};
