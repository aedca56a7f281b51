import { translate } from '@/core/i18n/translate';
import { showToastError } from '@/core/utils/interaction';
import { showLink } from '@/core/utils/showLink';
import { WIDTH } from '@/core/utils/sizing';
import type { GlyphKey } from '@/icons/glyphs';
import { VectorIcon } from '@/icons/VectorIcon';
import { phoneOf } from '@/platform/html/addresses';
import { IconButton } from '@/platform/kit/IconButton';

const ways = {
  call: { icon: 'call', label: 'Gọi điện', scheme: 'tel' },
  message: { icon: 'message_text', label: 'Nhắn tin', scheme: 'sms' },
  mail: { icon: 'sms', label: 'Gửi email', scheme: 'mailto' },
} as const satisfies Record<string, { icon: GlyphKey; label: string; scheme: string }>;

type Props = {
  way: keyof typeof ways;
  /** The phone number or the address. Without one, a press says that there is none. */
  to?: string | null;
  /** Whom it reaches, where several such buttons stand together. */
  name?: string;
};

/** Calls somebody, or starts a message to them, with the phone's own app. */
export function ContactButton({ way, to, name }: Props) {
  const { icon, label, scheme } = ways[way];
  const address = to && (way === 'mail' ? to : phoneOf(to));
  return (
    <IconButton
      icon={<VectorIcon icon={icon} size={18} color="white" />}
      accessibilityLabel={name ? `${label} ${name}` : label}
      bg="primary.500"
      width={WIDTH(40)}
      height={WIDTH(40)}
      rounded="full"
      onPress={() =>
        address ? showLink(`${scheme}:${address}`) : showToastError(translate('tavlo:No_lecturer_phone_number'))
      }
    />
  );
}
