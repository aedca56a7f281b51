/**
 * Lists the kinds of change a declaration can report, grouped under the headings shown to the
 * person. A section either is a change itself, with a name, or only groups entries that have
 * names; changeNames flattens both into one list in the same order. Those names are the keys under
 * bienDong, and changeField builds the form's field names from them. Some, such as nhaO and tien,
 * are also names of asset lists, and the bienDong_ prefix keeps the two apart in the shared form.
 */
type AssetChange = { title: string; name: string };

/** What may have changed since the last declaration; a section with entries is only their heading. */
export const changeSections: readonly (AssetChange | { title: string; entries: readonly AssetChange[] })[] = [
  {
    title: 'Quyền sử dụng thực tế đối với đất',
    entries: [
      { title: 'Đất ở', name: 'datO' },
      { title: 'Các loại đất khác', name: 'cacLoaiDatKhac' },
    ],
  },
  {
    title: 'Nhà ở, công trình xây dựng khác',
    entries: [
      { title: 'Nhà ở', name: 'nhaO' },
      { title: 'Công trình xây dựng khác', name: 'cacLoaiCongTrinhXayDungKhac' },
    ],
  },
  {
    title: 'Tài sản khác gắn liền với đất',
    entries: [
      { title: 'Cây lâu lăm, rừng sản xuất', name: 'cayLauNam' },
      { title: 'Vật kiến trúc gắn liền với đất', name: 'vatKienTrucGanLienVoiDat' },
    ],
  },
  {
    title: 'Vàng, kim cương, bạch kim và các kim loại quý, đá quý khác có tổng giá trị từ 50 triệu đồng trở lên',
    name: 'kimLoaiDaQuy',
  },
  {
    title:
      'Tiền (tiền Việt Nam, ngoại tệ) gồm tiền mặt, tiền cho vay, tiền trả trước, tiền gửi cá nhân, tổ chức trong nước, tổ chức nước ngoài tại Việt Nam mà tổng giá trị quy đổi từ 50 triệu đồng trở lên',
    name: 'tien',
  },
  {
    title:
      'Cổ phiếu, trái phiếu, vốn góp, các loại giấy tờ có giá khác mà tổng giá trị từ 50 triệu đồng trở lên (khai theo từng loại)',
    entries: [
      { title: 'Cổ phiếu', name: 'coPhieu' },
      { title: 'Trái phiếu', name: 'traiPhieu' },
      { title: 'Vốn góp', name: 'vonGop' },
      { title: 'Các loại giấy tờ có giá khác', name: 'cacLoaiGiayToKhac' },
    ],
  },
  {
    title: 'Tài sản khác có giá trị từ 50 triệu đồng trở lên',
    entries: [
      {
        title:
          'Tài sản theo quy định của pháp luật phải đăng ký sử dụng và được cấp giấy đăng ký (tầu bay, tàu thủy, thuyền, máy ủi, máy xúc, ô tô, mô tô, xe gắn máy...)',
        name: 'taiSanTheoQuyDinh',
      },
      {
        title: 'Tài sản khác (đồ mỹ nghệ, đồ thờ cúng, bàn ghế, cây cảnh, tranh ảnh, các loại tài sản khác)',
        name: 'taiSanKhac',
      },
    ],
  },
  { title: 'Tài sản ở nước ngoài', name: 'taiSanONuocNgoai' },
  { title: 'Tổng thu nhập giữa 02 lần kê khai', name: 'tongThuNhapGiuaHaiLanKeKhai' },
];

/**
 * A heading contributes its entries and not itself, so the land section yields datO and
 * cacLoaiDatKhac. Only names in this list are read back from the form; a stored change under
 * another name survives because declarationWith spreads the stored bienDong first.
 */
export const changeNames = changeSections.flatMap((section) =>
  'entries' in section ? section.entries.map(({ name }) => name) : [section.name],
);
