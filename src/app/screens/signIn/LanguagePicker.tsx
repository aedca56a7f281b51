/*
 * Shows the flag of the chosen language and, on a press, a sheet with the languages on offer. A
 * choice goes into local state, which moves the flag and the marked row at once, and into storage,
 * from where it is read on the next mount. A popup then offers the restart that brings the texts
 * into line.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { LIST_LANGUAGE } from '@/core/constants/languages';
import { translate } from '@/core/i18n/translate';
import { KEY_STORAGE } from '@/core/storage/keys';
import { load, save } from '@/core/storage/storage';
import { popupCancel } from '@/core/utils/interaction';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { ActionSheet } from '@/platform/kit/ActionSheet';
import { KitIcon } from '@/platform/kit/icons';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';
import { updates } from '@/platform/updates';

/** Texts are looked up while the app starts, so a new language asks for a restart. */
export default function LanguagePicker() {
  const [isOpen, setIsOpen] = useState(false);
  // Storage is read on the first render only; with nothing stored the language is 'vi'.
  const [language, setLanguage] = useState(() => load<string>(KEY_STORAGE.LANGUAGUE) || 'vi');
  // Undefined when the stored key isn't in the list. The button then has no flag or label, but its
  // chevron still opens the sheet.
  const current = LIST_LANGUAGE.find(({ key }) => key === language);

  const choose = (key: string) => {
    // Pressing the language already in use changes nothing, asks nothing and leaves the sheet
    // open.
    if (key === language) return;
    setLanguage(key);
    // Saved before the question is asked, so the choice is kept whatever the answer; only the
    // restart depends on it.
    save(KEY_STORAGE.LANGUAGUE, key);
    popupCancel(
      translate('tavlo:Success'),
      translate('tavlo:New_language_apply', { name: 'VUXA Tavlo' }),
      () => void updates.restart(),
    );
    setIsOpen(false);
  };

  return (
    <>
      <Pressable hitSlop={12} style={styles.current} accessibilityLabel={current?.name} onPress={() => setIsOpen(true)}>
        {current && <Image source={current.image} style={styles.flag} />}
        <KitIcon name="chevronDown" size={16} color="white" />
      </Pressable>
      <ActionSheet isOpen={isOpen} onClose={() => setIsOpen(false)}>
        {LIST_LANGUAGE.map(({ key, name, image }) => {
          // Compared with local state, so the mark follows a choice even before the restart. It
          // sets the colours as well as the checked state of the radio role.
          const isCurrent = key === language;
          return (
            <Pressable
              key={key}
              hitSlop={0}
              style={styles.row}
              bg={isCurrent ? 'primary.500' : undefined}
              accessibilityRole="radio"
              aria-checked={isCurrent}
              onPress={() => choose(key)}
            >
              <Image source={image} style={styles.flag} />
              <Text color={isCurrent ? 'white' : undefined}>{name}</Text>
            </Pressable>
          );
        })}
      </ActionSheet>
    </>
  );
}

/**
 * The button is positioned absolutely, so it takes no room in the layout of the page around it,
 * and zIndex lifts it above its siblings there.
 */
const styles = StyleSheet.create({
  current: {
    position: 'absolute',
    top: HEIGHT(50),
    right: WIDTH(16),
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14, borderRadius: 8 },
  flag: { width: WIDTH(20), height: WIDTH(20), borderRadius: WIDTH(10) },
});
