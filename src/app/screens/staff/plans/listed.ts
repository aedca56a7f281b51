/** The names of units or people in one text. */
export const listed = (names: (string | undefined)[] = []) => names.map((name) => name || '--').join(', ');
