/*
 * Draws the card at the top of a class page: title, credits, class name and a row for each
 * lecturer. The texts are given ready, while the lecturers come as a load whose state is drawn
 * within the card, so the rest is readable before they arrive.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import type { Load } from '@/common/components/load/useLoad';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { translate } from '@/core/i18n/translate';
import type { ClassLecturer } from '@/network/records/classes';
import { VStack } from '@/platform/kit/Box';
import { Divider } from '@/platform/kit/Divider';
import { Heading, Text } from '@/platform/kit/Text';

import { ItemIconTitle } from './ItemIconTitle';
import { LecturerRow } from './LecturerRow';

type Props = {
  title?: string;
  /**
   * Neither 0 nor undefined gets a line. The `!!` is needed, as a bare 0 would be rendered as text
   * outside a `Text`, which React Native refuses.
   */
  soTinChi?: number;
  maLop?: string;
  /**
   * The whole load is needed, not just its data: loading shows a placeholder row, and failure a
   * notice that retries with `reload`.
   */
  lecturers: Load<ClassLecturer[]>;
};

/** Which class a screen is about, and who teaches it. */
export const HeaderQLDT = ({ title, soTinChi, maLop, lecturers }: Props) => (
  <Card style={styles.card}>
    <VStack alignItems="center" space={1}>
      <Heading fontSize="md" style={styles.centred}>
        {title || translate('tavlo:Chua_cap_nhat')}
      </Heading>
      {!!soTinChi && (
        <Text fontSize="sm" color="gray.500">
          {`(${soTinChi} ${translate('tavlo:Credits').toLowerCase()})`}
        </Text>
      )}
    </VStack>
    <Divider />
    <ItemIconTitle label={translate('tavlo:Class')} content={maLop || translate('tavlo:Chua_cap_nhat')} />
    {lecturers.isLoading && <ItemIconTitle label={translate('tavlo:Teacher')} isLoaded={false} />}
    {lecturers.data?.map(({ nhanSuSsoId, tenNhanSu, nhanSu }, i) => (
      <LecturerRow key={nhanSuSsoId ?? i} name={tenNhanSu || translate('tavlo:Chua_cap_nhat')} contact={nhanSu} />
    ))}
    {lecturers.hasFailed && <NotLoaded what={translate('tavlo:Teacher')} onRetry={lecturers.reload} />}
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: 16, paddingVertical: 16 },
  centred: { textAlign: 'center' },
});
