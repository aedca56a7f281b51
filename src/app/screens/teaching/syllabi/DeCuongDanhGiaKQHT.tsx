/*
 * Loads the forms of assessment and the syllabus, has weightRows join them into named weights, and
 * shows these as percentages in one card.
 */
import { Card } from '@/common/components/cards/Card';
import { LoadedPage } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { BoxHSNS } from '@/common/components/rows/BoxHSNS';
import { LabelRows } from '@/common/components/rows/LabelRows';
import { translate } from '@/core/i18n/translate';
import { recordOf, rowsOf } from '@/network/calls/answers';
import { getDeCuongHocPhan, getHinhThucDanhGia } from '@/network/calls/syllabi';

import { weightRows } from './weightRows';

/** How much each part counts for the grade. */
export function DeCuongDanhGiaKQHT({ deCuongId }: { deCuongId: string }) {
  const weights = useLoad(async () => {
    // Neither request needs the other's answer, so both run at once.
    const [forms, syllabus] = await Promise.all([rowsOf(getHinhThucDanhGia()), recordOf(getDeCuongHocPhan(deCuongId))]);
    // Without forms, or with an undefined syllabus, there is no result to show. A null syllabus
    // goes on as an empty record, and an empty array of forms passes too.
    return forms && syllabus !== undefined ? weightRows(forms, syllabus ?? {}) : undefined;
  }, [deCuongId]);
  return (
    <LoadedPage of={weights}>
      {(rows) => (
        <BoxHSNS title={translate('tavlo:Course_percentage')}>
          <Card>
            <LabelRows rows={rows.map(({ name, weight }) => ({ label: name, value: `${weight}%` }))} />
          </Card>
        </BoxHSNS>
      )}
    </LoadedPage>
  );
}
