/*
 * Shows an icon with a caption that opens the support page, or nothing where the settings name no
 * such page.
 */
import { StyleSheet } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { openTavloSupport } from '@/core/utils/appPages';
import { WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';
import { settings } from '@/platform/settings';

export function SupportLink() {
  // An empty address counts as none, so no link appears that leads nowhere.
  if (!settings.supportUrl) return null;
  // One translated text serves as caption, as the label for screen readers and as the title given
  // to the icon.
  const title = translate('tavlo:Support');
  return (
    <Pressable style={styles.link} hitSlop={8} accessibilityLabel={title} onPress={() => void openTavloSupport()}>
      <ItemIconSVG title={title} width={WIDTH(21)} height={WIDTH(21)} color={ThemeResources.colors.primaryColor} />
      <Text fontSize="sm">{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ link: { alignItems: 'center', gap: 4 } });
