// The editor's page reaches no file of the app, so what cleans its texts goes into the page itself, as a text.
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const source = createRequire(import.meta.url).resolve('dompurify/dist/purify.min.js');
writeFileSync('generated/purifier.json', JSON.stringify(readFileSync(source, 'utf8')));
