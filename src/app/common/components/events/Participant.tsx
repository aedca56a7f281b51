/*
 * Shows the signed-in person's code, name and phone number, with a code and label that differ for
 * staff and students.
 */
import { View } from 'react-native';

import { displayName } from '@/core/store/displayName';
import { useAccount } from '@/core/store/useAccount';
import { Heading } from '@/platform/kit/Text';

import { ItemLabel } from '../rows/ItemLabel';

/** Who registers for an event. */
export function Participant() {
  const { account, isStaff } = useAccount();
  // An empty text counts as missing too, so the phone number falls back to sdtCaNhan and then to
  // "--".
  return (
    <View>
      <Heading fontSize="sm">Thông tin đăng ký</Heading>
      <ItemLabel label={isStaff ? 'Mã cán bộ' : 'Mã SV'} value={(isStaff ? account?.maCanBo : account?.ma) || '--'} />
      <ItemLabel label="Họ và tên" value={displayName(account)} />
      <ItemLabel label="Số điện thoại" value={account?.soDienThoai || account?.sdtCaNhan || '--'} isLast />
    </View>
  );
}
