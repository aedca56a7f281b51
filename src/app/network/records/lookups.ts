/** A course or a class of the student, as the older services list them. */
export type OlderCourse = { ten_hoc_phan?: string; ma_hoc_phan_moi?: string };
export type OlderClass = { ten_hoc_phan?: string; ma_lop?: string };

/** A student whom somebody looks for by name. */
export type StudentRecord = {
  ssoId: string;
  hoDem?: string;
  ten?: string;
  ma?: string;
  anhDaiDienUrl?: string;
  urlAnhDaiDien?: string;
  gioiTinh?: string;
};
