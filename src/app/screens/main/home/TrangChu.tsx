/*
 * Puts the home tab together: header and search over a picture, then calendar, functions and news.
 * The account is read once here and passed to the header and the birthday greeting, while pulling
 * down runs the refresh whose reloads are shared with everything inside the scroll view. Calendar,
 * functions and news each stand in an error boundary of their own.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ErrorBoundary } from '@/common/components/screen/ErrorBoundary';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { translate } from '@/core/i18n/translate';
import { useAccount } from '@/core/store/useAccount';
import { ThemeResources } from '@/core/theme/resources';
import { RefreshControl } from '@/platform/RefreshControl';

import { TimKiem } from './TimKiem';
import { TabScroll } from '../TabScroll';
import { ChucNangPB } from './ChucNangPB';
import { HeaderHome } from './HeaderHome';
import { LichV2 } from './LichV2';
import { ModalBirthday } from './ModalBirthday';
import { Reloads, useRefresh } from './refresh';
import { SectionDivider } from './SectionDivider';
import { useBirthday } from './useBirthday';
import { ViewSwiperTinTuc } from './ViewSwiperTinTuc';

type Props = {
  /**
   * Takes a number from TAB_MAIN. The grid of functions calls it to open the utilities.
   */
  onChangeIndex: (index: number) => void;
  /** The account is being brought up to date. */
  loading: boolean;
};

export function TrangChu({ onChangeIndex, loading }: Props) {
  const { account } = useAccount();
  // Moves the refresh spinner down by the inset, as the scroll view itself begins behind the
  // status bar.
  const { top } = useSafeAreaInsets();
  // The value of reloads goes to the Reloads element, which has to enclose the header as well as
  // the sections, because the bell also loads through useSection.
  const { reloads, isRefreshing, refresh } = useRefresh();
  const birthday = useBirthday(account, loading);

  // The coloured field comes before the scroll view and so lies behind it. The search bar has no
  // boundary of its own here: an error in it goes up to the one around the whole tab.
  return (
    <>
      <ModalBirthday account={account} modalVisible={birthday.isOpen} onClose={birthday.close} />
      <View style={styles.aboveContent} />
      <Reloads value={reloads}>
        <TabScroll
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
          <Section name={translate('tavlo:Calendar')}>
            <LichV2 />
          </Section>
          <Section name={translate('tavlo:Func')}>
            <ChucNangPB onChangeIndex={onChangeIndex} />
          </Section>
          <SectionDivider />
          <Section name={translate('tavlo:News')}>
            <ViewSwiperTinTuc />
          </Section>
        </TabScroll>
      </Reloads>
    </>
  );
}

/** A record that can't be drawn costs only its own section. */
const Section = ({ name, children }: { name: string; children: ReactNode }) => (
  <ErrorBoundary renderFailure={(retry) => <NotLoaded atEdge what={name} onRetry={retry} />}>{children}</ErrorBoundary>
);

const { colors } = ThemeResources;
/**
 * The content is opaque and grows to at least the height of the screen, which hides the coloured
 * field at rest. The picture's height is a share of the top's: 812 / 184 is about 441%, so a top
 * of 200 gets a picture about 883 high, of which the first 200 lie behind the header and search.
 */
const styles = StyleSheet.create({
  // Seen while the content is pulled down, but not when an iPhone lets it bounce at its end.
  aboveContent: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: '50%',
    backgroundColor: colors.primaryColor,
  },
  content: { flexGrow: 1, backgroundColor: colors.backgroundColorNew },
  top: { paddingBottom: 28, marginBottom: 16 },
  // The picture's red field ends where the top does, however many lines the name takes.
  background: { position: 'absolute', top: 0, left: 0, width: '100%', height: `${(812 / 184) * 100}%` },
});
