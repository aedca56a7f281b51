import type { Page } from 'playwright-core';

/**
 * Notes the notices that show from now on. Each goes by itself, on a busy machine before a test has looked. Two at once
 * would be one text here.
 */
export const noteNotices = (page: Page) =>
  page.evaluateHandle(() => {
    const texts: string[] = [];
    new MutationObserver(() => {
      const notices = [...document.querySelectorAll('[role=alert]:not([inert] *)')];
      const text = notices.map(({ lastChild }) => lastChild?.textContent).join();
      if (text && text !== texts.at(-1)) texts.push(text);
    }).observe(document.body, { subtree: true, childList: true, attributes: true });
    return texts;
  });
