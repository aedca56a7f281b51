/** How parts of the app know of each other that don't import one another. */
export const AppGlobals = {
  /** The tabs have been shown since the app started. */
  isOpened: false,
  /** The tab shell's answer to the back key: leave the app from the first tab, else go to it. */
  goToFirstTab: () => {},
  /** The students whose attendance is still being sent, which ends with the session. */
  countUnsentMarks: () => 0,
};
