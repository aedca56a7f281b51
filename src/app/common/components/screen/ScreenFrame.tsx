import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { translate } from '@/core/i18n/translate';
import { LoadingComponent } from '@/core/loading/LoadingComponent';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { useBrowserPage } from '@/platform/kit/useBrowserPage';

import { FormGround } from '../save/FormGround';
import { SearchItem } from '../search/SearchItem';
import type { ListSearch } from '../search/useListSearch';
import { SearchedText } from '../search/useTopOfFound';
import { HeaderButton } from './HeaderButton';
import { HeaderReal, type HeaderRealProps } from './HeaderReal';

type Props = Pick<HeaderRealProps, 'title' | 'subTitle' | 'hideBack' | 'numberOfLines'> & {
  /** From `useListSearch`: its sign stands in the header, and its bar slides over that. */
  search?: ListSearch;
  /** At the right end of the header. */
  right?: ReactNode;
  /** Stays below the content, such as the button that sends a form. */
  foot?: ReactNode;
  /** Covers the content with a spinner. */
  loading?: boolean;
  /** Of the box below the header. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * What nearly every screen stands in: header, background, loading cover and the way back. The content reaches down to
 * the edge, so that a list passes under the phone's home indicator; what must stay above it is the `foot`.
 */
export function ScreenFrame({ search, right, foot, loading = false, style, children, ...header }: Props) {
  const insets = useSafeAreaInsets();
  const page = useBrowserPage(header.title);
  // A press on a search result closes the bar and still reaches the result.
  const closeSearch = () => {
    if (search?.isOpen && search.typed) search.close();
    return false;
  };
  return (
    <View {...page} style={styles.screen}>
      <HeaderReal
        {...header}
        titleViewStyle={search?.hasSign && right ? styles.besideTwoSigns : undefined}
        childrenRight={
          <>
            {search?.hasSign && (
              <HeaderButton
                ref={search.sign}
                icon="search_normal"
                label={translate('tavlo:Search')}
                chosen={search.typed}
                onPress={search.open}
              />
            )}
            {right}
          </>
        }
      />
      <SafeAreaInsetsContext value={foot ? { ...insets, bottom: 0 } : insets}>
        <FormGround style={[styles.content, style]} onStartShouldSetResponderCapture={closeSearch}>
          <SearchedText value={search?.typed ?? ''}>{children}</SearchedText>
          {loading && <LoadingComponent />}
        </FormGround>
      </SafeAreaInsetsContext>
      {foot && <View style={[styles.foot, { paddingBottom: FOOT_MARGIN + insets.bottom }]}>{foot}</View>}
      {search && <SearchItem search={search} />}
    </View>
  );
}

const FOOT_MARGIN = HEIGHT(8);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeResources.colors.backgroundColorNew },
  content: { flex: 1 },
  besideTwoSigns: { width: WIDTH(200) },
  foot: { paddingTop: FOOT_MARGIN, paddingHorizontal: WIDTH(16) },
});
