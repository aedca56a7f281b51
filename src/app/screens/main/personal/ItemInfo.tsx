/*
 * Draws the head of the personal tab: a banner, and a card that overlaps its lower edge with the
 * photo, name, code and one line of detail. `identityOf` chooses the code and detail by the
 * account's role. The reminder about the face photo decides for itself whether to appear.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CONG_TAVLO } from '@/core/constants/signIn';
import { translate } from '@/core/i18n/translate';
import { displayName } from '@/core/store/displayName';
import type { Account } from '@/core/store/types';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Heading, Text } from '@/platform/kit/Text';
import { Picture } from '@/platform/Picture';

import { Avatar } from './Avatar';
import { FaceReminder } from './FaceReminder';

/** Who is signed in: photo, name, code, and class or position. */
export function ItemInfo({ account }: { account: Account | null }) {
  // Added to the banner's height, so that the picture also fills the strip behind the status bar.
  const { top } = useSafeAreaInsets();
  const { code, detail } = identityOf(account);
  return (
    <View>
      <Picture
        source={ThemeResources.images.bgLogo}
        resizeMode="stretch"
        style={[styles.banner, { height: BANNER + top }]}
      />
      <View style={styles.card}>
        <Avatar account={account} label="Ảnh đại diện" style={styles.photo} />
        <Heading fontSize="lg" color="black" style={styles.centred}>
          {displayName(account)}
        </Heading>
        <Text fontWeight="500" color={colors.primaryColor}>
          {code}
        </Text>
        <Text color={colors.grayText} style={styles.centred}>
          {detail}
        </Text>
        <FaceReminder account={account} color={colors.primaryColor} style={styles.centred} />
      </View>
    </View>
  );
}

/**
 * The student portal's role gives the student code and the first class in the list. Any other
 * role, and a null account, takes the staff branch, so no account gives "--" and "Chức vụ: --".
 */
function identityOf(account: Account | null) {
  const [code, label, value] =
    account?.vai_tro === CONG_TAVLO.CONG_HOC_VIEN
      ? [account.ma, translate('tavlo:Class'), account.lopHanhChinhList?.[0]?.ten]
      : [account?.maCanBo, 'Chức vụ', account?.donViViTri?.tenChucVu];
  return { code: code || '--', detail: `${label}: ${value || '--'}` };
}

const { colors, themes } = ThemeResources;
const BANNER = HEIGHT(141);
/**
 * Has to match the size at which `Avatar` draws its photo, since the offset below is half of it.
 */
const PHOTO = WIDTH(100);

/**
 * The photo's centre lies on the banner's lower edge. The card starts HEIGHT(24) above that edge
 * and pads by WIDTH(16); the photo's top margin cancels both and then lifts it by half its height.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', backgroundColor: colors.colorMain },
  card: {
    alignItems: 'center',
    gap: 4,
    marginTop: -HEIGHT(24),
    marginHorizontal: WIDTH(16),
    padding: WIDTH(16),
    borderRadius: WIDTH(12),
    backgroundColor: colors.white,
    ...themes.shadowOffset,
  },
  photo: { marginTop: -PHOTO / 2 - WIDTH(16) + HEIGHT(24), marginBottom: 8 },
  centred: { textAlign: 'center' },
});
