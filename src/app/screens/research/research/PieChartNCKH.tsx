/*
 * Draws a ring of hours or points by type of research, with the total in its middle and a legend
 * below. Both take the same parts, so colours and order agree. A type without a total stays in
 * with the value 0.
 */
import { RingChart } from '@/common/components/charts/RingChart';
import { ECHART_NCKH_TYPE } from '@/core/constants/research';
import { translate } from '@/core/i18n/translate';
import { sum } from '@/core/utils/numbers';
import type { ResearchType } from '@/network/records/forms';
import type { ConversionMode, ResearchConversionTotal } from '@/network/records/research';

import { ChuThich } from './ChuThich';

const colors = ['#008ffb', '#00e396', '#ffb01a', '#ff4560', '#775dd0'] as const;

type Props = { type: ConversionMode; yearId?: string; listLH: ResearchType[]; thongKeGio: ResearchConversionTotal[] };

/** What each type of research brought in hours or points. */
export function PieChartNCKH({ type, yearId, listLH, thongKeGio }: Props) {
  const isHours = type === ECHART_NCKH_TYPE.GIO;
  // Colours go by place in listLH and start over after five: the sixth type, at place 5, gets
  // colour 5 % 5 = 0, the first. In a shorter list the same type can have another colour.
  const parts = listLH.map((kind, place) => ({
    kind,
    label: kind.ten,
    value: thongKeGio.find(({ loaiHinhNckhId }) => loaiHinhNckhId === kind._id)?.gioQuyDoi?.tongGio ?? 0,
    color: colors[place % colors.length]!,
  }));
  const total = sum(parts.map(({ value }) => value));
  return (
    <>
      <RingChart
        label={translate(isHours ? 'tavlo:Standard_time_for_scientific_research' : 'tavlo:Point_of_scientific_work')}
        parts={parts}
      >
        {`${translate(isHours ? 'tavlo:Total_time' : 'tavlo:Total_point')}\n${total}`}
      </RingChart>
      <ChuThich parts={parts} yearId={yearId} />
    </>
  );
}
