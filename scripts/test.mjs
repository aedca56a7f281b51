import { spawn } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { env } from './builds.mjs';
import { installMissing } from './setup.mjs';

installMissing();
mkdirSync('dist', { recursive: true });

const count = { passed: 0, failed: 0 };

/** Runs one check and says how it went; what a failed one printed comes right below its line. */
async function check(name, command, counted) {
  const start = Date.now();
  const { ok, output } = await run(command);
  const seconds = ((Date.now() - start) / 1000).toFixed(1).padStart(6);
  const { passed, failed } = counted?.() ?? { passed: Number(ok), failed: Number(!ok) };
  count.passed += passed;
  count.failed += ok ? failed : Math.max(failed, 1);
  const detail = counted ? `  ${passed} passed, ${failed} failed` : '';
  console.log(`${ok ? '✓' : '✗'} ${seconds} s  ${name}${detail}${ok ? '' : `\n\n${output}\n`}`);
  return ok;
}

function run(command) {
  return new Promise((resolve) => {
    const child = spawn(command, { env, shell: true });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
    child.on('close', (code) => resolve({ ok: code === 0, output }));
  });
}

/** Runs a set of jest tests, and gives the names of those that failed and passed; its report tells. */
async function tests(name, options) {
  const file = `dist/${name.replaceAll(' ', '-')}.json`;
  rmSync(file, { force: true });
  /** @type {Record<string, string[]>} */
  const names = { failed: [], passed: [] };
  const counted = () => {
    try {
      const { numPassedTests, numFailedTests, testResults } = JSON.parse(readFileSync(file, 'utf8'));
      const broken = testResults.filter((suite) => suite.status === 'failed' && !suite.assertionResults.length);
      for (const test of testResults.flatMap((suite) => suite.assertionResults))
        names[test.status]?.push(test.fullName);
      return { passed: numPassedTests, failed: numFailedTests + broken.length };
    } catch {
      return { passed: 0, failed: 1 };
    }
  };
  await check(name, `npx jest --ci --json --outputFile=${file} ${options} >&2`, counted);
  return names;
}

/**
 * Whatever else a machine does can slow a test down until it fails. So those that failed have a second try, each by
 * itself. Gives the names of those that pass then.
 */
async function tryAgain(name, options, { failed }) {
  // So many don't fail by chance, not even the dozen that meets the gateway's new day at midnight.
  if (!failed?.length || failed.length > 20) return [];
  count.failed -= failed.length;
  const pattern = failed.map((each) => each.replaceAll(/[^\w ]/g, '.')).join('|');
  const byThemselves = `--onlyFailures -t "^(${pattern})$" --runInBand --maxConcurrency=1`;
  const { passed } = await tests(`${name} again`, `${options} ${byThemselves}`);
  return passed;
}

async function quickChecks() {
  const tsc = 'node node_modules/typescript7/bin/tsc --noEmit';
  await Promise.all([
    check('format', 'npx oxfmt --check'),
    check('lint', 'npx oxlint -c oxlint.config.mjs'),
    check('types, phone', `${tsc} -p tsconfig.json`),
    check('types, browser', `${tsc} -p tsconfig.web.json`),
  ]);
}

/** The phone apps' script: the tests run it as it is, the phones in the compact form that this compiler makes. */
async function phoneBundles() {
  const made = await check('phone bundles', 'node scripts/builds.mjs phone');
  const folder = { darwin: 'osx-bin', win32: 'win64-bin' }[process.platform] ?? 'linux64-bin';
  // Windows starts no program by a path with slashes, and its shell looks for no files by a pattern.
  const compiler = join('node_modules', 'hermes-compiler', 'hermesc', folder, 'hermesc');
  const compile = (system) => {
    const scripts = `dist/phone/_expo/static/js/${system}`;
    const script = readdirSync(scripts).find((file) => file.endsWith('.js'));
    return check(
      `bytecode, ${system}`,
      `${compiler} -O -w -emit-binary -out dist/phone/${system}.hbc ${scripts}/${script}`,
    );
  };
  if (made) await Promise.all(['android', 'ios'].map(compile));
}

const unitTests = '--testTimeout=30000';
const browserTests = '-c e2e/jest.config.js';

const start = Date.now();
const [units, hasWebBuild] = await Promise.all([
  quickChecks().then(() => tests('unit tests', `${unitTests} --maxWorkers=4`)),
  check('web build', 'node scripts/builds.mjs web'),
  phoneBundles(),
]);
// Last, with the machine to themselves: people's clicks shouldn't have to wait for a compiler.
const inBrowser = hasWebBuild ? await tests('browser tests', browserTests) : {};
const shaky = [
  ...(await tryAgain('unit tests', unitTests, units)),
  ...(await tryAgain('browser tests', browserTests, inBrowser)),
];

console.log(`\n${Math.round((Date.now() - start) / 1000)} s`);
for (const name of shaky) console.log(`Passed only at the second try: ${name}`);
console.log(`${count.passed} passed, ${count.failed} failed`);
process.exit(count.failed ? 1 : 0);
