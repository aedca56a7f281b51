/*
 * Opens the form of `ThemMoiTCNS` with fields given by the caller and presses save, once for a
 * kind that can be saved and once for one that can't.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { DVMC_TYPE } from '@/core/constants/formFields';
import { TCNS_TYPE } from '@/core/constants/personnel';
import { elementOf } from '@/forms/dynamicForm/formElement';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import ThemMoiTCNS from './ThemMoiTCNS';

/**
 * The values stand in the elements already, so the form can be saved without typing.
 */
const relatedElement = [
  elementOf(DVMC_TYPE.TEXT_INPUT, 'hoVaTen', 'Họ và tên', { value: 'Lan' }),
  elementOf(DVMC_TYPE.TEXT_INPUT, 'namSinh', 'Năm sinh', { value: '1960' }),
];

it('saves an entry in the way of its kind, and refreshes the caller once that was read', async () => {
  const onAddItem = jest.fn();
  const params = { type: TCNS_TYPE.MOI_QUAN_HE_BAN_THAN, relatedElement, idUser: 'record', onAddItem };
  await renderScreen(ThemMoiTCNS, { as: 'gv001', params });
  fireEvent.press(await screen.findByText('Lưu'));

  await screen.findAllByText('Thêm mới thành công');
  // The entry is stored by now, but the caller is told only when the notice is closed.
  expect(onAddItem).not.toHaveBeenCalled();
  fireEvent.press(await screen.findByText('Đồng ý'));
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  expect(onAddItem).toHaveBeenCalledTimes(1);
  // The year goes as the number 1960 though the field holds a text, and `nguoiPhuThuoc` goes as
  // false though the form has no field for it.
  const body = { hoVaTen: 'Lan', namSinh: 1960, nguoiPhuThuoc: false, thongTinNhanSuId: 'record' };
  expect(await app.gateway.requests('/tcns/')).toMatchObject([{ method: 'POST', body }]);
});

// `NGOAI_NGU` has no entry among the kinds, so the general error appears and nothing is sent.
it('says that a kind without a way to save failed', async () => {
  await renderScreen(ThemMoiTCNS, { as: 'gv001', params: { type: TCNS_TYPE.NGOAI_NGU, onAddItem: jest.fn() } });
  fireEvent.press(await screen.findByText('Lưu'));
  await screen.findByText('Đã có lỗi xảy ra');
  expect(await app.gateway.requests('/tcns/')).toEqual([]);
});
