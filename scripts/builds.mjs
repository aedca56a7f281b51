import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { quietExpo } from './setup.mjs';

/** What the browser tests run: the app for browsers, and the phone apps' script. */
const builds = {
  web: {
    options: '--platform web',
    settings: {
      EXPO_PUBLIC_GATEWAY_URL: '/',
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
      EXPO_UNSTABLE_TREE_SHAKING: '1',
    },
  },
  phone: { options: '--platform android --platform ios --no-bytecode --source-maps' },
};

/** The surroundings in which the app is built and tested. */
export const env = {
  ...process.env,
  ...quietExpo,
  CI: '1',
  EXPO_PUBLIC_GATEWAY_URL: 'https://gateway.test',
  EXPO_PUBLIC_GALLERY: '1',
  // Jest's own would make another build than people get.
  NODE_ENV: undefined,
};

const sources = [
  'src',
  'generated',
  'public',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'package.json',
  'node_modules/.package-lock.json',
];

/** Makes a build unless it is there and newer than all that it is made from. */
export function build(name) {
  // Expo empties the folder first, so one that was built by hand, with other settings, has no such file.
  const stamp = `dist/${name}/built-from`;
  const newest = String(Math.max(...sources.map(lastChange)));
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === newest) return;

  const { options, settings } = builds[name];
  const command = `npx expo export ${options} --output-dir dist/${name}`;
  const { status } = spawnSync(command, { env: { ...env, ...settings }, shell: true, stdio: ['ignore', 2, 2] });
  if (status !== 0) throw new Error(`The ${name} build failed.`);
  writeFileSync(stamp, newest);
}

/** Folders count too: their time tells of files that were taken away. */
function lastChange(path) {
  if (!existsSync(path) || path.includes('.test.')) return 0;
  const stats = statSync(path);
  const within = stats.isDirectory() ? readdirSync(path).map((name) => lastChange(join(path, name))) : [];
  return Math.max(stats.mtimeMs, ...within);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) process.argv.slice(2).forEach(build);
