import { readDate } from '@/core/utils/dateText';
import { addDays, type Day } from '@/core/utils/days';

export type VisitFilter = {
  from: Day;
  to: Day;
  /** "Sáng" or "Chiều"; none for the whole day. */
  part?: string;
};

/** The days from their first to their last moment by the phone's clock. */
export const conditionOf = ({ from, to, part }: VisitFilter) => ({
  ...(part && { buoi: part }),
  createdAt: {
    $lte: new Date(readDate(addDays(to, 1))!.getTime() - 1).toISOString(),
    $gte: readDate(from)!.toISOString(),
  },
});
