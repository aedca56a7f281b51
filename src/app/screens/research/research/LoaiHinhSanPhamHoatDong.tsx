/*
 * Lists the types of research that can be declared, numbered from 1, and leads from a type to its
 * declarations. The title of the menu's row is both the heading and the condition of the request;
 * a new title loads the types again.
 */
import { Card } from '@/common/components/cards/Card';
import { PagedList } from '@/common/components/list/PagedList';
import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { rowsOf } from '@/network/calls/answers';
import { dsLoaiHinhNCKH } from '@/network/calls/research';
import { Text } from '@/platform/kit/Text';

import { byName } from './byName';

/** The types of research products or activities that can be declared. */
export default function LoaiHinhSanPhamHoatDong({ route: { params } }: ScreenProps<'SANPHAMHOATDONG'>) {
  const loai = params.item?.title;
  const types = useLoad(async () => {
    const rows = await rowsOf(dsLoaiHinhNCKH({ condition: { loai }, sort: { createdAt: -1 } }));
    // The sort is stable, so types that byName ranks equal stay in the order of the request,
    // newest first. A missing answer is passed on as it is, not turned into an empty list.
    return rows?.sort(byName);
  }, [loai]);
  return (
    <ScreenFrame title={loai || translate('tavlo:Scientific_and_technological_results')}>
      <PagedList
        list={types}
        renderItem={({ item, index }) => (
          <Card onPress={() => navigateScreen(APP_SCREEN.DANHSACHKHAIBAONCKH, { dataLoaiHinh: item })}>
            <Text>
              {index + 1}: {item.ten}
            </Text>
          </Card>
        )}
      />
    </ScreenFrame>
  );
}
