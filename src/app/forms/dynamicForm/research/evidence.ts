/*
 * Turns a row of evidence into a form and the filled-in form back into a row. The choice between
 * 'File' and 'Link' opens the matching sub-form, and evidenceOf reads only the field that belongs
 * to that choice, so a leftover from the other one is dropped.
 */
import { DVMC_TYPE } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import type { FileItem } from '@/network/records/files';

import { elementOf, type FormElement } from '../formElement';

/** A piece of evidence: a file that the server holds, or a link. */
export type EvidenceRow = { tenMinhChung: string; link?: string; url?: string; isFile: boolean };

/**
 * The keys must match the element ids in formMinhChung.
 */
type EvidenceValues = {
  tenMinhChung?: string;
  loai?: string;
  fileDinhKem?: FileItem[];
  linkDinhKem?: string;
};

const { TEXT_INPUT, RADIO_BUTTON, UPLOAD_SINGLE } = DVMC_TYPE;
const isRequired = true;

export function formMinhChung(row?: EvidenceRow): FormElement[] {
  // The upload field works on a list, so the one stored url becomes a list of one item, or an
  // empty list when there is none.
  const file = elementOf(UPLOAD_SINGLE, 'fileDinhKem', translate('hoSoNhanSu:fileDinhKem'), {
    isRequired,
    value: row?.isFile && row.url ? [{ url: row.url }] : [],
  });
  // A file's url is held back here, so that switching the choice to 'Link' starts with an empty
  // text.
  const link = elementOf(TEXT_INPUT, 'linkDinhKem', 'Link đính kèm', {
    isRequired,
    value: row?.isFile ? '' : row?.url,
  });
  return [
    elementOf(TEXT_INPUT, 'tenMinhChung', 'Tên minh chứng', { isRequired, value: row?.tenMinhChung }),
    elementOf(RADIO_BUTTON, 'loai', translate('tavlo:Loai'), {
      isRequired,
      value: row && (row.isFile ? 'File' : 'Link'),
      dataSource: [
        { label: 'File', relatedElement: [file] },
        { label: 'Link', relatedElement: [link] },
      ],
    }),
  ];
}

/** The row that is kept. Its file must have been uploaded before. */
export function evidenceOf({ tenMinhChung = '', loai, fileDinhKem, linkDinhKem }: EvidenceValues): EvidenceRow {
  // Whatever isn't 'File' becomes a link, even a missing choice. The text goes into url too,
  // because formMinhChung fills the link field from there.
  if (loai !== 'File') return { tenMinhChung, link: linkDinhKem, url: linkDinhKem, isFile: false };
  // Only the first file counts; with an empty list the url is undefined.
  const [file] = (fileDinhKem ?? []) as { url: string }[];
  return { tenMinhChung, url: file?.url, isFile: true };
}
