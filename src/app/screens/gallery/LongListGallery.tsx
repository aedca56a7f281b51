/*
 * Pages through a thousand in-memory news items without any delay, so what remains to measure is
 * the drawing of the list.
 */
import { TypeNew } from '@/common/components/cards/TypeNew';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';

const TOTAL = 1000;

const news = Array.from({ length: TOTAL }, (_, i) => ({
  _id: String(i),
  tieuDe: `Bản tin số ${i + 1}: kế hoạch đào tạo của Trường Đại học Kỹ thuật và Quản trị kinh doanh`,
  moTa: 'Áp dụng cho sinh viên chính quy các khoá, bắt đầu từ học kỳ này',
  ngayDang: '2025-03-01T02:00:00.000Z',
}));

/** A thousand news items, for measuring how smoothly a list scrolls. */
export default function LongListGallery() {
  // With a limit of 20, page 50 is slice(980, 1000), the last full one, and page 51 is empty.
  const list = usePagedList(async (page, limit) => news.slice((page - 1) * limit, page * limit), []);
  return (
    <ScreenFrame title="Tin tức">
      <PagedList list={list} renderItem={renderNews} />
    </ScreenFrame>
  );
}

/**
 * Defined outside the component, the function keeps one identity across renders, so the list is
 * not handed a new renderer each time.
 */
const renderNews = ({ item }: { item: (typeof news)[number] }) => <TypeNew title={item.tieuDe} content={item} />;
