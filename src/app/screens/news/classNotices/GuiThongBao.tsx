/*
 * Chooses between two views by the `Account` param. With `isCanBo` set, a band with the sender's
 * details stands above two tabs, the second of which lists what that person sent; otherwise the
 * screen lists what the class received. The class and its kind are passed on to either list, which
 * does its own loading. The signed-in account isn't looked up here, so a caller that leaves
 * `Account` out gets the students' view even for staff.
 */
import { StyleSheet, View } from 'react-native';

import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import type { Account } from '@/core/store/types';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Text } from '@/platform/kit/Text';
import { Picture } from '@/platform/Picture';

import { ThongBaoDaGui } from './ThongBaoDaGui';
import { type OlderClass, ThongBaoSVNhan } from './ThongBaoSVNhan';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    GUITHONGBAO: {
      item?: OlderClass['itemLopHC'];
      loaiLop?: OlderClass['loaiLop'];
      /** The signed-in person. Only with one of the staff does the screen show what they sent. */
      Account?: Sender;
    };
  }
}

type Sender = Pick<Account, '_id' | 'isCanBo' | 'hoTen' | 'soDienThoai'> & { chucVu?: string };

/** The notices of a class in the older class service: those that its lecturer sent, or those that its students got. */
export default function GuiThongBao({ route: { params } }: ScreenProps<'GUITHONGBAO'>) {
  // Both class params may be missing: the class then has an empty id, and an undefined `loaiLop`
  // takes the lists down their branch for kinds other than `LOP_HC`.
  const { item = { id: '' }, loaiLop, Account: sender } = params;
  return (
    <ScreenFrame title={translate('tavlo:Notice_t')}>
      {sender?.isCanBo ? (
        <>
          <HeaderBelow sender={sender} />
          <TabbarCustome
            tabs={[
              { title: translate('tavlo:Create_notice'), page: <TaoThongBao /> },
              {
                title: 'Thông báo đã gửi',
                page: <ThongBaoDaGui itemLopHC={item} loaiLop={loaiLop} senderId={sender._id} />,
              },
            ]}
          />
        </>
      ) : (
        <ThongBaoSVNhan itemLopHC={item} loaiLop={loaiLop} />
      )}
    </ScreenFrame>
  );
}

/** Empty: the older service takes no new notices. */
const TaoThongBao = () => <PageScroll keyboardShouldPersistTaps="never" />;

/**
 * An empty or missing phone number ends up as the "missing" text. `spaced` breaks the first run of
 * seven digits after the fourth and the seventh; its `trim` removes the space left over when
 * nothing follows, so '0912345' gives '0912 345'.
 */
function HeaderBelow({ sender: { chucVu, hoTen, soDienThoai } }: { sender: Sender }) {
  const missing = translate('tavlo:Null_t');
  // The fallback is applied before `chucVu` is put in front, so someone with 'TS' but no name
  // reads as 'TS. ' and the "missing" text.
  const name = hoTen || missing;
  return (
    <View style={styles.band}>
      <View style={styles.texts}>
        <Text fontWeight="500">{`${translate('tavlo:Teacher')}: ${chucVu ? `${chucVu}. ${name}` : name}`}</Text>
        <Text color="gray.600">{`${translate('tavlo:Phone_number')}: ${spaced(soDienThoai) || missing}`}</Text>
      </View>
      <Picture source={ThemeResources.images.logoApp} style={styles.logo} />
    </View>
  );
}

/** As people read phone numbers out: "0912 345 678". */
const spaced = (phone?: string | null) => phone?.replace(/(\d{4})(\d{3})/, '$1 $2 ').trim();

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WIDTH(12),
    paddingHorizontal: WIDTH(16),
    paddingVertical: HEIGHT(12),
    backgroundColor: ThemeResources.colors.white,
  },
  texts: { flex: 1, gap: 4 },
  logo: { width: WIDTH(48), height: WIDTH(48) },
});
