import { View } from 'react-native';

import { useAccount } from '@/core/store/useAccount';
import { Heading } from '@/platform/kit/Text';

import { ItemLabel } from '../rows/ItemLabel';

/** Who registers for an event. */
export function Participant() {
  const { account, isStaff } = useAccount();
  return (
    <View>
      <Heading fontSize="sm">Thông tin đăng ký</Heading>
      <ItemLabel label={isStaff ? 'Mã cán bộ' : 'Mã SV'} value={(isStaff ? account?.maCanBo : account?.ma) || '--'} />
      <ItemLabel label="Họ và tên" value={account?.ten || '--'} />
      <ItemLabel label="Số điện thoại" value={account?.soDienThoai || '--'} isLast />
    </View>
  );
}
