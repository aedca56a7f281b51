/** On phones the system hands the provider's answer over by itself. */
export const takeSignInAnswer = () => false;

/**
 * Shows the provider's page on top of the app. Android would list it beside the app among the recent apps. Whoever opened
 * the app there before they finished would sign in for nothing: the app takes the page for closed.
 */
export const onTop = <Answer>(show: (options: object) => Promise<Answer>) => show({ createTask: false });
