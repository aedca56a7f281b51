/*
 * Walks the provider's pages with plain requests. `ask` sends the cookies kept so far and stores
 * new ones; the returned function follows redirects and submits forms until an address is no
 * longer http. The cookies live as long as this browser, so a second start still sends those of
 * the first.
 */
import { PASSWORD } from '../../../gateway/data/people';
import type { Ask } from './network';

/** The phone's browser, in which the provider's pages open. Gives the address by which they lead back to the app. */
export function systemBrowser(send: Ask, username: string) {
  const cookies = new Map<string, string>();
  const typed = { username, password: PASSWORD, logout: 'yes' };

  const ask = async (address: string, form?: URLSearchParams) => {
    const cookie = [...cookies].map((pair) => pair.join('=')).join('; ');
    const answer = await send(address, { method: form ? 'POST' : 'GET', body: form, headers: { cookie } });
    for (const line of answer.headers['set-cookie'] ?? []) {
      const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(line) ?? [];
      cookies.set(name, value);
    }
    return answer;
  };

  return async (start: string) => {
    let address = start;
    let answer = await ask(address);
    for (;;) {
      const { status, text, headers } = answer;
      if (!headers.location && !text.includes('<form')) throw new Error(`The provider answers ${status}: ${text}`);
      const next = headers.location ?? /<form[^>]* action="([^"]*)"/.exec(text)?.[1] ?? '';
      // Resolved against the page just read, so a relative path works and an empty action means
      // that same page.
      address = new URL(next, address).href;
      if (!/^https?:/.test(address)) return address;

      const form = new URLSearchParams(typed);
      // Set after the typed values, so a hidden field wins over a typed one of the same name.
      for (const [, name = '', value] of text.matchAll(/type="hidden" name="([^"]*)" value="([^"]*)"/g))
        form.set(name, value ?? '');
      answer = await ask(address, headers.location ? undefined : form);
    }
  };
}
