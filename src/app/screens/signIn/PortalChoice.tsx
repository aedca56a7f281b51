/*
 * Shows a banner and a row for each portal, and signs the person in to the one that is pressed. A
 * press empties the calendar colours and passes person and portal to `handleLoginTavlo`, which
 * stores the account and opens the tabs. After a sign-in the person comes as a prop; for a change
 * of role it is read from the store.
 */
import { Image, StyleSheet, View } from 'react-native';

import { CONG_TAVLO } from '@/core/constants/signIn';
import { appActions } from '@/core/store/appSlice';
import { dispatch, getState } from '@/core/store/RXStore';
import type { Account, PortalRole } from '@/core/store/types';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { Text } from '@/platform/kit/Text';

import { handleLoginTavlo } from './account';
import { ChoiceRow } from './ChoiceRow';
import { ChoiceScreen } from './ChoiceScreen';

type Props = { portals: PortalRole[]; infoUser?: Account };

export function PortalChoice({ portals, infoUser = signedInPerson() }: Props) {
  const choose = (portal: PortalRole) => {
    // Each role has calendar kinds of its own.
    dispatch(appActions.setColorCalendar([]));
    handleLoginTavlo(infoUser, portal);
  };

  // The index is the key because the same portal may be listed twice.
  return (
    <ChoiceScreen header={<Image source={ThemeResources.images.bannerMain} style={styles.banner} />}>
      {portals.map((portal, index) => (
        <ItemRole key={index} item={portal} onPress={() => choose(portal)} />
      ))}
    </ChoiceScreen>
  );
}

/** What stays the same in another role. */
function signedInPerson(): Account {
  // Only these three fields are taken: `buildAccount` spreads the person last, so an old role or
  // token carried along would override those of the new portal. Without an account all three are
  // undefined.
  const { ssoId, username, fullname } = getState('app').account ?? {};
  return { ssoId, username, fullname };
}

function ItemRole({ item, onPress }: { item: PortalRole; onPress: () => void }) {
  // Whatever isn't the staff portal gets the students' title, which fits because `enterApp` lets
  // only those two kinds through.
  const title = item.rsname === CONG_TAVLO.CONG_CAN_BO ? 'Cổng cán bộ' : 'Cổng học viên';
  return (
    <ChoiceRow label={title} onPress={onPress}>
      <View style={styles.icon}>
        <ItemIconSVG title={title} width={WIDTH(21)} height={WIDTH(21)} color="white" />
      </View>
      <Text fontSize="md" fontWeight="600" color={ThemeResources.colors.primaryColor} style={styles.title}>
        {title}
      </Text>
    </ChoiceRow>
  );
}

const styles = StyleSheet.create({
  banner: { width: WIDTH(343), height: WIDTH(200) },
  icon: { padding: 10, borderRadius: 8, backgroundColor: ThemeResources.colors.primaryColor },
  title: { flex: 1 },
});
