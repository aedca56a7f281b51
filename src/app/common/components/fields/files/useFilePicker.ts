import { translate } from '@/core/i18n/translate';
import { getAllowFileType } from '@/core/utils/files';
import { useLatest } from '@/core/utils/hooks';
import { showToastWarn } from '@/core/utils/interaction';
import { allowPicked } from '@/core/utils/showLink';
import type { FileItem } from '@/network/records/files';

import { addFiles, type FileLimits, type FileProblem, maxFiles } from './fileRules';
import { pickFiles } from './pickFiles';

export type FileWarnings = Record<FileProblem, (limit: number) => string>;

const tooMany = (number: number) => translate('tavlo:Chon_file_toi_da', { number });
const usualWarnings: FileWarnings = {
  full: tooMany,
  tooMany,
  invalid: () => translate('tavlo:File_khong_hop_le'),
  tooLarge: () => translate('tavlo:Qua_dung_luong_file'),
};

export type FilePickerOptions = FileLimits & { fileTypeAllow?: string[] };

/** Phones give nothing of a choice when one of its files can't be read, such as a photo that is only in the cloud. */
const UNREADABLE = 'Không đọc được tệp nên chưa thêm tệp nào. Hãy tải tệp về máy rồi chọn lại.';

type Held = { files: FileItem[]; onChange: (files: FileItem[]) => void };

/** Picks further files for a list, within its limits. */
export function useFilePicker({ files, onChange }: Held, options: FilePickerOptions, warnings = usualWarnings) {
  const latest = useLatest(files);
  const warn = (problem: FileProblem) => showToastWarn(warnings[problem](maxFiles(options)));

  return async () => {
    // A single file is replaced.
    if (!options.singleType && files.length === maxFiles(options)) return warn('full');
    const groups = getAllowFileType(options.fileTypeAllow);
    const picked = await pickFiles(groups, !options.singleType).catch(() => showToastWarn(UNREADABLE));
    if (!picked) return undefined;

    picked.forEach(allowPicked);
    const outcome = addFiles(latest.current, picked, options);
    if (outcome.files) onChange(outcome.files);
    if (outcome.problem) warn(outcome.problem);
    return undefined;
  };
}
