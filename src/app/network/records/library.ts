export type LibraryVisit = {
  _id?: string;
  thoiGianCheckIn?: string;
  /** Missing while the visit lasts. */
  thoiGianCheckOut?: string;
  /** The part of the day, such as "Sáng". */
  buoi?: string;
  createdAt?: string;
};

/** Set when the scan ended a visit. */
export type LibraryCheckIn = { trangThaiCheckOut?: string | boolean };
