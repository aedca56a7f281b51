/*
 * Slots given out of order must come back sorted by day and their weeks by number, and a room that
 * already begins with "Phòng" must not get the word twice.
 */
import { renderLich } from './renderLich';

it('tells when a class meets, from Monday on', () => {
  const sunday = { thu: 7, tietBatDau: 1, soTiet: 2, tenNhanSu: 'Lê Thị Hoa', phongHoc: 'Phòng máy 3' };
  const tuesday = {
    thu: 2,
    tietBatDau: 4,
    soTiet: 3,
    danhSachTuan: [{ tuan: 10 }, { tuan: 9 }],
    nhanSu: { hoDem: 'Trần Văn', ten: 'Bình' },
    phongHoc: 'A2-305',
  };
  expect(renderLich({ _id: '1', maHoaLichHoc: [sunday, tuesday] })?.split('\n')).toEqual([
    'Thứ 3, tiết 4-6, 2 tuần (9,10), Trần Văn Bình, phòng A2-305',
    'Chủ nhật, tiết 1-2, 0 tuần (), Lê Thị Hoa, Phòng máy 3',
  ]);
});
