import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { Picture } from '@/platform/Picture';

/** The QR code of a bank transfer. An outside service draws it, and may not answer. */
export function TransferPicture({ address }: { address: string }) {
  const [failed, setFailed] = useState<string>();
  if (failed === address) return <NotLoaded what={translate('tavlo:QR_code')} onRetry={() => setFailed(undefined)} />;
  return (
    <Picture
      // Otherwise the earlier transfer's code would stay until this one is drawn.
      key={address}
      source={{ uri: address }}
      placeholder={ThemeResources.images.logoApp}
      resizeMode="contain"
      accessibilityLabel={translate('tavlo:QR_code')}
      style={styles.picture}
      onError={() => setFailed(address)}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: WIDTH(300), height: WIDTH(300), alignSelf: 'center' } });
