/*
 * Lets a parent choose the child to use the app as, then signs in with that child's data. Pressing
 * a row runs choose, which stores the child's ssoId, resets the calendar colours and hands the
 * child to handleLoginTavlo before the caller is told. The greeting takes the parent's name from
 * the store and has it loaded when it isn't there. The logout button is rendered whether the list
 * has loaded, failed or come back empty.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { useLoad } from '@/common/components/load/useLoad';
import { Enter } from '@/common/components/screen/Enter';
import { FailedView } from '@/common/components/screen/FailedView';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { RowBoundary } from '@/common/components/screen/RowBoundary';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { CONG_TAVLO } from '@/core/constants/signIn';
import { translate } from '@/core/i18n/translate';
import { LoadingComponent } from '@/core/loading/LoadingComponent';
import { STORAGE_KEY_SSOID_CON } from '@/core/storage/keys';
import { save } from '@/core/storage/storage';
import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import { selectAppConfig } from '@/core/store/selectors';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { rowsOf } from '@/network/calls/answers';
import { getDanhSachCon, getUserInfo } from '@/network/calls/user';
import type { ChildStudent } from '@/network/records/user';
import { logOutSSO } from '@/network/session';
import { Text } from '@/platform/kit/Text';

import { handleLoginTavlo } from './account';
import { AppName } from './AppName';
import { ChoiceRow } from './ChoiceRow';
import { ChoiceScreen } from './ChoiceScreen';

export function ChildChoice({ onChosen }: { onChosen?: () => void }) {
  // A list that hasn't come is not an empty one: the test for a length of exactly 0 below keeps
  // the empty notice away while children is undefined.
  const { data: children, hasFailed, isLoading, reload } = useLoad(() => rowsOf(getDanhSachCon()), []);

  // Runs through without awaiting anything, so onChosen is called right after handleLoginTavlo
  // returns. The caller may leave onChosen out.
  const choose = (child: ChildStudent) => {
    // First: from here on every call asks for this child's data.
    save(STORAGE_KEY_SSOID_CON, child.ssoId);
    // Empties the calendar colours in the store, so that none set before this choice stay on for
    // the chosen child.
    dispatch(appActions.setColorCalendar([]));
    // The record is spread last, so its own fields win over the three before it: if it had a
    // username of its own, that would replace the one taken from ma.
    const person = { isPhuHuynh: true, fullname: child.ten, username: child.ma, ...child };
    handleLoginTavlo(person, { rsname: CONG_TAVLO.CONG_HOC_VIEN });
    onChosen?.();
  };

  return (
    <ChoiceScreen header={<Greeting />}>
      {children?.map((child) => (
        <RowBoundary key={child.ssoId} of={child}>
          <ItemCon data={child} onPress={choose} />
        </RowBoundary>
      ))}
      <View style={styles.card}>
        {hasFailed && <FailedView onRetry={() => void reload()} />}
        {children?.length === 0 && <ItemTrong customStyle={styles.empty} />}
        <BaseButtonNB
          variant="ghost"
          marginTop={0}
          title={translate('tavlo:Logout')}
          onPress={() => void logOutSSO()}
        />
      </View>
      {isLoading && <LoadingComponent />}
    </ChoiceScreen>
  );
}

/**
 * Reads the parent from the store rather than from props, so the name appears as soon as the
 * effect below has dispatched it.
 */
function Greeting() {
  const { phuHuynhInfo } = useSelector(selectAppConfig);
  // The effect depends on this boolean and not on the object: it runs again when the info goes
  // missing, but not when one record replaces another.
  const isUnknown = !phuHuynhInfo;

  useEffect(() => {
    if (!isUnknown) return;
    // An answer without info is not dispatched; the store stays as it is and the greeting goes
    // without a name.
    void getUserInfo().then((info) => info && dispatch(appActions.setPhuHuynhInfo(info)));
  }, [isUnknown]);

  // Either part may be missing, and trim takes off the space that this leaves: with only the given
  // name "An", " An" becomes "An".
  const name = `${phuHuynhInfo?.family_name ?? ''} ${phuHuynhInfo?.given_name ?? ''}`.trim();
  return (
    <>
      <Image source={ThemeResources.images.logoTruong} style={styles.logo} />
      <Enter from="left">
        <Text fontSize="md" color="white" style={styles.greeting}>
          {translate('tavlo:Wellcome_Phu_Huynh', { name })}
        </Text>
      </Enter>
      <Enter from="right">
        <AppName />
      </Enter>
    </>
  );
}

/**
 * Hands the whole record back on a press, since choose needs more of it than the name and code
 * shown here.
 */
function ItemCon({ data, onPress }: { data: ChildStudent; onPress: (child: ChildStudent) => void }) {
  // Tests for a truthy address, so an empty one also gets the app's logo instead of an image
  // without a source.
  const photo = data.anhDaiDienUrl ? { uri: data.anhDaiDienUrl } : ThemeResources.images.logoApp;
  return (
    <Enter from="below">
      <ChoiceRow label={data.ten ?? ''} onPress={() => onPress(data)}>
        <Image source={photo} style={styles.photo} />
        <View style={styles.lines}>
          <Text fontSize="md" fontWeight="600">
            {data.ten}
          </Text>
          <Text color={ThemeResources.colors.grayText}>{`MSV: ${data.ma ?? '--'}`}</Text>
        </View>
      </ChoiceRow>
    </Enter>
  );
}

/**
 * The photo's radius is set to half its side, which makes it round.
 */
const styles = StyleSheet.create({
  logo: { width: WIDTH(72), height: WIDTH(72) },
  greeting: { marginTop: 16, marginBottom: 4, textAlign: 'center' },
  card: { paddingVertical: 12, borderRadius: 12, backgroundColor: ThemeResources.colors.white },
  empty: { marginTop: 24 },
  photo: { width: WIDTH(48), height: WIDTH(48), borderRadius: WIDTH(24) },
  lines: { flex: 1 },
});
