import type { Fault } from '../gateway/faults';
import { appTest } from './support/appTest';
import { noteNotices } from './support/notices';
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

const changes = async ({ gateway }: App) => (await gateway.requests(PATH)).filter(({ method }) => method === 'PUT');

/** The same, with a fault that hits the list once it loads anew after the save. */
async function correctWithFault(app: App, fault: Omit<Fault, 'path'>) {
  const { gateway } = app;
  await gateway.fault({ path: `${PATH}/*`, method: 'PUT', isHeld: true, times: 1 });
  const faultList = async () => {
    while (!(await changes(app)).length);
    await gateway.fault({ path: LIST, times: 1, ...fault });
    await gateway.release();
  };
  await Promise.all([correct(app, 'Địa điểm tổ chức', 'Cần Thơ'), faultList()]);
}

appTest(
  'a second correction right after the first keeps both',
  async (app) => {
    await openTrainings(app);
    await correctWithFault(app, { delay: 3000 });
    // The keyboard is where it was, as soon as the row can have it.
    await app.page.locator(':focus', { hasText: 'Chờ xử lý' }).waitFor();
    await correct(app, 'Kinh phí', '7000000');
    expect((await changes(app)).at(-1)).toMatchObject({ body: { diaDiemToChuc: 'Cần Thơ', kinhPhi: 7_000_000 } });
  },
  { as: 'gv001' },
);

appTest(
  'a list that fails after a save covers no success and shows no old rows, and one after a lost answer tells what became of it',
  async (app) => {
    await openTrainings(app);
    const notices = await noteNotices(app.page);
    // A list that has failed is asked for again as soon as it comes to the front.
    await correctWithFault(app, { status: 500, times: 9 });
    await app.missing('Chờ xử lý');
    await app.see('Thử lại');
    await app.gateway.clearFaults();
    await app.press('Thử lại');
    expect(await notices.jsonValue()).toEqual(['Cập nhật thành công']);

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
