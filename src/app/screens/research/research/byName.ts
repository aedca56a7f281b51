import type { ResearchType } from '@/network/records/forms';

/** By code unit, as the portal's other clients list them: Đ comes after Z. */
export function byName(a: ResearchType, b: ResearchType) {
  const [first, second] = [a, b].map(({ ten }) => (ten ?? '').toLowerCase()) as [string, string];
  return first < second ? -1 : Number(first > second);
}
