/*
 * Shows one course in parts that come from two places: names, code and credits from the course
 * handed in, aims and outcomes from the syllabus fetched by deCuongId. The course card is drawn
 * without waiting, while the sections below it depend on the load inside Loaded. Pulling the page
 * down reloads the syllabus alone; the card changes only with the props.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { HtmlText } from '@/common/components/html/HtmlText';
import { Loaded } from '@/common/components/load/Loaded';
import { PullToReload } from '@/common/components/load/PullToReload';
import { useLoad } from '@/common/components/load/useLoad';
import { BoxHSNS } from '@/common/components/rows/BoxHSNS';
import { FoldedSection } from '@/common/components/rows/FoldedSection';
import { LabelRows } from '@/common/components/rows/LabelRows';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { translate } from '@/core/i18n/translate';
import { WIDTH } from '@/core/utils/sizing';
import { recordOf } from '@/network/calls/answers';
import { getDeCuongHocPhan } from '@/network/calls/syllabi';
import type { Course } from '@/network/records/classes';
import type { CourseSyllabus } from '@/network/records/syllabi';

/** What the course is, and what it aims at. */
export function DeCuongThongTinChung({ course, deCuongId }: { course?: Course; deCuongId?: string }) {
  // Without a deCuongId nothing is requested: the load resolves to an empty record, so both
  // sections appear with '--' instead of an error. A new id runs the load again.
  const syllabus = useLoad(
    async () => (deCuongId ? recordOf(getDeCuongHocPhan(deCuongId)) : ({} as CourseSyllabus)),
    [deCuongId],
  );
  // The empty object keeps the destructuring from throwing when no course is given. A soTinChi of
  // 0 counts as absent too, while 3 gives '3' followed by the credits label in lower case.
  const { ten, tenTiengAnh, ma, soTinChi } = course ?? {};
  return (
    <PageScroll contentContainerStyle={styles.page} refreshControl={<PullToReload of={syllabus} />}>
      <BoxHSNS title={translate('tavlo:Course_information')}>
        <Card>
          <LabelRows
            missing={translate('tavlo:Chua_cap_nhat')}
            rows={[
              { label: translate('tavlo:Course_name'), value: ten, multiLine: true },
              { label: translate('tavlo:Course_name_en'), value: tenTiengAnh, multiLine: true },
              { label: translate('tavlo:Course_id'), value: ma },
              {
                label: translate('tavlo:Number_of_credits'),
                value: soTinChi ? `${soTinChi} ${translate('tavlo:Credits').toLowerCase()}` : undefined,
              },
            ]}
          />
        </Card>
      </BoxHSNS>
      <Loaded of={syllabus} isEmpty={() => false}>
        {({ mucTieuHocPhan, chuanDauRa }) => (
          <>
            <Section title={translate('tavlo:Target_subject')} html={mucTieuHocPhan} />
            <Section title={translate('tavlo:Chuan_dau_ra')} html={chuanDauRa} />
          </>
        )}
      </Loaded>
    </PageScroll>
  );
}

/**
 * An absent text becomes '--'; trim takes off the blank space round the markup.
 */
const Section = ({ title, html }: { title: string; html?: string }) => (
  <FoldedSection title={title}>
    <HtmlText html={html?.trim() ?? '--'} width={WIDTH(311)} />
  </FoldedSection>
);

// The sections keep their own distance.
const styles = StyleSheet.create({ page: { gap: 0 } });
