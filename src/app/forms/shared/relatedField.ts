/** Whether a controlling field's value is one of those under which another field shows. */
export function isWanted(wanted: unknown, value: unknown) {
  const holds = (one: unknown) => (Array.isArray(wanted) ? wanted.includes(one) : hasText(wanted, one));
  return value === wanted || holds(value) || (Array.isArray(value) && value.some(holds));
}

/** Several choices may be written as one text. What is empty is in none of them. */
const hasText = (wanted: unknown, one: unknown) =>
  typeof wanted === 'string' &&
  /string|number|boolean/.test(typeof one) &&
  one !== '' &&
  wanted.includes(`${one as string}`);
