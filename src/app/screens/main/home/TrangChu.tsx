import { useState } from 'react';
import { Animated, Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { selectAppConfig } from '@/core/store/selectors';
import { ThemeResources } from '@/core/theme/resources';
import { RefreshControl } from '@/platform/RefreshControl';

import { TimKiem } from '../../search/TimKiem';
import { ChucNangPB } from './ChucNangPB';
import { HeaderHome } from './HeaderHome';
import { LichV2 } from './LichV2';
import { ModalBirthday } from './ModalBirthday';
import { Reloads, useRefresh } from './refresh';
import { SectionDivider } from './SectionDivider';
import { useBirthday } from './useBirthday';
import { ViewSwiperTinTuc } from './ViewSwiperTinTuc';

type Props = {
  onChangeIndex: (index: number) => void;
  /** The account is being brought up to date. */
  loading: boolean;
};

export function TrangChu({ onChangeIndex, loading }: Props) {
  const { account } = useSelector(selectAppConfig);
  const { top } = useSafeAreaInsets();
  const { reloads, isRefreshing, refresh } = useRefresh();
  // At rest the picture reaches up to the edge. Once it moves, nothing may show behind the status bar's texts.
  const [scrolled] = useState(() => new Animated.Value(0));
  const coverage = scrolled.interpolate({ inputRange: [0, 16], outputRange: [0, 1], extrapolate: 'clamp' });
  const birthday = useBirthday(account, loading);

  return (
    <View style={styles.page}>
      <ModalBirthday account={account} modalVisible={birthday.isOpen} onClose={birthday.close} />
      <Reloads value={reloads}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], { useNativeDriver: false })}
          contentContainerStyle={styles.content}
          refreshControl={
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={() => void refresh()}
              tintColor="white"
              progressViewOffset={top}
            />
          }
        >
          <View style={styles.top}>
            <Image source={ThemeResources.images.bgHomeSecond} resizeMode="stretch" style={styles.background} />
            <HeaderHome account={account} loading={loading} />
            <TimKiem />
          </View>
          <LichV2 />
          <ChucNangPB onChangeIndex={onChangeIndex} />
          <SectionDivider />
          <ViewSwiperTinTuc />
        </ScrollView>
      </Reloads>
      <Animated.View style={[styles.underStatusBar, { height: top, opacity: coverage }]} />
    </View>
  );
}

const { colors } = ThemeResources;
const styles = StyleSheet.create({
  // Seen above the content while it is pulled down.
  page: { flex: 1, backgroundColor: colors.primaryColor },
  content: { flexGrow: 1, paddingBottom: 115, backgroundColor: colors.backgroundColorNew },
  top: { paddingBottom: 28, marginBottom: 16 },
  // The picture's red field ends where the top does, however many lines the name takes.
  background: { position: 'absolute', top: 0, left: 0, width: '100%', height: `${(812 / 184) * 100}%` },
  underStatusBar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors.primaryColor },
});
