/** On phones the system hands the provider's answer over by itself. */
export const takeSignInAnswer = () => false;
