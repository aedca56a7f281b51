import type { MenuFunctionItem } from '@/common/components/menu/functionScreens';
import type { ResearchType } from '@/network/records/forms';
import type { ResearchDeclaration } from '@/network/records/research';

export type ResearchFormParams = {
  dataLoaiHinh: ResearchType;
  /** A declaration to change; without one, the form makes a new one. */
  data?: ResearchDeclaration;
  /** The academic year for which it is declared. */
  dotId?: string;
  onRefresh?: () => void;
};

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    /** The menu's row; its title tells whether products or activities are asked for, without one both. */
    SANPHAMHOATDONG: { item?: MenuFunctionItem };
  }
}
