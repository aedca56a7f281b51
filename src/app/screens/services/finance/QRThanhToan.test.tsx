import { act, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { createTransaction } from '@/network/calls/finance';
import { app, renderScreen } from '@/testing/renderScreen';

import { billsOf } from '../../../../../gateway/data/fees';
import { known } from '../../../../../gateway/data/people';
import QRThanhToan from './QRThanhToan';

it('asks nobody to pay again who comes back from the bank’s app', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const comeBack = () => act(() => listen.mock.calls.forEach(([, listener]) => listener('active')));
  const { code } = billsOf(known('sv002'))[0]!;
  const infoDot = { identityCode: code, soTienConLai: 501_000, dotThu: { suDungVi: true } };
  await renderScreen(QRThanhToan, { as: 'sv002', params: { infoDot } });
  const nothingToPay = 'Khoản thu này không còn lệnh chuyển khoản nào đang chờ';
  await screen.findByText(nothingToPay);

  await createTransaction({ billIdentityCode: code, topupAmount: 1000, fullBill: true, paymentType: 'bank' });
  comeBack();
  await screen.findByText('1.000 VNĐ');
  expect(screen.getByText('Ví trả phần còn lại')).toBeTruthy();
  expect(screen.getByText('500.000 VNĐ')).toBeTruthy();
  await app.gateway.passTime(2);
  comeBack();
  expect(await screen.findByText(nothingToPay)).toBeTruthy();
});
