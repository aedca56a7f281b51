import type { ClassSession, LessonContent } from '@/network/records/classes';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    NOIDUNGBUOIHOC: {
      dataBuoiHoc: ClassSession;
      title?: string;
      onEdit?: (content: LessonContent) => void;
      funGoBack?: () => void;
    };
  }
}
