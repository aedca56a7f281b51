/*
 * Draws the line of the home page that says who is signed in: photo, name, and a position or code
 * beneath. While `loading` is true a skeleton stands in for the photo and both texts, and the real
 * ones follow once it turns false. The score board doesn't wait for `loading`; it depends on the
 * staff mark alone. The code line has its own answer for a null account, worked out in
 * `codeOrPosition`.
 */
import { StyleSheet, View } from 'react-native';

import { CONG_TAVLO } from '@/core/constants/signIn';
import { translate } from '@/core/i18n/translate';
import { displayName } from '@/core/store/displayName';
import type { Account } from '@/core/store/types';
import { ThemeResources } from '@/core/theme/resources';
import { Text } from '@/platform/kit/Text';

import { Avatar } from '../personal/Avatar';
import { PaleSkeleton } from './PaleSkeleton';
import { ScoreBoard } from './ScoreBoard';

type Props = { account: Account | null; loading: boolean };

export function ViewInfo({ account, loading }: Props) {
  // Undefined while there is no account, so the score board is drawn then too, as for a student.
  const isStaff = account?.isGiaoVien;
  return (
    <View style={styles.info}>
      {loading ? (
        <PaleSkeleton width={AVATAR} height={AVATAR} rounded="full" />
      ) : (
        <Avatar account={account} label="Ảnh đại diện" photoStyle={styles.avatar} />
      )}
      <View style={styles.lines}>
        <View style={styles.firstLine}>
          {loading ? (
            <PaleSkeleton width={140} height={16} rounded="sm" />
          ) : (
            <Text fontSize="md" fontWeight="600" color="white" style={styles.name}>
              {displayName(account)}
            </Text>
          )}
          {!isStaff && <ScoreBoard />}
        </View>
        {loading ? (
          <PaleSkeleton width={90} height={12} rounded="sm" />
        ) : (
          <Text fontSize="xs" color="white" numberOfLines={3}>
            {codeOrPosition(account)}
          </Text>
        )}
      </View>
    </View>
  );
}

/** Staff are known by their position, everybody else by the student code, which is their sign-in name. */
function codeOrPosition(account: Account | null) {
  // Needs both a role other than the student portal's and a position that isn't empty; staff
  // without a position get the MSV line. The username "sv001" gives "MSV: SV001", and a null
  // account gives "MSV: --".
  const position = account?.donViViTri?.tenChucVu;
  return account?.vai_tro !== CONG_TAVLO.CONG_HOC_VIEN && position
    ? `${translate('tavlo:Position')}: ${position}`
    : `MSV: ${account?.username?.toUpperCase() || '--'}`;
}

/**
 * The skeleton and the photo share this size, so nothing shifts when one replaces the other.
 */
const AVATAR = 48;
const styles = StyleSheet.create({
  info: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    borderColor: ThemeResources.colors.white,
  },
  lines: { flex: 1, gap: 2 },
  firstLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, maxWidth: 200 },
});
