/*
 * Draws one block of a survey as a card, with its heading above its questions. Until
 * `needsExpensive` is set, grey bars take their place, so the caller decides when the costly part
 * is drawn. The block has no state of its own: `control` and `disabled` go on to each question
 * unchanged.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import type { FormState } from '@/common/components/fields/formState';
import { WrittenText } from '@/common/components/html/WrittenText';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import type { SurveyBlock } from '@/network/records/surveys';
import { Skeleton, SkeletonText } from '@/platform/kit/Skeleton';
import { Heading } from '@/platform/kit/Text';

import { RenderItemServey } from './questions/RenderItemServey';

type Props = {
  data: SurveyBlock;
  control: FormState;
  disabled?: boolean;
  /** The questions may be drawn. Before that, bars stand in for them. */
  needsExpensive?: boolean;
};

/** One block of a survey. */
export const ChiTietBieuMauDanhGia = ({ data, control, disabled, needsExpensive = false }: Props) => (
  <Card style={styles.block}>
    {needsExpensive ? (
      <>
        <TieuDeBox {...data} />
        {data.danhSachCauHoi?.map((question, index) => (
          <RenderItemServey key={question._id} data={question} index={index} control={control} disabled={disabled} />
        ))}
      </>
    ) : (
      <Waiting />
    )}
  </Card>
);

/**
 * Gives false when title and description are both missing or empty. React draws nothing for it, so
 * no empty view adds a gap above the first question.
 */
const TieuDeBox = ({ tieuDe, moTa }: SurveyBlock) =>
  !!(tieuDe || moTa) && (
    <View style={styles.heading}>
      {!!tieuDe && <Heading fontSize="md">{tieuDe}</Heading>}
      {!!moTa && <WrittenText color="gray.500">{moTa}</WrittenText>}
    </View>
  );

/**
 * The shape is fixed at a heading, some text and four choices, whatever the block really holds.
 * The index can serve as key because these rows never change.
 */
const Waiting = () => (
  <>
    <Skeleton height={24} width="60%" />
    <SkeletonText />
    {Array.from({ length: 4 }, (_, i) => (
      <View key={i} style={styles.choice}>
        <Skeleton height={20} width={20} rounded="full" />
        <Skeleton height={12} width="50%" />
      </View>
    ))}
  </>
);

/**
 * The `gap` of `block` spaces questions and bars alike, as the fragments around them add no view.
 */
const styles = StyleSheet.create({
  block: { gap: HEIGHT(12), marginHorizontal: WIDTH(16), paddingVertical: HEIGHT(16) },
  heading: { gap: 4 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
