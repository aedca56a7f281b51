/** One choice of a picker: the text that it shows and the value that it reports. */
export type OptionItem = { label: string; value: string | number; isDisabled?: boolean };

/** Choices whose text is also their value. */
export const textOptions = (texts: readonly string[]): OptionItem[] =>
  texts.map((text) => ({ label: text, value: text }));
