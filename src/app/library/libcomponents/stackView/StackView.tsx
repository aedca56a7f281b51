/** Holds a place for whatever is to come: takes any properties and draws nothing. */
export const StackView = (_props: Record<string, unknown>) => null;
