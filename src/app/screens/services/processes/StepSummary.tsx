/*
 * Shows a card with the name, state, office, note and fee of a step, drawing on the process for
 * what the step itself doesn't hold. The rows for office, note and fee are built only when there
 * is something to put in them. The fee loads its own amount, so the rest of the card doesn't wait
 * for it.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { useLoad } from '@/common/components/load/useLoad';
import { LabelRows } from '@/common/components/rows/LabelRows';
import { MapColorTrangThaiTiepNhanDon } from '@/core/constants/services';
import { translate } from '@/core/i18n/translate';
import { knownVND } from '@/core/utils/numbers';
import { HEIGHT } from '@/core/utils/sizing';
import { recordOf } from '@/network/calls/answers';
import { getMucThu } from '@/network/calls/finance';
import type { ProcessStep, ServiceProcess } from '@/network/records/processes';
import { Badge } from '@/platform/kit/Badge';
import { Link, Text } from '@/platform/kit/Text';

type Props = { step: ProcessStep; process?: ServiceProcess };

/** A step's state, who handles it and what it costs. */
export function StepSummary({ step, process }: Props) {
  // The empty object lets this work without a process or without payment settings; yeuCauTraPhi is
  // then undefined and there is no fee row.
  const { yeuCauTraPhi, idMucThu } = process?.cauTrucThanhToan ?? {};
  const missing = translate('tavlo:Chua_cap_nhat');
  // An empty state falls back to the text too, not only a missing one. The resulting string is
  // both what the badge says and the key to its colour.
  const state = step.trangThaiTiepNhan || missing;
  // A step carries only the code of its office. The name comes from the list of the process, and a
  // code that isn't in that list leaves the row out.
  const unit = process?.danhSachBoPhanXuLy?.find(({ ma }) => ma === step.maBoPhanXuLy)?.ten;
  // The step's own note wins; that of the process is shown only when the step has none.
  const note = step.ghiChu || process?.ghiChu;

  return (
    <Card style={styles.card}>
      <LabelRows
        missing={missing}
        rows={[
          { label: 'Giai đoạn', value: step.ten, multiLine: isLong(step.ten) },
          {
            label: translate('tavlo:Status'),
            value: <Badge scheme={MapColorTrangThaiTiepNhanDon[state]}>{state}</Badge>,
            badge: true,
          },
          unit && { label: translate('tavlo:Processing_unit'), value: unit },
          note && { label: translate('tavlo:Note'), value: note, multiLine: isLong(note), typeHTML: hasMarkup(note) },
          yeuCauTraPhi && { label: 'Lệ phí', value: <Fee id={idMucThu} /> },
        ]}
      />
    </Card>
  );
}

/**
 * Without an id nothing is requested and the data is null. A failed load puts a link for another
 * try in place of the amount.
 */
function Fee({ id }: { id?: string }) {
  const { data, hasFailed, reload } = useLoad(async () => (id ? recordOf(getMucThu(id)) : null), [id]);
  if (hasFailed) return <Link onPress={() => void reload()}>{translate('tavlo:Try_again')}</Link>;
  return (
    <Text color="red.600">
      {knownVND(data?.unitAmount) ?? '--'}
      {!!data?.khoanThu?.unitLabel && (
        <Text fontSize="xs" color="black">
          /{data.khoanThu.unitLabel}
        </Text>
      )}
    </Text>
  );
}

/**
 * A text of 40 characters still counts as short, one of 41 as long; a missing one is short.
 */
const isLong = (text = '') => text.length > 40;
/**
 * Looks for an opening angle bracket with a closing one somewhere after it, so a note such as "2 <
 * 3" stays plain text.
 */
const hasMarkup = (text: string) => /<[^>]*>/.test(text);

const styles = StyleSheet.create({ card: { paddingVertical: 0, marginBottom: HEIGHT(16) } });
