/*
 * Shows one labour contract from the route's parameters, without loading anything.
 * contractSections turns the record into headings and rows, and this screen only places each
 * section as an optional heading followed by a card.
 */
import { Card } from '@/common/components/cards/Card';
import { LabelRows } from '@/common/components/rows/LabelRows';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import type { LabourContract } from '@/network/records/contracts';
import { Heading } from '@/platform/kit/Text';

import { contractSections } from './contractSections';

/**
 * Merges the parameters into the shared map of screens, so the contract has to be passed along
 * when navigating here.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    CHITIETHOPDONG: { data: LabourContract };
  }
}

/** A labour contract in full. */
export default function ChiTietHopDong({ route: { params } }: ScreenProps<'CHITIETHOPDONG'>) {
  // Each section gives an array of its own, so the keys need to differ only between its heading
  // and its card. A section without a heading leaves just the card.
  return (
    <ScreenFrame title={translate('tavlo:Contract')}>
      <PageScroll>
        {contractSections(params.data).map(({ heading, rows }, section) => [
          heading && (
            <Heading key={heading} fontSize="md">
              {heading}
            </Heading>
          ),
          <Card key={section}>
            <LabelRows rows={rows} />
          </Card>,
        ])}
      </PageScroll>
    </ScreenFrame>
  );
}
