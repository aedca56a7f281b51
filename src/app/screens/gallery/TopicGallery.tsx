/*
 * Shows the topic picker with three fixed topics, each name doubling as its _id, and the second
 * preselected.
 */
import { TopicPicker } from '@/common/components/filters/TopicPicker';

const topics = ['Đào tạo', 'Học phí và học bổng', 'Ký túc xá'].map((name) => ({ _id: name, name }));
const loadTopics = async () => topics;

export default function TopicGallery() {
  return <TopicPicker title="Câu hỏi thường gặp" load={loadTopics} chuDeChoose={topics[1]} onFilter={() => {}} />;
}
