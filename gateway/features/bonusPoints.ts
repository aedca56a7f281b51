/*
 * Lists, adds, changes and drops the bonus points of a class, all in the one list that
 * `bonusPoints()` gives.
 */
import type { NewBonusPoint } from '@/network/records/bonusPoints';
import { bonusPoints } from '../data/bonusPoints';
import { now } from '../dates';
import { pageOf } from '../query';
import type { Call, Routes } from '../routes';
import { add, change, drop } from '../rows';

/** What is written today. */
const written = (call: Call) => {
  // Only these three fields are taken from the body. The class comes from the address and the time
  // from the clock, so neither can be sent by the caller.
  const { sinhVienSsoId, diemCong, chuThich } = call.body as NewBonusPoint;
  return { ...call, body: { sinhVienSsoId, diemCong, chuThich, classId: call.params.class, updatedAt: now() } };
};

export const routes: Routes = {
  'GET /qldt/diem-cong-lhp/page/lop-hoc-phan/:class': (call) =>
    pageOf(
      bonusPoints().filter(({ classId }) => classId === call.params.class),
      call,
    ),
  'POST /qldt/diem-cong-lhp/lop-hoc-phan/:class': (call) => add(bonusPoints(), written(call)),
  'PUT /qldt/diem-cong-lhp/:id/lop-hoc-phan/:class': (call) => change(bonusPoints(), written(call)),
  'DELETE /qldt/diem-cong-lhp/:id/lop-hoc-phan/:class': (call) => drop(bonusPoints(), call),
};
