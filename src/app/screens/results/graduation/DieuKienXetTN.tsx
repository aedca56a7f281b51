/*
 * Loads the student's progress for the chosen major and derives everything on the page from that
 * one record. listDKHT yields the cards for study conditions, `thongTinCdr` the cards for
 * certificates, and isReady the verdict below them. The verdict has three outcomes, as the list of
 * certificates may be unknown.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMajors } from '@/common/components/courses/useMajors';
import { evenWithout } from '@/common/components/load/allOf';
import { LoadedPage } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { recordOf } from '@/network/calls/answers';
import { getThongTinSinhVien } from '@/network/calls/results';
import { Heading, Text } from '@/platform/kit/Text';

import { CardGrid } from '../CardGrid';
import { isReady, listDKHT } from './conditions';
import { CertificateCard, StudyConditionCard } from './ItemChungChiCDR';

/** Everything that graduation asks for, and whether the student has it. */
export function DieuKienXetTN() {
  // The load comes after the majors, but majors.test.tsx expects the conditions to show even if
  // these can't be had. The code is then an empty string. As the code is also the load's
  // dependency, choosing another major asks again.
  const majors = useMajors();
  const majorCode = majors.chosen?.ma ?? '';
  const progress = useLoad(() => recordOf(getThongTinSinhVien(majorCode)), [majorCode], { after: evenWithout(majors) });
  return (
    <LoadedPage of={progress}>
      {(it) => (
        <>
          <Box title="Điều kiện học tập">
            {listDKHT(it).map((condition) => (
              <StudyConditionCard key={condition.title} condition={condition} />
            ))}
          </Box>
          <Box title="Chứng chỉ chuẩn đầu ra">
            {it.thongTinCdr?.map((certificate, i) => (
              <CertificateCard key={i} certificate={certificate} />
            ))}
          </Box>
          <ViewResult dat={isReady(it)} />
        </>
      )}
    </LoadedPage>
  );
}

const Box = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.box}>
    <Heading fontSize="sm">{title.toUpperCase()}</Heading>
    <CardGrid>{children}</CardGrid>
  </View>
);

/**
 * An undefined `dat` gets the same icon and colours as false, so only the sentence tells "not
 * known" from "not yet".
 */
const ViewResult = ({ dat }: { dat?: boolean }) => (
  <View style={[styles.result, { backgroundColor: dat ? '#d8eacd' : '#fff3da' }]}>
    <ItemIconSVG title={dat ? 'Hoàn thành' : 'Chưa đạt'} width={16} height={16} />
    <Text fontSize="sm" color={dat ? '#389500' : '#FFAF0B'} style={styles.resultText}>
      {verdict(dat)}
    </Text>
  </View>
);

/**
 * Undefined comes from isReady when both study conditions are met but there is no list of
 * certificates. A failed study condition gives false, with or without the list.
 */
function verdict(isReady?: boolean) {
  // Has to come before the choice below, which would take undefined for false and tell the student
  // that something is lacking.
  if (isReady === undefined)
    return ' Chưa có thông tin chứng chỉ nên chưa biết bạn đã đủ điều kiện xét tốt nghiệp hay chưa';
  return isReady ? ' Bạn đã đủ điều kiện xét tốt nghiệp' : ' Bạn chưa đủ điều kiện xét tốt nghiệp';
}

/**
 * The shrinking text lets a long verdict wrap beside its icon instead of pushing past the edge of
 * the row.
 */
const styles = StyleSheet.create({
  box: { gap: HEIGHT(12), marginBottom: HEIGHT(8) },
  result: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: WIDTH(12),
    borderRadius: WIDTH(8),
  },
  resultText: { flexShrink: 1 },
});
