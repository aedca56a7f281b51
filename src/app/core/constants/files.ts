/**
 * Cut a name or address down to the file name that is shown, or to the word that tells its type. The gateway puts an
 * id and a hyphen before the names of uploaded files: a UUID, 24 hexadecimal digits or a number.
 */
export const REGEX_FILE_NAME_URL = /^.*[\\/](([\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}|[\da-f]{24}|\d+)-)?/is;
export const REGEX_FILE_TYPE_URL = /^.*[\\/.-]/s;

/** The type words that the app knows: file endings, or the last word of a media type. */
export const FILE_TYPE = {
  PDF: 'pdf',
  APPLICATION_PDF: 'application/pdf',
  PNG: 'png',
  PNGX: 'PNG',
  JPG: 'jpg',
  JPEG: 'jpeg',
  HEIC: 'heic',
  IMG_PNG: 'image/png',
  DOCX: 'document',
  DOC: 'msword',
  EXCEL: 'sheet',
  POWERPOINT: 'presentation',
} as const;

// Matched exactly: "JPEG" and a bare "heic" are no picture.
export const IS_IMAGE = [
  'png',
  'PNG',
  'JPG',
  'jpg',
  'jpeg',
  'image/png',
  'image/jpeg',
  'image/jpg',
  'image/PNG',
  'image/heic',
];
export const IS_PDF = ['pdf', 'application/pdf'];

/** What an upload field that the server configures may allow, and the hints that it shows. */
export const FORM_FILE_TYPE = {
  IMAGE: 'image',
  pdf: 'pdf',
  doc: 'doc',
  docx: 'docx',
} as const;
export const FILE_TYPE_ALLOW = {
  IMAGE: '.jpg, .png, .jpeg',
  DOCUMENT: '.pdf',
  ALL: '.pdf, .docx, .xlsx, .pptx, .jpg, .png, .jpeg',
} as const;

export const MIME_TYPE = {
  image: {
    webp: { ext: 'webp', type: 'image/webp' },
    bmp: { ext: 'bmp', type: 'image/bmp' },
    jpg: { ext: 'jpg', type: 'image/jpg' },
    jpeg: { ext: 'jpeg', type: 'image/jpeg' },
    png: { ext: 'png', type: 'image/png' },
    gif: { ext: 'gif', type: 'image/gif' },
  },
} as const;

/** How many files an upload field takes unless it says otherwise, and how many bytes they may have together. */
export const MAX_AMOUNT_FILE = 5;
export const MAX_SIZE_FILE_UPLOAD = 20_000_000;
