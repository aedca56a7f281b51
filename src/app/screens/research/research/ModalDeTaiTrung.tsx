/*
 * Shows similar works in a dialog and lets the person go on regardless. The caller holds all
 * state: whether the dialog is open, the works and the progress of what follows. The cards get no
 * type, so they offer neither details nor changes, though their member lists still open.
 */
import { StyleSheet, View } from 'react-native';

import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { HEIGHT } from '@/core/utils/sizing';
import type { ResearchDeclaration } from '@/network/records/research';

import { ItemKhaiBao } from './ItemKhaiBao';

type Props = {
  modalVisible: boolean;
  turnOffModel: () => void;
  listData: ResearchDeclaration[];
  loading: boolean;
  textLoading: string;
  /**
   * Called by the button to continue. Closing the dialog calls turnOffModel instead, so the two
   * must stay apart.
   */
  onPress: () => void;
};

/** Works with a similar title, before one more is declared. */
export const ModalDeTaiTrung = ({ modalVisible, turnOffModel, listData, loading, textLoading, onPress }: Props) => (
  <ModalCustome
    isVisible={modalVisible}
    closeButton={turnOffModel}
    title={translate('tavlo:Similar_scientific_research')}
    foot={
      <BaseButtonNB
        title={translate('tavlo:Continue')}
        isLoading={loading}
        isLoadingText={textLoading}
        onPress={onPress}
      />
    }
  >
    <View style={styles.works}>
      {listData.map((work) => (
        <ItemKhaiBao key={work._id} data={work} />
      ))}
    </View>
  </ModalCustome>
);

const styles = StyleSheet.create({ works: { gap: HEIGHT(12) } });
