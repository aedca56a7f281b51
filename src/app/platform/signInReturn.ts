/** On phones the system hands the provider's answer over by itself. */
export const takeSignInAnswer = () => false;

/** Phones show the provider's page whenever they are asked to. */
export const inPopup = <Answer>(show: (options: object) => Promise<Answer>) => show({});
