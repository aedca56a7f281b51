import { DVMC_TYPE } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { withCode } from '@/core/utils/text';

import { elementOf, type FormElement } from '../formElement';
import type { MemberRow } from './members';

/** A chapter of a book as the gateway keeps it. */
export type ChapterRecord = {
  tenChuong?: string;
  loaiChuongSach?: string;
  isXuatBanQuocTe?: boolean;
  danhSachDongTacGia?: { _id: string }[];
};

const { TEXT_INPUT, DROP_LIST_SINGLE, DROP_LIST_MULTI, CHECK_BOX } = DVMC_TYPE;

/** The form of a chapter. Its authors are the members that the form lists at that time. */
export const formChuongSach = (members: MemberRow[], chapter: ChapterRecord = {}): FormElement[] => [
  elementOf(TEXT_INPUT, 'tenChuong', 'Tên chương', { isRequired: true, value: chapter.tenChuong }),
  elementOf(DROP_LIST_SINGLE, 'loai', translate('tavlo:Loai'), {
    isRequired: true,
    value: chapter.loaiChuongSach,
    dataSource: [{ label: 'Viết mới' }, { label: 'Chỉnh sửa bổ sung' }],
  }),
  elementOf(CHECK_BOX, 'isXuatBanQuocTe', 'Chương sách xuất bản quốc tế', { value: chapter.isXuatBanQuocTe }),
  elementOf(DROP_LIST_MULTI, 'dsTacGia', 'Danh sách tác giả', {
    isRequired: true,
    value: chapter.danhSachDongTacGia?.map(({ _id }) => _id),
    dataSource: members.map(({ nguoiKhaiBao, vaiTroKhcn }) => ({
      label: withCode(nguoiKhaiBao?.hoVaTen, vaiTroKhcn),
      value: nguoiKhaiBao?._id,
    })),
  }),
];

/** The rows of a table of chapters, from what is stored for it. Those that were filled in before are rows already. */
export const valueTableCS = (members: MemberRow[], chapters: (ChapterRecord | FormElement[])[]) =>
  chapters.map((chapter) => (Array.isArray(chapter) ? chapter : formChuongSach(members, chapter)));
