import type { MenuFunctionItem } from '@/common/components/menu/functionScreens';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    /** The menu's row; its title tells whether products or activities are asked for, without one both. */
    SANPHAMHOATDONG: { item?: MenuFunctionItem };
  }
}
