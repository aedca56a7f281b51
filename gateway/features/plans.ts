/*
 * Serves yearly plans and the tasks under them, and takes progress reviews. Plans are computed per
 * request, while tasks are held in one map by round id. That map is shared by all callers, so a
 * review changes the task that others read afterwards.
 */
import type { PlanTask, ProgressReview } from '@/network/records/workPlans';
import { shared } from '../collections';
import { activityPlans, annualPlans, roundId, rounds, tasksOf, YEARS } from '../data/plans';
import { fullName } from '../data/people';
import { codeOf } from '../data/records';
import { now } from '../dates';
import { documentAt } from '../documents';
import { pageOf } from '../query';
import { Answer, type Call, type Routes } from '../routes';

const tasks = shared(() => new Map(YEARS.map((ago) => [roundId(ago), tasksOf(ago)])));

/** Lays a review over its task, and notes who gave it. */
function review({ params, body, person }: Call) {
  // These three fields belong to the note; whatever else the body has is laid over the task
  // itself.
  const { ghiChu, trangThaiTienDoCongViec, soNgayChamTienDo, ...progress } = body as ProgressReview;
  // The path names no round, so the tasks of every round are searched.
  const task = [...tasks().values()].flat().find(({ _id }) => _id === params.id);
  if (!task) return undefined;
  // Changes the stored task in place. Earlier notes are copied in first and the new one goes at
  // the end, signed with the person who sent the review.
  Object.assign(task, progress, {
    ghiChuTienDoCongViec: [
      ...(task.ghiChuTienDoCongViec ?? []),
      {
        thoiGian: now(),
        trangThaiTienDoCongViec,
        soNgayChamTienDo,
        noiDungGhiChu: ghiChu,
        tenNguoiDienTienDo: fullName(person),
        maNguoiDienTienDo: codeOf(person),
      },
    ],
  });
  return new Answer({ success: true, data: task });
}

/** A task with addresses for the files that stand by their title. */
const told = ({ urlsDinhKem, ...task }: PlanTask, origin: string): PlanTask => ({
  ...task,
  urlsDinhKem: urlsDinhKem?.map((file) => (file?.includes('://') === false ? documentAt(origin, file) : file)),
});

/**
 * An unknown round counts as the current one, 0. The task list doesn't do this: there an unknown
 * round gives an empty page.
 */
const agoOf = ({ params }: Call) => YEARS.find((ago) => roundId(ago) === params.round) ?? 0;

export const routes: Routes = {
  'GET /tavlo/dot-xay-dung-ke-hoach-nam/many': rounds,
  'GET /tavlo/ke-hoach-nam/page': (call) => pageOf(YEARS.flatMap(annualPlans), call),
  'GET /tavlo/ke-hoach-hoat-dong-nam/dot/:round/can-bo': (call) =>
    pageOf(activityPlans(agoOf(call), call.origin), call),
  'GET /tavlo/to-chuc-cong-viec/dot/:round/me': (call) =>
    pageOf(
      tasks()
        .get(call.params.round ?? '')
        ?.map((task) => told(task, call.origin)) ?? [],
      call,
    ),
  'PUT /tavlo/to-chuc-cong-viec/:id/tien-do-cong-viec': review,
};
