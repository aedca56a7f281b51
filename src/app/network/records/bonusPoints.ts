/** What a lecturer gives a student of a class for taking part. */
export type NewBonusPoint = {
  sinhVienSsoId: string;
  /** 0 to 10. */
  diemCong: number;
  chuThich: string;
};

export type BonusPoint = Partial<NewBonusPoint> & { _id: string; updatedAt?: string };
