import type { Awaited } from './useLoad';

/** Several loads or choices for which another waits, such as a semester and a major. */
export const allOf = (...parts: readonly Awaited[]): Awaited => ({
  isLoading: parts.some(({ isLoading }) => isLoading),
  hasFailed: parts.some(({ hasFailed }) => hasFailed),
  reason: parts.find(({ hasFailed }) => hasFailed)?.reason,
  reload: async () => {
    await Promise.all(parts.filter(({ hasFailed }) => hasFailed).map(({ reload }) => reload()));
  },
});

/** For what does without a load that has failed, but would rather have it. */
export const evenWithout = (part: Awaited): Awaited => ({ ...part, hasFailed: false });
