/** A one-page PDF with that title, for everything that people open or download: /documents/<title>.pdf. */
export const documentAt = (origin: string, title: string) => `${origin}/documents/${encodeURIComponent(title)}.pdf`;

/**
 * A4 in points, the unit of a PDF. The SVG uses the same numbers, so the picture fills the page
 * without being stretched.
 */
const [WIDTH, HEIGHT] = [595, 842];
/**
 * The most characters in a line of the title. Width is not measured, so a larger font needs a
 * smaller number.
 */
const LINE = 42;

export async function drawDocument(path: string): Promise<File | undefined> {
  // "/documents/A%2FB.pdf" splits into "", "documents" and "A%2FB.pdf". Decoding comes after the
  // split, so a slash within a title doesn't cut it.
  const name = decodeURIComponent(path.split('/')[2] ?? '');
  // "<" and "&" would break the SVG, so they become spaces in the drawing; the file's name keeps
  // them.
  const title = linesOf(name.replace(/\.pdf$/, '').replace(/[<&]/g, ' '));
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" font-family="sans-serif">
    <rect width="100%" height="100%" fill="white"/>
    <text x="60" y="80" font-size="12" fill="#555">TRƯỜNG ĐẠI HỌC VUXA</text>
    ${title.map((line, i) => `<text x="60" y="${130 + i * 28}" font-size="20" font-weight="bold">${line}</text>`).join('')}
    ${Array.from({ length: 22 }, (_, i) => `<rect x="60" y="${150 + title.length * 28 + i * 22}" width="${i % 6 === 5 ? 220 : 475}" height="7" rx="3" fill="#ddd"/>`).join('')}
  </svg>`;
  // Loaded only when a document is drawn, so the module itself starts without it.
  const { default: sharp } = await import('sharp');
  // SVG counts 72 dots to the inch, so 144 doubles the picture to 1190 by 1684 for sharper text.
  // The info that comes along has the size that pdfOf must declare.
  const page = await sharp(Buffer.from(svg), { density: 144 }).jpeg().toBuffer({ resolveWithObject: true });
  return new File([new Uint8Array(pdfOf(page.data, page.info))], name, { type: 'application/pdf' });
}

function linesOf(text: string) {
  // Starts with one empty line, so there is always a last line to extend, and an empty title still
  // gives one.
  const lines = [''];
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`.trim();
    if (longer.length <= LINE) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

/** The picture is the whole page, so no font has to be embedded. */
function pdfOf(picture: Buffer, { width, height }: { width: number; height: number }) {
  const drawing = `q ${WIDTH} 0 0 ${HEIGHT} 0 0 cm /Page Do Q`;
  // An object's number is its place in this list plus one, and references such as "5 0 R" rely on
  // that order.
  const objects = [
    ['<</Type/Catalog/Pages 2 0 R>>'],
    ['<</Type/Pages/Kids[3 0 R]/Count 1>>'],
    [
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${WIDTH} ${HEIGHT}]/Contents 4 0 R/Resources<</XObject<</Page 5 0 R>>>>>>`,
    ],
    [`<</Length ${drawing.length}>>\nstream\n${drawing}\nendstream`],
    [
      `<</Type/XObject/Subtype/Image/Width ${width}/Height ${height}/ColorSpace/DeviceRGB/BitsPerComponent 8`,
      `/Filter/DCTDecode/Length ${picture.length}>>\nstream\n`,
      picture,
      '\nendstream',
    ],
  ];
  const parts = [Buffer.from('%PDF-1.4\n')];
  const starts: number[] = [];
  const length = () => parts.reduce((sum, part) => sum + part.length, 0);
  for (const [i, object] of objects.entries()) {
    // Noted before the object is added, when the length so far is exactly the byte at which it
    // starts.
    starts.push(length());
    parts.push(
      Buffer.from(`${i + 1} 0 obj\n`),
      ...object.map((part) => Buffer.from(part as string)),
      Buffer.from('\nendobj\n'),
    );
  }
  // The format wants exactly 20 bytes for each entry, so the space before the line break has to
  // stay.
  const table = starts.map((start) => `${String(start).padStart(10, '0')} 00000 n \n`).join('');
  // Five objects and the free entry 0 make 6.
  const count = objects.length + 1;
  // The table itself isn't among the parts yet, so length() gives the byte where "xref" begins.
  const end = `xref\n0 ${count}\n0000000000 65535 f \n${table}trailer\n<</Size ${count}/Root 1 0 R>>\nstartxref\n${length()}\n%%EOF`;
  return Buffer.concat([...parts, Buffer.from(end)]);
}
