/*
 * Provides two tabs of the main screen, one for study or work and one for utilities. Each picks
 * its function names by whether the account is staff, then hands them to a shared layout with a
 * header and a list.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { FlatlistItem } from '@/common/components/menu/FlatlistItem';
import { HeaderReal } from '@/common/components/screen/HeaderReal';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { translate } from '@/core/i18n/translate';
import { useAccount } from '@/core/store/useAccount';

import { disabledFunctions, functionsFor, studyOrJob, utilities } from './functions';

/** "Góc học tập" of students, "Công việc" of staff. */
export function GocHocTap() {
  const { isStaff } = useAccount();
  // Runs once per mount. The arrow returns trackEvent's result, which React takes as the cleanup,
  // so it must be nothing or a function.
  useEffect(() => trackEvent(MixPanelEvent.BUTTON_GOC_HOC_TAP), []);
  return (
    <FunctionTab
      title={translate(isStaff ? 'tavlo:Job' : 'tavlo:Study_space')}
      functions={functionsFor(studyOrJob, isStaff)}
    />
  );
}

export function TabTienIch() {
  const { isStaff } = useAccount();
  useEffect(() => trackEvent(MixPanelEvent.BUTTON_TIEN_ICH), []);
  return <FunctionTab title={translate('tavlo:Utilities')} functions={functionsFor(utilities, isStaff)} />;
}

function FunctionTab({ title, functions }: { title: string; functions: string[] }) {
  // Disabled functions are marked, not removed, so they keep their place in the list.
  const rows = functions.map((name) => ({ title: name, disabled: disabledFunctions.includes(name) }));
  return (
    <View style={styles.tab}>
      <HeaderReal hideBack title={title} />
      <FlatlistItem data={rows} />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
