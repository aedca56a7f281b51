import type { IncomingMessage, ServerResponse } from 'node:http';
import { researchActivities, researchAwards, researchWorks } from './data/researchProfile';
import { postsAt } from './data/websitePosts';
import { sendFile } from './files';
import { readBody, sendJson } from './http';
import { websitePage } from './pages';
import { readQuery, selected } from './query';

/** One page of the web site's posts. As such sites do, it refuses a page after the last one, and categories without a number. */
function sendPosts(response: ServerResponse, { origin, searchParams }: URL) {
  const { page = 1, per_page: limit = 10, categories = [] } = readQuery(searchParams) as PostQuery;
  const start = (Number(page) - 1) * Number(limit);
  if (!categories.every((category) => /^\d+$/.test(category))) {
    return sendJson(response, 400, { code: 'rest_invalid_param', message: 'Tham số không hợp lệ: categories' });
  }
  const posts = postsAt(origin).filter((post) => !categories.length || categories.includes(String(post.categories[0])));
  if (start > 0 && start >= posts.length) {
    return sendJson(response, 400, { code: 'rest_post_invalid_page_number', message: 'Số trang quá lớn' });
  }
  return sendJson(response, 200, posts.slice(start, start + Number(limit)));
}

/** What the research service tells of a person, by the end of the path. */
const research: Record<string, (search: URLSearchParams) => unknown> = {
  'cong-trinh-cua-toi': (search) => ({ result: selected(researchWorks(), readQuery(search)) }),
  'khai-bao-nckh/pageable': (search) => ({ result: selected(researchActivities(), readQuery(search)) }),
  'giai-thuong': () => researchAwards,
};

function researchAnswer({ pathname, searchParams }: URL) {
  const end = Object.keys(research).find((name) => pathname.endsWith(name));
  return end && { data: research[end]?.(searchParams) };
}

type PostQuery = { page?: string; per_page?: string; categories?: string[] };

/**
 * Stands for the services that aren't the university's, which must never see a person's credentials:
 * the public web site's posts, the chat bot, the QR codes of transfers, and whatever else an address setting points here.
 */
export async function outsideAnswer(request: IncomingMessage, response: ServerResponse, path: string) {
  const body = (await readBody(request)).toString();
  const address = new URL(request.url ?? '', `http://${request.headers.host}`);
  if (path === '/') {
    const headlines = postsAt(address.origin).flatMap(({ title }) => title?.rendered ?? []);
    return response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(websitePage(headlines));
  }
  if (path.startsWith('/image/')) return sendFile(response, `/pictures/payment/${path.slice('/image/'.length)}`);
  if (path.startsWith('/pictures/')) return sendFile(response, path);
  if (path.endsWith('/posts')) return sendPosts(response, address);
  if (path.endsWith('/answer_chatbot')) {
    const { question = '' } = JSON.parse(body || '{}') as { question?: string };
    return sendJson(response, 200, {
      answer_chatbot: `Bạn hỏi "${question}". Phòng Đào tạo trả lời trong giờ hành chính.`,
    });
  }
  return sendJson(response, 200, researchAnswer(address) ?? { success: true, data: { result: [], total: 0 } });
}
