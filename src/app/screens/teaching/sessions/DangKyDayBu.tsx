import type { ClassSession } from '@/network/records/classes';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    DANGKYDAYBU: { dataBuoiHoc: ClassSession; /** The session's, as `sessionTitle` writes it. */ title: string };
  }
}
