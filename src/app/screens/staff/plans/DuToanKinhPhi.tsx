/*
 * Shows the lines of a plan's budget with their total on top. `costOf` gives the cost of a line
 * both to the total and to the line's details, so the two can't disagree. Cards carry the short
 * form and a press shows the rest.
 */
import { PageScroll } from '@/common/components/screen/PageScroll';
import { formatVND, knownVND, sum } from '@/core/utils/numbers';
import type { ActivityPlan, BudgetEstimateLine } from '@/network/records/workPlans';
import { Text } from '@/platform/kit/Text';

import { CardsWithDetails } from './CardsWithDetails';

/** What a plan is expected to cost. */
export function DuToanKinhPhi({ item }: { item: ActivityPlan }) {
  // A plan without lines gets an empty list, so the sum has nothing to add and the cards show
  // their empty state.
  const lines = item.danhSachDuToanKinhPhi ?? [];
  return (
    <PageScroll>
      <Text fontWeight="600">Tổng tiền: {formatVND(sum(lines.map(costOf)))}</Text>
      <CardsWithDetails
        rows={lines}
        card={({ hoatDong = '', soLuong, dinhMuc }, i) => ({
          title: `${i + 1}. ${hoatDong}`,
          lines: [
            ['Số lượng', soLuong || undefined],
            ['Định mức', knownVND(dinhMuc)],
          ],
        })}
        details={(line) => [
          { label: 'Tên kế hoạch chuyên môn', value: line.hoatDong, mutiline: true },
          { label: 'Đơn vị tính', value: unitOf(line) },
          { label: 'Số lượng', value: line.soLuong || undefined },
          { label: 'Định mức', value: knownVND(line.dinhMuc) },
          { label: 'Thành tiền', value: knownVND(costOf(line)) },
          { label: 'Tiến độ hoàn thành', value: line.tienDoHoanThanh },
          { label: 'Chứng từ yêu cầu', value: line.chungTuYeuCau },
          { label: 'Tệp đính kèm', value: line.tepDinhKem, isLink: line.tepDinhKem },
          { label: 'Ghi chú', value: line.ghiChu },
        ]}
      />
    </PageScroll>
  );
}

/**
 * Quantity times rate: 3 at 200000 cost 600000. A missing factor counts as 0, which keeps NaN out
 * of the total.
 */
const costOf = ({ soLuong = 0, dinhMuc = 0 }: BudgetEstimateLine) => soLuong * dinhMuc;

/**
 * 'KHAC' takes its name from the free text, so 'Bộ' gives 'Khác (Bộ)'. An unknown or missing code
 * gives undefined rather than the raw code.
 */
function unitOf({ donViTinh, donViTinhKhac = '' }: BudgetEstimateLine) {
  if (donViTinh === 'NGUOI') return 'Người';
  if (donViTinh === 'NGAY') return 'Ngày';
  return donViTinh === 'KHAC' ? `Khác (${donViTinhKhac})` : undefined;
}
