/*
 * Shows a person's research of one academic year in three charts. Year and person load first, then
 * loadStatistics asks for the types and the three sets of numbers at once, and again when the year
 * changes. The types are needed by all charts, so without them the page as a whole counts as not
 * loaded. A missing set of numbers costs just its own section, which then offers a retry.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ChoiceFilter } from '@/common/components/filters/ChoiceFilter';
import { LoadedPage } from '@/common/components/load/Loaded';
import { allOf } from '@/common/components/load/allOf';
import { useLoad } from '@/common/components/load/useLoad';
import { usePerson } from '@/common/components/load/usePerson';
import { TextLabelTCNS } from '@/common/components/rows/TextLabelTCNS';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { ECHART_NCKH_TYPE } from '@/core/constants/research';
import { translate } from '@/core/i18n/translate';
import { rowsOf } from '@/network/calls/answers';
import { dsLoaiHinhNCKH, thongKeGioDiemNCKH, thongKeNCKH } from '@/network/calls/research';

import { BarchartThongKeNCKH } from './BarchartThongKeNCKH';
import { PieChartNCKH } from './PieChartNCKH';
import { useResearchYear } from './useResearchYear';

const { GIO, DIEM } = ECHART_NCKH_TYPE;

/** A year's research in charts: how far the declarations have got, and the hours and points that they brought. */
export default function ThongKeNCKH() {
  // What is left in person is the state of its loading, which the statistics wait for together
  // with the year.
  const { ssoId, ...person } = usePerson({ byId: true });
  const year = useResearchYear();
  const statistics = useLoad(() => loadStatistics(year.value, ssoId), [year.value, ssoId], {
    after: allOf(year, person),
  });
  // One load serves all sections, so a retry in any of them requests the types and all three sets
  // again.
  const retry = () => void statistics.reload();
  return (
    <ScreenFrame title={translate('tavlo:Overview')}>
      <ChoiceFilter choice={year} name={translate('tavlo:School_year')} />
      <LoadedPage of={statistics}>
        {({ types, counts, hours, points }) => (
          <>
            <Section title={translate('tavlo:Product_details')} onRetry={retry}>
              {counts && <BarchartThongKeNCKH data={counts} listLH={types} />}
            </Section>
            <Section title={translate('tavlo:Standard_time_for_scientific_research')} onRetry={retry}>
              {hours && <PieChartNCKH type={GIO} yearId={year.value} listLH={types} thongKeGio={hours} />}
            </Section>
            <Section title={translate('tavlo:Point_of_scientific_work')} onRetry={retry}>
              {points && (
                <PieChartNCKH
                  type={DIEM}
                  yearId={year.value}
                  listLH={types.filter(({ tinhDiem }) => tinhDiem)}
                  thongKeGio={points}
                />
              )}
            </Section>
          </>
        )}
      </LoadedPage>
    </ScreenFrame>
  );
}

/** A chart whose numbers failed says so by itself; without the types none can be drawn. */
async function loadStatistics(yearId: string | undefined, ssoId: string) {
  // Without a year there is nothing to count, and no request goes out.
  if (!yearId) return null;
  // This relies on rowsOf giving nothing for a failed request: a single rejection would make
  // Promise.all reject and take the other charts along.
  const [types, counts, hours, points] = await Promise.all([
    rowsOf(dsLoaiHinhNCKH({ sort: { createdAt: -1 } })),
    rowsOf(thongKeNCKH(yearId, ssoId)),
    rowsOf(thongKeGioDiemNCKH(yearId, ssoId, { mode: GIO })),
    rowsOf(thongKeGioDiemNCKH(yearId, ssoId, { mode: DIEM })),
  ]);
  // The sets go on even if missing, for the sections to judge.
  return types && { types, counts, hours, points };
}

type SectionProps = { title: string; children?: ReactNode; onRetry: () => void };

/**
 * Null or undefined as children means that the numbers are missing. An empty list is truthy, so a
 * year without declarations still gets its chart, which shows the empty notice for counts of [].
 */
const Section = ({ title, children, onRetry }: SectionProps) => (
  <View style={{ gap: 8 }}>
    <TextLabelTCNS label={title} />
    {children ?? <NotLoaded what={title} onRetry={onRetry} />}
  </View>
);
