/*
 * Walks a dependent page through loading, failure, retry, an empty list and a full one, without a
 * network. The choice of year loads first, and the works load after it, again for each new year.
 */
import { useRef } from 'react';

import { ListCard } from '@/common/components/cards/ListCard';
import { ChoiceFilter } from '@/common/components/filters/ChoiceFilter';
import { useChoice } from '@/common/components/filters/useChoice';
import { LoadedPage } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';

/**
 * The position counts: it becomes the _id of the choice and then the case in worksOf, where 2 is
 * empty and 3 fails.
 */
const years = ['Năm học 2025 - 2026', 'Năm học 2024 - 2025', 'Chưa có công trình', 'Lỗi mạng'];

/** A page that waits for its choice. The first attempt at the choices fails. */
export default function ChoiceGallery() {
  const attempts = useRef(0);
  // The old count is tested before it goes up: 0 gives undefined, the failure, and 1 or more gives
  // the years.
  const year = useChoice(
    () => soon(() => (attempts.current++ ? years.map((ten, i) => ({ _id: String(i), ten })) : undefined)),
    { label: 'ten', value: '_id' },
  );
  const works = useLoad(() => soon(() => worksOf(Number(year.value))), [year.value], { after: year });
  return (
    <ScreenFrame
      title="Tổng hợp công trình khoa học, công nghệ và đổi mới sáng tạo của đơn vị"
      foot={<BaseButtonNB marginTop={0} title="Kê khai" />}
    >
      <ChoiceFilter choice={year} />
      <LoadedPage of={works} emptyText="Chưa có công trình nào">
        {(titles) => titles.map((title) => <ListCard key={title} title={title} />)}
      </LoadedPage>
    </ScreenFrame>
  );
}

const worksOf = (year: number) =>
  year === 3 ? undefined : Array.from({ length: year === 2 ? 0 : 12 }, (_, i) => `${years[year]}: công trình ${i + 1}`);

const soon = <T,>(answer: () => T) =>
  new Promise<T>((resolve) => {
    // The answer is worked out when the 600 ms are over, not when soon is called.
    setTimeout(() => resolve(answer()), 600);
  });
