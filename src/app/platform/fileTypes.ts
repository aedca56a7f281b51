const office = 'application/vnd.openxmlformats-officedocument';

const documents = {
  pdf: 'application/pdf',
  doc: 'application/msword',
  docx: `${office}.wordprocessingml.document`,
  xlsx: `${office}.spreadsheetml.sheet`,
  pptx: `${office}.presentationml.presentation`,
};

/** What a document picker can be asked to offer. */
export const documentGroups = { images: 'image/*', ...documents };

export type DocumentGroup = keyof typeof documentGroups;

const typeOfTail = new Map([
  ...Object.entries(documents),
  ...['jpeg', 'png', 'gif', 'webp', 'bmp', 'heic'].map((tail) => [tail, `image/${tail}`] as const),
  ['jpg', 'image/jpeg'],
]);

/** Some file providers name no type, or only that it is a file; the name then tells. Empty when that fails too. */
export function mimeTypeOf(name: string, told?: string | null): string {
  if (told && told !== 'application/octet-stream') return told;
  return typeOfTail.get(name.split('.').pop()?.toLowerCase() ?? '') ?? '';
}
