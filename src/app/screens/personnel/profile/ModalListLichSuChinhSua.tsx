/*
 * Lists the versions of a record in the order given, each with its time and its status in the
 * colour for that status, and hands a pressed one to the caller.
 */
import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { ItemLabel } from '@/common/components/rows/ItemLabel';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import type { ProfileEditProposal } from '@/network/records/staff';
import { Pressable } from '@/platform/kit/Pressable';

import { getColor } from './statusColor';

/**
 * The visibility and the close handler go on to the modal unread.
 */
type Props = {
  /**
   * An empty list shows ItemTrong instead of rows.
   */
  versions: ProfileEditProposal[];
  isVisible: boolean;
  /**
   * Pressing a row calls nothing else, so closing the list after a choice is up to the caller.
   */
  onChoose: (version: ProfileEditProposal) => void;
  closeButton: () => void;
};

/** The versions of the record, one of which can be chosen to be shown. */
export const ModalListLichSuChinhSua = ({ versions, onChoose, ...modal }: Props) => (
  <ModalCustome {...modal} title={translate('tavlo:Lich_su_chinh_sua')}>
    {!versions.length && <ItemTrong />}
    {versions.map((version, i) => (
      <Pressable key={version._id} hitSlop={0} onPress={() => onChoose(version)}>
        <ItemLabel
          inPressable
          label={formatDate(version.updatedAt, 'DD/MM/YYYY HH:mm')}
          value={version.trangThaiChinhSua}
          textValue={{ color: getColor(version.trangThaiChinhSua) }}
          isLast={i === versions.length - 1}
        />
      </Pressable>
    ))}
  </ModalCustome>
);
