/*
 * Draws the card that leads to the evaluations. It first asks whether the person has the right to
 * evaluate a unit; with that right the main row unfolds two choices, without it the row goes
 * straight to the own evaluation. Where the rows lead is left to the caller's callbacks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { useLoad } from '@/common/components/load/useLoad';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { VectorIcon } from '@/icons/VectorIcon';
import { recordOf } from '@/network/calls/answers';
import { getQuyenDanhGia } from '@/network/calls/staffReviews';
import { Collapse } from '@/platform/kit/Collapse';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

/**
 * The caller's disabled flag reaches the main row only, not the two choices under it.
 */
type Props = { disabled?: boolean; onCaNhan: () => void; onDonVi: () => void };

/** Leads to the own evaluation. Whoever may evaluate a unit chooses between the two first. */
export function ButtonThiDua({ disabled = false, onCaNhan, onDonVi }: Props) {
  const right = useLoad(() => recordOf(getQuyenDanhGia()), []);
  const [isOpen, setIsOpen] = useState(false);
  // False while the answer is on its way or absent, so until then a tap leads to the own
  // evaluation.
  const hasChoice = Boolean(right.data?.quyenDanhGia);
  // With no choice to unfold, the main row gets undefined rather than false, since it is then a
  // plain link. The folded part cannot open in that case, as the one press that changes isOpen is
  // not attached.
  return (
    <Card style={styles.card}>
      <Row
        title={translate('tavlo:Emulation_and_Reward')}
        isDisabled={disabled}
        isOpen={hasChoice ? isOpen : undefined}
        onPress={hasChoice ? () => setIsOpen(!isOpen) : onCaNhan}
      />
      <Collapse isOpen={isOpen}>
        <View style={styles.choices}>
          <Row title={translate('tavlo:Personal_review')} onPress={onCaNhan} />
          <Row title={translate('tavlo:In-unit_evaluation')} onPress={onDonVi} />
        </View>
      </Collapse>
    </Card>
  );
}

type RowProps = {
  title: string;
  isDisabled?: boolean;
  /** For a row that unfolds others: whether they show. */
  isOpen?: boolean;
  onPress: () => void;
};

/**
 * Undefined and false draw the same arrow to the right. The difference is in aria-expanded, which
 * is left unset for a row that unfolds nothing, so that it is not announced as collapsed.
 */
function Row({ title, isDisabled = false, isOpen, onPress }: RowProps) {
  const { colors, fonts } = ThemeResources;
  return (
    <Pressable aria-expanded={isOpen} isDisabled={isDisabled} style={styles.row} onPress={onPress}>
      <View style={styles.icon}>
        <ItemIconSVG
          title={title}
          width={WIDTH(21)}
          height={WIDTH(21)}
          color={isDisabled ? colors.backGray : colors.primaryColor}
        />
      </View>
      <Text
        fontSize="md"
        color={isDisabled ? colors.textGray : colors.black0}
        style={[styles.title, { fontFamily: fonts.BeVietnamProMedium }]}
      >
        {title}
      </Text>
      <VectorIcon icon={isOpen ? 'arrow_up_1' : 'arrow_right_1'} size={WIDTH(24)} color="#848A95" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: HEIGHT(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: WIDTH(16) },
  icon: { width: WIDTH(24), alignItems: 'center' },
  title: { flex: 1 },
  choices: { gap: HEIGHT(16), paddingTop: HEIGHT(16), paddingLeft: WIDTH(16) },
});
