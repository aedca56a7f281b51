/** How parts of the app know of each other that don't import one another. */
export const AppGlobals = {
  /** The tabs have been shown since the app started. */
  isOpened: false,
  /** The tab shell's answer to the back key: leave the app from the first tab, else go to it. */
  goToFirstTab: () => {},
  /** How many students' attendance is still being sent: signing out would lose it. */
  countUnsentMarks: () => 0,
};
