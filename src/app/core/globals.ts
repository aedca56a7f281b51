/** How the tab shell and the root component know of each other. */
export const AppGlobals = {
  /** The tabs have been shown since the app started. */
  isOpened: false,
  /** The tab shell's answer to the back key: leave the app from the first tab, else go to it. */
  goToFirstTab: () => {},
};
