/*
 * Draws a sheet with the figures behind one course's hours. Whether it is open follows from the
 * course prop alone, so the parent opens it by passing a course and closes it by clearing that
 * prop in onClose. The total is shown as the record gives it, rounded; the formula at the foot
 * explains it but is not computed here.
 */
import { StyleSheet } from 'react-native';

import { LabelRows } from '@/common/components/rows/LabelRows';
import { roundNumberWith2DigitsAfterComma } from '@/core/utils/numbers';
import { WIDTH } from '@/core/utils/sizing';
import type { ConvertedCourse } from '@/network/records/teachingHours';
import { ActionSheet } from '@/platform/kit/ActionSheet';
import { Box } from '@/platform/kit/Box';
import { Heading, Text } from '@/platform/kit/Text';
import { colorOf } from '@/platform/kit/theme';

/**
 * The rows are built even while the sheet is closed, as JSX children are evaluated before
 * ActionSheet decides what to draw, so each read of course must allow for undefined.
 */
type Props = { course?: ConvertedCourse; onClose: () => void };

/** How the hours of a course were worked out. */
export const ContentActionSheet = ({ course, onClose }: Props) => (
  <ActionSheet isOpen={!!course} onClose={onClose}>
    <Box style={styles.content}>
      <Heading fontSize="md" color="primary.500">
        {course?.ten ?? '--'}
      </Heading>
      <LabelRows
        missing="--"
        rows={[
          { label: 'Tên học phần', value: course?.ten },
          { label: 'Mã HP', value: course?.ma },
          { label: 'Số tín chỉ', value: course?.soTinChi },
          { label: 'Sĩ số', value: course?.siSo },
          { label: 'Số tiết giảng dạy (1)', value: course?.soTiet },
          { label: 'Hệ số ĐBCLGD (2)', value: course?.heSoDBCLGD },
          { label: 'Tổng các hệ số có liên quan (3)', value: course?.tongHeSo },
          {
            label: 'Tổng giờ',
            value: roundNumberWith2DigitsAfterComma(course?.tongGio),
            textLabel: styles.total,
            textValue: [styles.total, styles.hours],
          },
        ]}
      />
      <Text fontSize="xs" italic>
        Tổng giờ = Số tiết giảng dạy (1) * Hệ số ĐBCLGD (2) * Tổng các hệ số có liên quan (3)
      </Text>
    </Box>
  </ActionSheet>
);

const styles = StyleSheet.create({
  content: { width: WIDTH(343), gap: 8 },
  total: { fontWeight: '600' },
  hours: { color: colorOf('green.600') },
});
