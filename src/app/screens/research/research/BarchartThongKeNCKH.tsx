/*
 * Draws one stacked bar per type of research, split by the state of its declarations. The type's
 * name is looked up in listLH by id, and a state without a count adds 0 to the bar.
 */
import { BarChart } from '@/common/components/charts/BarChart';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { ETrangThaiSanPham, MapKeyColorTrangThaiSanPham } from '@/core/constants/research';
import { translate } from '@/core/i18n/translate';
import type { ResearchType } from '@/network/records/forms';
import type { ResearchTypeStatusCount } from '@/network/records/research';

const { CHUA_TIEP_NHAN, CHINH_SUA_LAI, DA_CHINH_SUA_LAI, DUYET, KHONG_DUYET } = ETrangThaiSanPham;
/** From the bottom of a bar upwards. */
const states = [CHUA_TIEP_NHAN, CHINH_SUA_LAI, DA_CHINH_SUA_LAI, DUYET, KHONG_DUYET];
/**
 * The bars' values are mapped from the same states, so the second value gets the second colour.
 * Reorder states, never one of the two alone.
 */
const series = states.map((state) => ({ label: state, color: MapKeyColorTrangThaiSanPham[state]! }));

type Props = { data: ResearchTypeStatusCount[]; listLH: ResearchType[] };

/** How many declarations of each type are in which state. */
export function BarchartThongKeNCKH({ data, listLH }: Props) {
  if (!data.length) return <ItemTrong />;
  return (
    <BarChart
      label={translate('tavlo:Product_details')}
      series={series}
      bars={data.map((counts) => ({
        label: listLH.find(({ _id }) => _id === counts._id)?.ten,
        values: states.map((state) => counts[state] ?? 0),
      }))}
    />
  );
}
