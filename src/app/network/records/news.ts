export type NewsTopic = {
  _id: string;
  name?: string;
  /** News or frequently asked questions, a `COMON_TOPIC` text. */
  type?: string;
  order?: number;
  /** The topic's news are posts of the public web site, in the category `idCategoryWp`. */
  isTinTucWP?: boolean;
  idCategoryWp?: number;
};

/** A news item of the app itself. */
export type NewsArticle = {
  _id: string;
  /** What a read-later mark refers to. */
  id?: string | number;
  tieuDe?: string;
  moTa?: string;
  /** HTML. */
  noiDung?: string;
  ngayDang?: string;
  urlAnhDaiDien?: string;
  nguoiDang?: { hoTen?: string };
  idTopic?: string;
};

/** A post of the university's public web site. The rendered texts are HTML. */
export type WebsitePost = {
  id: number;
  date?: string;
  title?: { rendered?: string };
  excerpt?: { rendered?: string };
  content?: { rendered?: string };
  _embedded?: { 'wp:featuredmedia'?: { source_url?: string }[] };
};

export type GuidanceFile = { _id: string; ten?: string; url?: string };

export type GuidanceDocument = {
  _id: string;
  ten?: string;
  moTa?: string;
  doiTuong?: string;
  danhSachTep?: GuidanceFile[];
};
