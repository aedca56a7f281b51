/** Only a browser can have the app open several times. */
export const inOneTab = <T>(_name: string, work: () => Promise<T>): Promise<T> => work();
