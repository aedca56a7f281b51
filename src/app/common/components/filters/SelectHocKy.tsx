import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { getDSKyHoc } from '@/network/calls/courseRegistration';
import type { SemesterRecord } from '@/network/records/courseRegistration';

import { useLoad } from '../load/useLoad';
import { ViewFilterNB } from './ViewFilterNB';

type Props = {
  // Both hear of the newest semester once it is known; of none when there is none or they couldn't be loaded.
  onChange?: (code?: string) => void;
  onChangeObject?: (semester?: SemesterRecord) => void;
  width?: number;
  marginBottom?: number;
};

/** The student's semesters, the newest first. */
export function SelectHocKy({ onChange, onChangeObject, width = WIDTH(343), marginBottom = HEIGHT(16) }: Props) {
  const report = (semester?: SemesterRecord) => {
    onChange?.(semester?.ma);
    onChangeObject?.(semester);
  };
  const { data: semesters = [], isLoading } = useLoad(async () => {
    const answer = await getDSKyHoc({ condition: { active: true }, sort: { ma: -1 } });
    const found = answer?.data?.data ?? [];
    report(found[0]);
    return found;
  });
  return (
    <ViewFilterNB
      data={semesters.map(({ ma, ten = ma }) => ({ label: ten, value: ma }))}
      onChange={(code) => report(semesters.find(({ ma }) => ma === code))}
      loading={isLoading}
      width={width}
      marginBottom={marginBottom}
      alignSelf="center"
    />
  );
}
