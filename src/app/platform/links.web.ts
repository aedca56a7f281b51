/** Opens an address as a press on a link would: pages in a new tab, "mailto:" and the like by the system. */
export function openUrl(address: string): Promise<boolean> {
  const link = document.createElement('a');
  link.href = address;
  link.target = '_blank';
  link.rel = 'noopener noreferrer';
  link.click();
  return Promise.resolve(true);
}
