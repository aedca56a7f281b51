import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { build } from '../../scripts/builds.mjs';

/** Builds what the chosen tests open, if it is older than the app's sources. */
export default function freshBuilds({ testPathPattern }) {
  const chosen = readdirSync('e2e').filter(
    (name) => name.endsWith('.test.ts') && new RegExp(testPathPattern, 'i').test(resolve('e2e', name)),
  );
  const isForPhones = (name) => name.startsWith('phone');
  if (!chosen.every(isForPhones)) build('web');
  if (chosen.some(isForPhones)) build('phone');
}
