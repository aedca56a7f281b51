import { popupOk } from '@/core/utils/interaction';
import { bodauTiengViet } from '@/core/utils/text';
import { Alert } from '@/platform/alert';
import { isIos } from '@/platform/device';
import { fileStore } from '@/platform/fileStore';
import { askPermission } from '@/platform/permissions';

const refused = {
  title: 'Quyền truy cập bị từ chối!',
  message: 'Bạn cần cấp quyền truy cập bộ nhớ để tải tài liệu',
  buttonPositive: 'Đồng ý',
};

/** Saves a document where the person finds it and opens it. Tells by itself what went wrong. */
export async function saveFileFromBase64(content: string, title: string, extension = 'docx') {
  try {
    const permission = await askPermission('storage', refused);
    // Whoever declined the explanation has read it already.
    if (permission === 'refused') Alert.alert(refused.title, refused.message);
    if (permission !== 'granted') return;
    const place = await fileStore.saveDocument(`${bodauTiengViet(title)}_${Date.now()}.${extension}`, content);
    // iOS shows the document itself.
    if (!isIos) popupOk('Thông báo', 'Lưu file thành công!');
    // It is saved, whether or not there is an app that opens it.
    await fileStore.openDocument(place).catch(() => {});
  } catch {
    popupOk('Lỗi', 'Lưu file không thành công.');
  }
}
