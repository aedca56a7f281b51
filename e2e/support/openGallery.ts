import type { User } from './user';

/** Opens a page of the gallery and waits until its first title can be read. */
export async function openGallery({ open, see }: User, name: string, title: string) {
  await see(/^(Đăng nhập với VUXA Tavlo|Trang chủ)$/);
  await open('GALLERY', { page: name });
  await see(title);
}
