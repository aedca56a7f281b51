import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';
import { parseArgs } from 'node:util';
import { freePort, installMissing, quietExpo } from './setup.mjs';

const { values: options } = parseArgs({
  options: {
    port: { type: 'string', default: process.env.PORT ?? '8081' },
    'gateway-port': { type: 'string', default: process.env.GATEWAY_PORT ?? '4000' },
  },
});

installMissing();

const children = [];
const stop = (code = 0) => {
  for (const child of children) child.kill();
  process.exit(code);
};
process.on('SIGINT', () => stop());
process.on('SIGTERM', () => stop());

function run(name, args, { env, onLine }) {
  const child = spawn(process.execPath, args, {
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, ...env },
  });
  children.push(child);
  createInterface(child.stdout).on('line', onLine);
  child.on('exit', (code) => {
    console.error(`\n${name} ended.`);
    stop(code ?? 1);
  });
}

const gatewayPort = await freePort(Number(options['gateway-port']));
const outsidePort = await freePort(gatewayPort + 1);
const gateway = await new Promise((resolve) => {
  // Watched: whoever adds an answer sees it at once, and stays signed in.
  const watch = ['node_modules/tsx/dist/cli.mjs', 'watch', '--clear-screen=false', '--include', 'gateway/features/*'];
  const ports = ['--port', gatewayPort, '--outside-port', outsidePort];
  const state = ['--state', 'node_modules/.cache/gateway-sessions.json'];
  run('The gateway', [...watch, 'gateway/main.ts', '--json', ...ports, ...state], {
    onLine: (line) => (line.startsWith('{') ? resolve(JSON.parse(line)) : console.log(line)),
  });
});

// What the tools say of themselves at each start, and of a router that the app doesn't have.
const chatter =
  /Expo Router|React (Native )?DevTools|Running application|^ \{"hydrate"|^Development-level warnings|^Performance optimizations/;

const port = await freePort(Number(options.port));
const address = `http://localhost:${port}`;
run('The app server', ['node_modules/expo/bin/cli', 'start', '--localhost', '--port', port], {
  env: {
    ...quietExpo,
    EXPO_PUBLIC_GATEWAY_URL: gateway.address,
    EXPO_PUBLIC_WEBSITE_URL: gateway.outside,
    EXPO_PUBLIC_CHAT_BOT_URL: gateway.outside,
    EXPO_PUBLIC_OFFICE_URL: `${gateway.outside}/?auth=2`,
    EXPO_PUBLIC_APP_STORE_URL: gateway.outside,
    EXPO_PUBLIC_PLAY_STORE_URL: gateway.outside,
    EXPO_PUBLIC_SUPPORT_URL: gateway.outside,
    EXPO_PUBLIC_PAYMENT_QR_URL: gateway.outside,
    EXPO_PUBLIC_PAYEE_NAME: 'HOC VIEN VUXA',
    EXPO_PUBLIC_BRANCH_ACCOUNT: '1234567890',
    EXPO_PUBLIC_RESEARCH_URL: gateway.outside,
    EXPO_PUBLIC_RESEARCH_TOKEN: 'stand-in',
  },
  onLine: (line) => chatter.test(line) || console.log(line),
});

await firstBundle();
const accounts = gateway.people.map(({ username, about }) => `    ${username}   ${about}`).join('\n');
console.log(`
  VUXA Tavlo:  ${address}

  Đăng nhập bằng một trong các tài khoản sau, mật khẩu "${gateway.password}":
${accounts}

  Cổng dữ liệu thử: ${gateway.address}     Dừng: Ctrl+C
`);

/** The first page takes some 20 seconds to put together: better before the address is shown than after. */
async function firstBundle() {
  const page = await untilAnswered(address);
  const script = /<script src="([^"]+)"/.exec(page)?.[1]?.replaceAll('&amp;', '&');
  if (script) await fetch(new URL(script, address)).catch(() => {});
}

/** Some machines take minutes. A server that ends meanwhile ends everything. */
async function untilAnswered(url) {
  for (;;) {
    const answer = await fetch(url).catch(() => undefined);
    if (answer) return answer.text();
    await new Promise((resolve) => setTimeout(resolve, 250));
  }
}
