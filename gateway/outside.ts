import type { IncomingMessage, ServerResponse } from 'node:http';
import type { WebsitePost } from '@/network/records/news';
import { inDays } from './dates';
import { sendFile } from './files';
import { readBody, sendJson } from './http';
import { websitePage } from './pages';
import { researchAnswer } from './researchWorks';

const posts: WebsitePost[] = ['Tuyển sinh đại học chính quy', 'Hợp tác quốc tế với mười trường đối tác'].map(
  (title, index) => ({
    id: 100 + index,
    date: inDays(-index, 9),
    title: { rendered: title },
    excerpt: { rendered: '<p>Tin từ trang chủ của nhà trường.</p>' },
    content: { rendered: `<p>${title}.</p>` },
  }),
);

/**
 * Stands for the services that aren't the university's, which must never see a person's credentials:
 * the public web site's posts, the chat bot, the QR codes of transfers, and whatever else an address setting points here.
 */
export async function outsideAnswer(request: IncomingMessage, response: ServerResponse, path: string) {
  const body = (await readBody(request)).toString();
  if (path === '/') {
    const headlines = posts.flatMap(({ title }) => title?.rendered ?? []);
    return response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(websitePage(headlines));
  }
  if (path.startsWith('/image/')) return sendFile(response, `/pictures/payment/${path.slice('/image/'.length)}`);
  if (path.endsWith('/posts')) return sendJson(response, 200, posts);
  if (path.endsWith('/answer_chatbot')) {
    const { question = '' } = JSON.parse(body || '{}') as { question?: string };
    return sendJson(response, 200, {
      answer_chatbot: `Bạn hỏi "${question}". Phòng Đào tạo trả lời trong giờ hành chính.`,
    });
  }
  const research = researchAnswer(new URL(request.url ?? '', 'http://outside'));
  return sendJson(response, 200, research ?? { success: true, data: { result: [], total: 0 } });
}
