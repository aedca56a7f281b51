import type { Period } from './common';

/** A student-affairs activity. */
export type StudentActivity = {
  _id: string;
  hoatDongCtsv?: Period & {
    ten?: string;
    loai?: string;
    phanLoaiCap1?: string;
    phanLoaiCap2?: string;
    maHocKy?: string;
    soLuongThamGia?: number;
    diaDiem?: string;
  };
};

/** An event that the person registered for or attended. */
export type EventAttendance = {
  _id?: string;
  idSuKien: string;
  suKien?: Period & { tenSuKien?: string; loaiSuKien?: string; diaDiem?: string };
  dataSuKien?: {
    trangThai?: string;
    idKhaoSatDangKy?: string;
    idKhaoSatCheckIn?: string;
    idKhaoSatCheckOut?: string;
  };
  trangThaiThamGia?: string;
  thoiGian?: string;
  thoiGianCheckIn?: string;
  thoiGianCheckOut?: string;
  isLamKhaoSatDangKy?: boolean;
  isLamKhaoSatCheckIn?: boolean;
  isLamKhaoSatCheckOut?: boolean;
};

/** An event's code, scanned or typed, and whether it registers ("Đăng ký") or checks in ("Tham gia"). */
export type EventCode = { ma: string; loaiQR?: 'Đăng ký' | 'Tham gia' };
export type EventListKind = NonNullable<EventCode['loaiQR']>;

export type EventCheckInResult = {
  /** The survey to fill now, if the event has one. */
  idKhaoSat?: string;
  idSuKien?: string;
  /** Set when the code ended the visit; the survey is then the check-out one. */
  thoiGianCheckOut?: string;
};
