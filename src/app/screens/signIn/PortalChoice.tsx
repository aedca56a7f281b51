import { Image, StyleSheet, View } from 'react-native';

import { useLoad } from '@/common/components/load/useLoad';
import { CONG_TAVLO } from '@/core/constants/signIn';
import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import type { PortalRole } from '@/core/store/types';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { getUserMe } from '@/network/calls/user';
import { Text } from '@/platform/kit/Text';

import { handleLoginTavlo } from './account';
import { ChoiceRow } from './ChoiceRow';
import { ChoiceScreen } from './ChoiceScreen';

type Props = { portals: PortalRole[]; token: string };

export function PortalChoice({ portals, token }: Props) {
  // A failed call keeps nobody out: the tabs ask again.
  const { data: person } = useLoad(async () => (await getUserMe())?.data?.data ?? {});

  const choose = (portal: PortalRole) => {
    // Each role has calendar kinds of its own.
    dispatch(appActions.setColorCalendar([]));
    handleLoginTavlo(person ?? {}, portal, token);
  };

  return (
    <ChoiceScreen header={<Image source={ThemeResources.images.bannerMain} style={styles.banner} />}>
      {portals.map((portal, index) => (
        <ItemRole key={index} item={portal} onPress={() => choose(portal)} />
      ))}
    </ChoiceScreen>
  );
}

function ItemRole({ item, onPress }: { item: PortalRole; onPress: () => void }) {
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
