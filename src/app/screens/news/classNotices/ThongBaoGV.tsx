/*
 * Shows the notices of a class page by page and opens the pressed one from the record already in
 * the list. The role of the signed-in account decides whether there is an add button. It leads to
 * the form for a new notice and hands over `notices.renew`, so that a sent notice brings this list
 * up to date.
 */
import { AddPlus, endsAboveAddPlus } from '@/common/components/buttons/AddPlus';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { LOAI_LOP } from '@/core/constants/classes';
import { CONG_TAVLO } from '@/core/constants/signIn';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';
import { rowsOf } from '@/network/calls/answers';
import { getThongbaoLHC, getThongBaoLTC } from '@/network/calls/classNotices';

import { ItemTab } from '../notifications/ItemTab';

/** What a class was told. Staff write new notices from here. */
export default function ThongBaoGV({ route: { params } }: ScreenProps<'THONGBAOGV'>) {
  const { loaiLop, infoClass } = params;
  // Without an account, or with another role, this is false: the button is hidden and the list
  // gets no extra room for it at its end.
  const canWrite = useAccount().account?.role === CONG_TAVLO.CONG_CAN_BO;
  // Either one is an imported function and so keeps its identity between renders. That makes the
  // choice fit to be a dependency below, where it changes only with the kind of class.
  const getNotices = loaiLop === LOAI_LOP.LOP_HC ? getThongbaoLHC : getThongBaoLTC;
  const notices = usePagedList(
    (page, limit) => rowsOf(getNotices(infoClass?._id ?? '', { page, limit, condition: {} })),
    [getNotices, infoClass?._id],
  );
  return (
    <ScreenFrame title={translate('tavlo:Notice_t')}>
      <PagedList
        list={notices}
        contentContainerStyle={canWrite && endsAboveAddPlus}
        renderItem={({ item }) => (
          <ItemTab itemTab={item} onReadNoti={() => navigateScreen(APP_SCREEN.CHITIETTHONGBAO, { item })} />
        )}
      />
      <AddPlus
        visible={canWrite}
        label={translate('tavlo:Create_notice')}
        onAdd={() =>
          navigateScreen(APP_SCREEN.TAOTHONGBAOGIANGVIEN, {
            itemLopHC: infoClass,
            loaiLop,
            refreshData: notices.renew,
          })
        }
      />
    </ScreenFrame>
  );
}
