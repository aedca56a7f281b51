import type { Fault } from '../gateway/faults';
import { appTest } from './support/appTest';
import type { App } from './support/startApp';

const PATH = '/tcns/qua-trinh-cu-di-dao-tao-boi-duong/me/gui-duyet';
const LIST = `${PATH}/page`;

async function openTrainings({ open, press, see }: App) {
  await open('QUATRINHCUDIDTBD');
  await press('Cá nhân tự đi');
  await see('Chờ xử lý');
}

/** Corrects one field of the training that waits, and comes back to the list. */
async function correct({ press, fill, see }: App, field: string, value: string) {
  await press('Chờ xử lý');
  await fill(field, value);
  await press('Chỉnh sửa');
  await see('Cập nhật thành công');
  await see('Cá nhân tự đi');
}

/** Hits the list that loads anew after the next save. The call before it asks for what is stored by then. */
async function faultAfterSave({ gateway }: App, fault: Omit<Fault, 'path'>) {
  await gateway.fault({ path: LIST, times: 1 });
  await gateway.fault({ path: LIST, times: 1, ...fault });
}

appTest(
  'a second correction right after the first keeps both',
  async (app) => {
    await openTrainings(app);
    await faultAfterSave(app, { delay: 3000 });
    await correct(app, 'Địa điểm tổ chức', 'Cần Thơ');
    // The keyboard is where it was, as soon as the row can have it.
    await app.page.locator(':focus', { hasText: 'Chờ xử lý' }).waitFor();
    await correct(app, 'Kinh phí', '7000000');
    const changes = (await app.gateway.requests(PATH)).filter(({ method }) => method === 'PUT');
    expect(changes.at(-1)).toMatchObject({ body: { diaDiemToChuc: 'Cần Thơ', kinhPhi: 7_000_000 } });
  },
  { as: 'gv001' },
);

appTest(
  'a list that fails after a save covers no success and shows no old rows, and one after a lost answer tells what became of it',
  async (app) => {
    await openTrainings(app);
    await faultAfterSave(app, { status: 500 });
    await correct(app, 'Địa điểm tổ chức', 'Cần Thơ');
    await app.missing('Chờ xử lý');
    await app.see('Cập nhật thành công');
    await app.press('Thử lại');

    await app.see('Chờ xử lý');
    await app.press('Từ chối');
    await app.gateway.fault({ path: `${PATH}/*`, method: 'DELETE', broken: 'proxy', times: 1 });
    await app.press('Xóa');
    await app.press('Đồng ý');
    await app.see('Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.');
    await app.press('Quay lại');
    await app.missing('Từ chối');
  },
  { as: 'gv001' },
);
