/** How parts of the app know of each other that don't import one another. */
export const AppGlobals = {
  /** The tabs have been shown since the app started. */
  isOpened: false,
  /** The tab shell's answer to the back key: leave the app from the first tab, else go to it. */
  goToFirstTab: () => {},
  /** How many students' attendance is still being sent: signing out would lose it. */
  countUnsentMarks: () => 0,
};

/** What the end of the session loses, in a line above what is told or asked of it. */
export function lostMarks() {
  const count = AppGlobals.countUnsentMarks();
  return count ? `Điểm danh của ${count} sinh viên chưa gửi xong và sẽ mất.\n` : '';
}
