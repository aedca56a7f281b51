import type { Account } from '@/core/store/types';
import { Text, type TextProps } from '@/platform/kit/Text';

/** Asks a student for a new photo when the gates no longer know the face. */
export const FaceReminder = ({ account, ...text }: TextProps & { account: Account | null }) =>
  account?.needUpdateFaceReg === true && !account.isGiaoVien ? (
    <Text fontSize="xs" italic {...text}>
      (Vui lòng cập nhật lại ảnh nhận diện khuôn mặt)
    </Text>
  ) : null;
