import type { GuidanceDocument, NewsArticle, NewsTopic } from '@/network/records/news';
import { collection } from '../collections';
import { questionTopics } from '../data/frequentQuestions';
import { inDays } from '../dates';
import { picture } from '../pictures';
import { pageOf, selected } from '../query';
import type { Call, Routes } from '../routes';

const topics: NewsTopic[] = [
  { _id: 'topic-study', name: 'Đào tạo', type: 'Tin tức', order: 1 },
  { _id: 'topic-life', name: 'Đời sống sinh viên', type: 'Tin tức', order: 2 },
  ...questionTopics,
];

const headlines: [title: string, summary: string, topic: string][] = [
  [
    'VUXA khai giảng năm học mới với hơn 4.000 tân sinh viên',
    'Lễ khai giảng diễn ra trang trọng tại sân trung tâm.',
    'topic-life',
  ],
  ['Mở đăng ký học phần học kỳ tới', 'Sinh viên đăng ký theo khung giờ của từng khoá.', 'topic-study'],
  [
    'Đội Robocon của trường vào vòng chung kết toàn quốc',
    'Sau ba trận thắng liên tiếp, đội tuyển giành vé đi tiếp.',
    'topic-life',
  ],
  [
    'Ngày hội việc làm: 60 doanh nghiệp tuyển dụng trực tiếp',
    'Hơn 2.000 vị trí thực tập và việc làm đang chờ sinh viên.',
    'topic-life',
  ],
  ['Công bố học bổng khuyến khích học tập', 'Danh sách dự kiến được niêm yết đến hết tuần này.', 'topic-study'],
  ['Thư viện bổ sung 1.200 đầu sách điện tử', 'Truy cập miễn phí bằng tài khoản của trường.', 'topic-study'],
];

const articles = collection<NewsArticle[]>(() =>
  headlines.map(([tieuDe, moTa, idTopic], index) => ({
    _id: `news-${index + 1}`,
    id: index + 1,
    tieuDe,
    moTa,
    noiDung: `<p><b>${moTa}</b></p><p>Thông tin chi tiết được đăng tại văn phòng các khoa và trên cổng thông tin của nhà trường.</p><ul><li>Thời gian: trong giờ hành chính</li><li>Địa điểm: nhà A1</li></ul>`,
    ngayDang: inDays(-index * 2, 8),
    nguoiDang: { hoTen: 'Ban Truyền thông' },
    idTopic,
  })),
);

const withPicture =
  ({ origin }: Call) =>
  (article: NewsArticle) => ({
    urlAnhDaiDien: picture(origin, 'campus', article._id),
    ...article,
  });

const documents = collection<GuidanceDocument[]>(() => [
  { _id: 'doc-1', ten: 'Quy chế đào tạo trình độ đại học', moTa: 'Áp dụng từ khoá 2021', doiTuong: 'Tất cả' },
  { _id: 'doc-2', ten: 'Hướng dẫn đăng ký học phần', moTa: 'Các bước trên ứng dụng', doiTuong: 'Sinh viên' },
  { _id: 'doc-3', ten: 'Quy định về lịch thi và phòng thi', moTa: '', doiTuong: 'Sinh viên' },
  { _id: 'doc-4', ten: 'Quy định giờ giảng của giảng viên', doiTuong: 'Cán bộ' },
]);

export const routes: Routes = {
  'GET /tavlo/common-topic/many': ({ query }) => selected(topics, query),
  'GET /tavlo/tin-tuc/page': (call) => pageOf(articles.of(call).map(withPicture(call)), call),
  'GET /tin-tuc/hot-news': (call) => articles.of(call).slice(0, 3).map(withPicture(call)),
  'GET /tavlo/van-ban-huong-dan/page': (call) => pageOf(documents.of(call), call),
};
