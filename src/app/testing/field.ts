/** Finds a control by the name of its field. Phones then say that it is required, or what is wrong. */
export const field = (name: string) => new RegExp(`^${name.replace(/\W/g, '\\$&')}(,|$)`);
