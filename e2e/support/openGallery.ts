import type { App } from './startApp';

type Window = { tavlo: { open: (screen: string, params: object) => void } };

/** Opens a page of the gallery and waits until its first title can be read. */
export async function openGallery({ page, see }: Pick<App, 'page' | 'see'>, name: string, title: string) {
  await see(/^(Đăng nhập với VUXA Tavlo|Trang chủ)$/);
  await page.evaluate((params) => (window as unknown as Window).tavlo.open('GALLERY', params), { page: name });
  await see(title);
}
