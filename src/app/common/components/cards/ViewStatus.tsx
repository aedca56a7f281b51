import { translate } from '@/core/i18n/translate';
import { HEIGHT } from '@/core/utils/sizing';
import { Badge } from '@/platform/kit/Badge';

/** Whether a survey has been answered. */
export function ViewStatus({ trangThai = false }: { trangThai?: boolean }) {
  return (
    <Badge scheme={trangThai ? 'success' : 'error'} marginBottom={HEIGHT(12)}>
      {translate(trangThai ? 'tavlo:Da_thuc_hien' : 'tavlo:Chua_thuc_hien')}
    </Badge>
  );
}
