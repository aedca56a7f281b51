/*
 * Pages through grade inquiries for the semester and course named in the route, and shows each as
 * a card coloured by whether it has been answered.
 */
import { ListCard } from '@/common/components/cards/ListCard';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { rowsOf } from '@/network/calls/answers';
import { getThacMacDiem } from '@/network/calls/results';
import type { CreditClass } from '@/network/records/classes';
import type { GradeInquiry } from '@/network/records/results';

/**
 * Merges this screen's parameters into the shared interface, from which ScreenProps takes the type
 * of the route.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THACMACDIEMLTC: { itemLopTC?: CreditClass; idKyHoc?: string };
  }
}

/** What a student has asked about the grades of a course. */
export default function ThacMacDiemLTC({ route: { params } }: ScreenProps<'THACMACDIEMLTC'>) {
  const { idKyHoc: kyHocId, itemLopTC } = params;
  // Only the first id counts; a class without ids leaves the course undefined in the condition.
  const hocPhanId = itemLopTC?.mon_hoc_ids?.[0];
  const inquiries = usePagedList(
    (page, limit) => rowsOf(getThacMacDiem({ page, limit, condition: { kyHocId, hocPhanId } })),
    [kyHocId, hocPhanId],
  );
  return (
    <ScreenFrame title="Thắc mắc điểm">
      <PagedList list={inquiries} renderItem={({ item }) => <ItemThacMacDiem data={item} />} />
    </ScreenFrame>
  );
}

/**
 * A code such as "20231" shows as "2023-1". Slicing an empty code gives '', which only ||
 * replaces, while a fifth character that isn't there is undefined.
 */
function ItemThacMacDiem({ data: { tenHocPhan, maKyHoc, daDuyet } }: { data: GradeInquiry }) {
  const missing = translate('tavlo:Chua_cap_nhat');
  return (
    <ListCard
      status={
        daDuyet
          ? { text: translate('tavlo:Ans'), scheme: 'green' }
          : { text: translate('tavlo:Not_ans'), scheme: 'red' }
      }
      title={tenHocPhan || missing}
      lines={[['Học kỳ', `${maKyHoc?.slice(0, 4) || missing}-${maKyHoc?.[4] ?? missing}`]]}
    />
  );
}
