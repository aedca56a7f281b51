import type { ConductScoringRound } from '@/network/records/conductScores';

/** As in "Đợt 1 (Học kỳ 2 Năm 2026)". */
export const roundName = ({ tenDot, kyHoc }: ConductScoringRound) =>
  tenDot ? `${tenDot} (Học kỳ ${kyHoc?.slice(4) ?? '--'} Năm ${kyHoc?.slice(0, 4) ?? '--'})` : '--';
