/*
 * Draws one kind of certificate from the record that arrives whole as a route parameter, so
 * nothing is loaded here. listCCMe and listCDR turn that same record into rows of one shape,
 * CertificateRow, which is why a single list and a single card serve both tabs.
 */
import { ListCard } from '@/common/components/cards/ListCard';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import type { ScreenProps } from '@/core/navigation/screens';
import type { OutputStandardStatus } from '@/network/records/results';
import { Text } from '@/platform/kit/Text';

import { type CertificateRow, listCCMe, listCDR } from './certificates';

/**
 * CertificateCard opens this screen with the entry it shows. Declaring the parameter here lets
 * ScreenProps give `params.data` its type.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    CHITIETCDR: { data: OutputStandardStatus };
  }
}

/** One kind of certificate that graduation asks for: what the student holds, and what counts. */
export default function ChiTietCDR({ route: { params } }: ScreenProps<'CHITIETCDR'>) {
  return (
    <ScreenFrame title={params.data.loaiChungChi?.ten ?? 'Chứng chỉ chuẩn đầu ra'}>
      <TabbarCustome
        tabs={[
          { title: 'Chứng chỉ của tôi', page: <ListCDR data={listCCMe(params.data)} /> },
          { title: 'Chuẩn đầu ra', page: <ListCDR data={listCDR(params.data)} /> },
        ]}
      />
    </ScreenFrame>
  );
}

/**
 * Rows carry no id of their own, so their position is the key.
 */
const ListCDR = ({ data }: { data: CertificateRow[] }) => (
  <PageScroll>
    {data.length ? data.map((certificate, i) => <ItemTarget key={i} data={certificate} />) : <ItemTrong />}
  </PageScroll>
);

/**
 * A row without a result leaves undefined as its last line. The Text needs a key because it is an
 * element inside an array.
 */
const ItemTarget = ({ data: { ten, ngoaiNgu, lines, result } }: { data: CertificateRow }) => (
  <ListCard
    status={{ text: ngoaiNgu, scheme: 'primary' }}
    title={ten}
    lines={[
      ...lines,
      result && [
        result[0],
        <Text key="result" fontWeight="600" color="primary.500">
          {result[1]}
        </Text>,
      ],
    ]}
  />
);
