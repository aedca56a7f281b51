import type { SurveyForm, SurveyQuestion } from '@/network/records/surveys';

const choices = (question: string, ...texts: string[]) =>
  texts.map((noiDung, i) => ({ _id: `${question}-${i + 1}`, noiDung }));

const satisfaction: SurveyQuestion[] = [
  {
    _id: 'service-use',
    loai: 'MultipleChoice',
    noiDungCauHoi: 'Bạn đã dùng những dịch vụ nào trong học kỳ này?',
    batBuoc: true,
    luaChon: choices('service-use', 'Thư viện', 'Ký túc xá', 'Phòng máy tính', 'Nhà ăn'),
  },
  {
    _id: 'service-place',
    loai: 'SingleChoice',
    noiDungCauHoi: 'Bạn thường học ở đâu?',
    cauTraLoiKhac: true,
    luaChon: choices('service-place', 'Thư viện', 'Phòng tự học của khoa', 'Ở nhà'),
  },
  {
    _id: 'service-score',
    loai: 'NumericRange',
    noiDungCauHoi: 'Mức độ hài lòng chung',
    batBuoc: true,
    gioiHanDuoiTuyenTinh: 1,
    gioiHanTrenTuyenTinh: 5,
  },
  { _id: 'service-ideas', loai: 'Text', noiDungCauHoi: 'Điều gì nên được cải thiện trước tiên?' },
];

/** All forms of questions, whatever they are for: the app asks for each by its id. */
export const surveyForms: SurveyForm[] = [
  {
    _id: 'form-services',
    loai: 'Khảo sát',
    tieuDe: 'Khảo sát chất lượng dịch vụ hỗ trợ sinh viên',
    moTa: 'Ý kiến của bạn giúp nhà trường phục vụ tốt hơn. Khảo sát mất khoảng hai phút.',
    danhSachKhoi: [{ _id: 'services', tieuDe: 'Dịch vụ của trường', danhSachCauHoi: satisfaction }],
  },
];
