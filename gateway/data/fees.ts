import type { Person } from './people';

/** Whether the fees of the running semester are still to be paid. */
export const owes = ({ study }: Person) => study?.owes ?? false;
