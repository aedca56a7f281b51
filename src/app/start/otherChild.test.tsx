/*
 * Checks when a parent is offered another child after opening a notification. `tap` signs a parent
 * in, chooses the child sv001 and calls `offerOtherChild`, which asks the test gateway whom the
 * notification is about. The first table holds cases that lead to the question, the second those
 * that mustn't.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { STORAGE_KEY_SSOID_CON } from '@/core/storage/keys';
import { load, save } from '@/core/storage/storage';
import type { NotificationData } from '@/platform/types';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { studiedBy } from '../../../gateway/data/classes';
import { known } from '../../../gateway/data/people';
import { offerOtherChild } from './otherChild';

const classOf = (username: string) => studiedBy(known(username), 0)[0]!.id;
const QUESTION = /^Thông báo này không phải của/;

async function tap(data: NotificationData) {
  await renderScreen(() => null, { as: 'ph001' });
  // Without a chosen child `offerOtherChild` returns at once and asks nothing.
  save(STORAGE_KEY_SSOID_CON, 'sso-sv001');
  const openAgain = jest.fn();
  offerOtherChild(data, openAgain);
  return openAgain;
}

it.each<[string, NotificationData]>([
  ['class', { notifType: 'DIEM_DANH', idLopTinChi: classOf('sv002') }],
  ['administrative class', { notifType: 'LOP_HANH_CHINH', idLopHanhChinh: 'class-of-another' }],
  ['request', { notifType: 'DICH_VU_MOT_CUA', id: 'request-of-another' }],
  ['reminder', { _id: 'notification-debts' }],
])('offers a parent the other child, whose %s it is about', async (_, data) => {
  const openAgain = await tap(data);
  await screen.findByText(QUESTION);
  // The question alone changes nothing; agreeing clears the choice and hands `openAgain` to the
  // screen where a child is chosen.
  expect(load(STORAGE_KEY_SSOID_CON)).toBe('sso-sv001');
  fireEvent.press(screen.getByText('Đồng ý'));
  await waitFor(() => expect(currentScreen()).toEqual(['SWITCHROLE', { isPhuHuynh: true, onChosen: openAgain }]));
  expect(load(STORAGE_KEY_SSOID_CON)).toBeNull();
});

it.each<[string, NotificationData]>([
  ['the chosen child’s class', { notifType: 'DIEM_DANH', idLopTinChi: classOf('sv001') }],
  ['what can’t be asked for', { _id: 'n1' }],
])('asks nothing about %s', async (_, data) => {
  // A 404 counts as another child's, a 500 does not, so the reminder `n1` must raise no question.
  await app.gateway.fault({ path: '/notification/notification/n1/me', status: 500 });
  await tap(data);
  await waitFor(async () => expect(await app.gateway.requests()).not.toHaveLength(0));
  // The requests have gone out, but their answers still need time to raise a question.
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(screen.queryByText(QUESTION)).toBeNull();
});
