/*
 * Lists, adds, changes and deletes the bonus points of a class. Each address starts with
 * `DIEM_CONG` and names the class, and the three writes also pass a message code.
 */
import { MESSAGE_CODE } from '../http/messages';
import type { Page, PageQuery } from '../http/types';
import type { BonusPoint, NewBonusPoint } from '../records/bonusPoints';
import { asResult, del, get, path, post, put } from './helpers';

// Practice groups keep their bonus points under an id of their own.
const DIEM_CONG = '/qldt/diem-cong-lhp';

export const fetchDiemLHP = (classId: string, query: PageQuery) =>
  asResult<Page<BonusPoint>>(get(path`${DIEM_CONG}/page/lop-hoc-phan/${classId}`, query));

export const addBonusPoint = (classId: string, point: NewBonusPoint) =>
  asResult<BonusPoint>(post(path`${DIEM_CONG}/lop-hoc-phan/${classId}`, point, MESSAGE_CODE.THEM_MOI));

/**
 * The point's id comes first: `p1` in class `c1` gives `/p1/lop-hoc-phan/c1`. Both are strings, so
 * the compiler won't notice a swap.
 */
export const editBonusPoint = (id: string, classId: string, point: NewBonusPoint) =>
  asResult<BonusPoint>(put(path`${DIEM_CONG}/${id}/lop-hoc-phan/${classId}`, point, MESSAGE_CODE.LUU));

export const delBonusPoint = (id: string, classId: string) =>
  asResult(del(path`${DIEM_CONG}/${id}/lop-hoc-phan/${classId}`, MESSAGE_CODE.XOA));
