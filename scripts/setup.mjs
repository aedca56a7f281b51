// Plain JavaScript on Node's own modules: these run before anything is installed.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { createServer } from 'node:net';

/**
 * Nothing is sent home, nothing is asked for on the network while the app is built or served. The file with the settings
 * of releases stays out: people who test and try the app would write to the university's own services.
 */
export const quietExpo = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' };

export function installMissing() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  // On any other, npm leaves out the native parts of some packages without a word.
  const isFit = major === 20 ? minor >= 19 : major > 22 || (major === 22 && minor >= 12);
  if (!isFit) fail(`Node 22.12 or newer is needed, or Node 20 from 20.19 on; this is ${process.version}.`);
  if (isInstalled()) return;
  console.log('Installing packages; this takes a minute or two.');
  // With nothing there yet, "ci" is the quicker way; later "install" only adds what changed.
  const command = existsSync('node_modules') ? 'install' : 'ci';
  // npm 10 would rewrite package-lock.json. Warnings fill pages on some versions of Node, over packages that work.
  const options = '--no-save --no-audit --no-fund --loglevel=error';
  const { status } = spawnSync(`npm ${command} ${options}`, { stdio: 'inherit', shell: true });
  if (status) fail('The packages could not be installed.');
  if (!isInstalled()) console.log('package.json and package-lock.json differ. "npm install" brings the two together.');
}

function isInstalled() {
  // Made by the installation.
  if (!existsSync('generated/icons.ttf')) return false;
  const read = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});
  const installed = read('node_modules/.package-lock.json');
  return Object.entries(read('package-lock.json')).every(
    ([path, { version, optional, link }]) => !path || optional || link || installed[path]?.version === version,
  );
}

export async function freePort(from) {
  for (let port = from; port < from + 50; port++) if (await isFree(port)) return port;
  return fail(`No free port between ${from} and ${from + 49}.`);
}

/** Windows and macOS give a port for all addresses also while another program has it on this machine's own. */
const isFree = async (port) => (await canListen(port)) && canListen(port, '127.0.0.1');

const canListen = (port, address) =>
  new Promise((resolve) => {
    const probe = createServer()
      .once('error', () => resolve(false))
      .listen(port, address, () => probe.close(() => resolve(true)));
  });

function fail(message) {
  console.error(`\n${message}`);
  process.exit(1);
}
