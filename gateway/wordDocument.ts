/*
 * Builds a small .docx in memory, writing the zip records by hand. One pass over the parts fills
 * two lists in step: the entries themselves, and a directory that repeats each entry's header
 * fields and says where it starts. The directory and a closing record follow the last entry,
 * because their offsets are known only then.
 */
import { crc32 } from 'node:zlib';

const TYPE = 'application/vnd.openxmlformats-officedocument.wordprocessingml.document';
const OOXML = 'http://schemas.openxmlformats.org';

/** A Word document with these lines: a zip archive of three texts, which needn't be compressed. */
export function wordDocument(lines: string[]): File {
  // An opening angle bracket or an ampersand would break the XML, so each becomes a space. No
  // lines give an empty body.
  const paragraphs = lines.map((line) => `<w:p><w:r><w:t>${line.replace(/[<&]/g, ' ')}</w:t></w:r></w:p>`).join('');
  const parts = Object.entries({
    '[Content_Types].xml': `<Types xmlns="${OOXML}/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/word/document.xml" ContentType="${TYPE}.main+xml"/></Types>`,
    '_rels/.rels': `<Relationships xmlns="${OOXML}/package/2006/relationships"><Relationship Id="r1" Type="${OOXML}/officeDocument/2006/relationships/officeDocument" Target="word/document.xml"/></Relationships>`,
    'word/document.xml': `<w:document xmlns:w="${OOXML}/wordprocessingml/2006/main"><w:body>${paragraphs}</w:body></w:document>`,
  });
  const archive: Buffer[] = [];
  const contents: Buffer[] = [];
  for (const [name, text] of parts) {
    // Taken before this entry is pushed, so it is the entry's own offset: 0 for the first.
    const start = Buffer.concat(archive).length;
    const content = Buffer.from(text);
    const about = numbers(
      [20, 2],
      [0, 2],
      [0, 2],
      [0, 4],
      [crc32(content), 4],
      [content.length, 4],
      [content.length, 4],
    );
    // Both records share these bytes. The name's length counts characters, which equals its bytes
    // only while the names stay ASCII.
    const named = Buffer.concat([about, numbers([name.length, 2], [0, 2])]);
    archive.push(Buffer.from('PK\x03\x04'), named, Buffer.from(name), content);
    const place = numbers([0, 2], [0, 2], [0, 2], [0, 4], [start, 4]);
    contents.push(Buffer.from('PK\x01\x02'), numbers([20, 2]), named, place, Buffer.from(name));
  }
  const [start, length] = [Buffer.concat(archive).length, Buffer.concat(contents).length];
  const end = numbers([0, 4], [parts.length, 2], [parts.length, 2], [length, 4], [start, 4], [0, 2]);
  return new File(
    [new Uint8Array(Buffer.concat([...archive, ...contents, Buffer.from('PK\x05\x06'), end]))],
    'document.docx',
    { type: TYPE },
  );
}

/** Each with its count of bytes, the lowest first. */
const numbers = (...values: [number, 2 | 4][]) =>
  Buffer.concat(
    values.map(([value, size]) => {
      // Zip stores the low byte first: 20 in two bytes is 14 00. A value too large for its size
      // throws.
      const bytes = Buffer.alloc(size);
      bytes.writeUIntLE(value, 0, size);
      return bytes;
    }),
  );
