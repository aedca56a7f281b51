/*
 * Puts two tabs about a student's courses into one frame: what was taken so far and what the
 * programme holds. The majors and the forms of assessment are loaded here once and handed to both
 * tabs, so the two pages work with the same chosen major.
 */
import { MajorFrame } from '@/common/components/courses/MajorFrame';
import { useMajors } from '@/common/components/courses/useMajors';
import { useLoad } from '@/common/components/load/useLoad';
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import { translate } from '@/core/i18n/translate';
import { rowsOf } from '@/network/calls/answers';
import { getHinhThucDanhGia } from '@/network/calls/syllabi';

import { ChuongTrinhKhung } from './ChuongTrinhKhung';
import { TienTrinhThucTe } from './TienTrinhThucTe';

/** How far a student has come, and all that the programme holds. */
export default function TienTrinhHocTap() {
  const majors = useMajors();
  // The empty dependency list fits a request that takes nothing from the chosen major.
  const forms = useLoad(() => rowsOf(getHinhThucDanhGia()), []);
  return (
    <MajorFrame title={translate('tavlo:Learning_process')} majors={majors}>
      <TabbarCustome
        tabs={[
          { title: translate('tavlo:Actual_progress'), page: <TienTrinhThucTe majors={majors} forms={forms} /> },
          { title: translate('tavlo:Education_program'), page: <ChuongTrinhKhung majors={majors} forms={forms} /> },
        ]}
      />
    </MajorFrame>
  );
}
