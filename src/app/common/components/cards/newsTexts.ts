/*
 * Brings news from two sources to the picture, title, summary and date that a card shows. `read`
 * picks the fields by kind, then newsTexts trims them and fills the gaps alike for both.
 */
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import { decodeHTMLEntities } from '@/core/utils/text';
import type { NewsArticle, WebsitePost } from '@/network/records/news';
import { plainText } from '@/platform/html/plainText';

/** A news item of the app, or a post of the public web site. */
export type News = { newsWP?: false; content: NewsArticle } | { newsWP: true; content: WebsitePost };

/**
 * A post of the web site may lack embedded media, in which case the picture is undefined and the
 * card keeps its stock one. Its excerpt is HTML and has to become plain text first.
 */
const read = (news: News) =>
  news.newsWP
    ? {
        picture: news.content._embedded?.['wp:featuredmedia']?.[0]?.source_url,
        summary: plainText(news.content.excerpt?.rendered ?? ''),
        date: news.content.date,
      }
    : { picture: news.content.urlAnhDaiDien, summary: news.content.moTa, date: news.content.ngayDang };

/** What a card shows of either. */
export function newsTexts(title: string | null | undefined, news: News) {
  const { picture, summary, date } = read(news);
  const missing = translate('tavlo:Chua_cap_nhat');
  // Trimming comes before the fallback, so a title of spaces counts as missing. A summary of
  // spaces gets the text for missing content too, but one that is undefined or empty stays so, and
  // the card leaves its row out.
  return {
    picture,
    title: decodeHTMLEntities(title?.trim() || missing),
    summary: summary && (summary.trim() || missing),
    date: translate('tavlo:Ngay_dang', { time: formatDate(date) ?? missing }),
  };
}
