/*
 * Types what the two class grade screens are opened with: a credit class.
 */
import type { CreditClass } from '@/network/records/classes';

/**
 * Merges with the existing interface because the import above makes this file a module.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    KETQUAHOCTAP: ClassGradeParams;
    KETQUAHOCTAPSV: ClassGradeParams;
  }
}

type ClassGradeParams = { infoClass: CreditClass };
