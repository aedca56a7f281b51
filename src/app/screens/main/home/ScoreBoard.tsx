/*
 * Shows the student's cumulative average on a scale of 4 as a small pill that leads to the study
 * results. Loading takes two calls in a row, since the second needs the code of the major from the
 * first.
 */
import { StyleSheet } from 'react-native';

import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { ThemeResources } from '@/core/theme/resources';
import { getKhoaNganh, getThongTinSinhVien } from '@/network/calls/results';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

import { PaleSkeleton } from './PaleSkeleton';
import { useSection } from './refresh';

/** The student's average so far. */
export function ScoreBoard() {
  const { data: average, isLoading } = useSection(loadAverage);
  // The placeholder is only for the first wait; an average that is already there stays visible
  // during a reload. Loading that ends without one shows "--".
  if (isLoading && average === undefined) return <PaleSkeleton {...PILL} rounded="full" />;
  return (
    <Pressable
      style={styles.pill}
      hitSlop={10}
      accessibilityLabel={`Điểm trung bình tích luỹ: ${average ?? '--'}/4`}
      onPress={() => navigateScreen(APP_SCREEN.KETQUAHOCTAPMAIN)}
    >
      <Text fontSize="xs" fontWeight="600" color="primary.500" numberOfLines={1}>
        {average ?? '--'}
        <Text color={ThemeResources.colors.grayText} fontWeight="400">
          /4
        </Text>
      </Text>
    </Pressable>
  );
}

/**
 * A missing answer or major in the first call doesn't stop the second, which then gets an empty
 * code.
 */
async function loadAverage() {
  const major = (await getKhoaNganh())?.data?.data?.khoaNganhChinh?.ma ?? '';
  return (await getThongTinSinhVien(major))?.kqhtHocKy?.trungBinhTichLuyToanKhoaThang4;
}

/**
 * Shared by the placeholder and the pill. For the pill it is a minimum, so larger text can widen
 * it.
 */
const PILL = { width: 48, height: 22 };
const styles = StyleSheet.create({
  pill: {
    minWidth: PILL.width,
    minHeight: PILL.height,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: PILL.height / 2,
    backgroundColor: ThemeResources.colors.white,
  },
});
