import type { MenuFunctionItem } from '@/common/components/menu/functionScreens';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    SANPHAMHOATDONG: ResearchCategoryParams;
  }
}

type ResearchCategoryParams = {
  /** Its title tells which kind of research to list; without one, all of them. */
  item?: MenuFunctionItem;
};
