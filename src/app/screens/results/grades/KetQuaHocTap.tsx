/*
 * Loads a student's grade record for one class together with the assessment forms, and shows
 * component scores, final exam and totals in three sections. Without an answer for the record
 * there is no page, while absent forms only add a notice with a retry below the first section.
 * Values that are missing show as "--" throughout.
 */
import { Card } from '@/common/components/cards/Card';
import { knownOf, scoreRows } from '@/common/components/courses/scoreRows';
import { LoadedPage } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { BoxHSNS } from '@/common/components/rows/BoxHSNS';
import { type LabelRow, LabelRows } from '@/common/components/rows/LabelRows';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { getBookmarkColorByGrade } from '@/core/utils/grades';
import { recordIfAny, rowsOf } from '@/network/calls/answers';
import { getDiemMotMonCuThe } from '@/network/calls/results';
import { getHinhThucDanhGia } from '@/network/calls/syllabi';
import { Text } from '@/platform/kit/Text';

/** A student's grades in one class. */
export default function KetQuaHocTap({ route: { params } }: ScreenProps<'KETQUAHOCTAP'>) {
  const load = useLoad(async () => {
    // Neither request needs the other's answer, so they run side by side.
    const [record, forms] = await Promise.all([
      recordIfAny(getDiemMotMonCuThe(params.infoClass._id ?? 0)),
      rowsOf(getHinhThucDanhGia()),
    ]);
    // Only an undefined record leaves the load without data. One that is null or lacks diemHpSvHk
    // still goes through knownOf, and the forms may be undefined in the result.
    return record === undefined ? undefined : { grades: knownOf(record?.diemHpSvHk), forms };
  }, [params.infoClass._id]);
  // The grades go to scoreRows twice because the record serves for the weights as well as for the
  // scores. The first exam is labelled as such only when there is a second one.
  return (
    <ScreenFrame title={translate('tavlo:Grade')}>
      <LoadedPage of={load}>
        {({ grades, forms }) => (
          <>
            <Section
              title={translate('tavlo:Diem_thanh_phan_DKDT')}
              rows={[
                ...scoreRows(forms ?? [], grades, grades).map(({ name, weight, score }) => ({
                  label: `${name} (${weight}%)`,
                  value: score,
                })),
                { label: translate('tavlo:Dieu_kien_du_thi'), value: grades.trangThaiThi },
              ]}
            />
            {!forms && <NotLoaded what="Điểm thành phần" onRetry={load.reload} />}
            <Section
              title={translate('tavlo:Diem_thi_ket_thuc_HP')}
              rows={[
                { label: translate(grades.diemThi2 ? 'tavlo:Point_1' : 'tavlo:Point'), value: grades.diemThi1 },
                { label: translate('tavlo:Point_2'), value: grades.diemThi2, nullItem: !grades.diemThi2 },
                { label: translate('tavlo:Diem_cuoi'), value: grades.diemKthp },
              ]}
            />
            <Section
              title={translate('tavlo:Diem_tong_ket')}
              rows={[
                { label: translate('tavlo:Diem_he_10'), value: <Total value={grades.diemTongKet} /> },
                { label: translate('tavlo:Diem_he_4'), value: <Total value={grades.diemThang4} /> },
                {
                  label: translate('tavlo:Diem_chu'),
                  value: (
                    <Total
                      value={grades.diemChu || undefined}
                      color={grades.diemChu ? getBookmarkColorByGrade(grades.diemChu) : undefined}
                    />
                  ),
                },
              ]}
            />
          </>
        )}
      </LoadedPage>
    </ScreenFrame>
  );
}

/**
 * The placeholder here covers plain values only. A Total reaches LabelRows as an element, so it
 * has to put in its own.
 */
const Section = ({ title, rows }: { title: string; rows: LabelRow[] }) => (
  <BoxHSNS title={title}>
    <Card>
      <LabelRows missing="--" rows={rows} />
    </Card>
  </BoxHSNS>
);

/**
 * Only null and undefined give the placeholder, so a real 0 stays visible. An empty letter grade
 * would show as nothing, which is why the caller turns it into undefined.
 */
const Total = ({ value, color = 'primary.500' }: { value?: number | string; color?: string }) => (
  <Text fontWeight="600" color={color}>
    {value ?? '--'}
  </Text>
);
