/*
 * Shows a web page inside the app's screen frame, at the address in the settings, or an
 * empty-state item when no address is set. The page's load events switch one flag, which drives
 * the loading indicator.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { LoadingWithLogo } from '@/common/components/buttons/LoadingWithLogo';
import { EndRoom } from '@/common/components/screen/EndRoom';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { settings } from '@/platform/settings';
import { WebView } from '@/platform/WebView';

/** The university's public web site. */
export default function GioiThieu() {
  // Starts as false because the branch without an address has no load event that could switch the
  // indicator off again.
  const [isLoading, setIsLoading] = useState(false);
  return (
    <ScreenFrame title={translate('tavlo:Introduce_about', { name: 'VUXA' })}>
      {settings.websiteUrl ? (
        <WebView
          address={settings.websiteUrl}
          style={styles.page}
          onLoadStart={() => setIsLoading(true)}
          onLoadEnd={() => setIsLoading(false)}
        />
      ) : (
        <ItemTrong />
      )}
      <EndRoom />
      <LoadingWithLogo loading={isLoading} />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
