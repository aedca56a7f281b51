import type { ELoaiPhanHoi } from '@/core/constants/surveys';
import type { ValueOf } from '@/core/constants/valueTable';
import type { NewsTopic } from './news';

export type NewFeedback = {
  noiDungPhanHoi: string;
  tieuDe?: string;
  /** The unit that receives it. */
  maDonVi: string;
  loaiPhanHoi: ValueOf<typeof ELoaiPhanHoi>;
  urlPhanAnh?: string;
};

export type FeedbackItem = Partial<NewFeedback> & {
  _id?: string;
  /** The request that the feedback is about. */
  idDonDVMC?: string;
  createdAt?: string;
  thoiGianHoi?: string;
  daTraLoiPhanHoi?: boolean;
  noiDungTraLoiPhanHoi?: string;
  thoiGianTraLoi?: string;
  /** Who answered. */
  tenChuyenVien?: string;
};

/** A subject of feedback and the unit that receives it. */
export type FeedbackTopic = { tenLinhVuc?: string; maDonVi?: string };

/** The answer is HTML. */
export type FaqQuestion = {
  _id?: string;
  cauHoi?: string;
  cauTraLoi?: string;
  idTopic?: string;
  topic?: Pick<NewsTopic, 'name'>;
};
