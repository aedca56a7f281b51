import { readdirSync, readFileSync } from 'node:fs';
import { SourceMap, type SourceMapPayload } from 'node:module';
import { createContext, runInContext } from 'node:vm';
import { version } from 'react-native-nitro-modules/package.json';
import { startGateway } from '../../../gateway/client';
import { testClock } from '../clock';
import { expoGlobal } from './expo';
import { nativeModule } from './native';
import { forgetNewMethods } from './newMethods';
import { networkTo } from './network';
import { reactNativeModules } from './reactNative';
import { systemBrowser } from './systemBrowser';
import { nativeViews } from './views';

const PATIENCE = 15_000;

type Callable = {
  emit: (event: string, value: unknown) => void;
  runApplication: (name: string, options: object, mode: number) => void;
};
type DevTools = { tavlo: { open: (screen: string, params?: object) => void; keys: () => string[] | undefined } };

/**
 * Starts the app's phone bundle on a script engine that knows the language alone, as those of phones do, with a gateway
 * of its own. Its native side is a stand-in: this shows what the app's code does there, not what the phone makes of it.
 */
export async function startPhone(system: 'android' | 'ios', username: string) {
  const folder = `dist/phone/_expo/static/js/${system}`;
  const file = `${folder}/${readdirSync(folder).find((name) => name.endsWith('.js'))}`;
  const run = watchedBundle(file);
  const gateway = await startGateway();
  const views = nativeViews();
  const errors: unknown[] = [];

  // What native code may call in the app.
  const callable = new Map<string, () => Callable>();
  const emit = (event: string, value: unknown) => callable.get('RCTDeviceEventEmitter')?.().emit(event, value);

  // Asked later, the phone has already taken it away.
  let hasSplash = false;
  const holdSplash = () => void (hasSplash = !views.opened().length);

  const ask = networkTo(gateway.address, (error) => errors.push(error));
  const module = reactNativeModules(system, ask, emit);
  const phone = createContext({
    ...timers(),
    noteRun: run.note,
    queueMicrotask,
    atob,
    btoa,
    TextEncoder,
    HermesInternal: { hasPromise: () => true },
    nativePerformanceNow: () => performance.now(),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, load: () => Callable) => callable.set(name, load),
    RN$handleException: (error: unknown) => errors.push(error),
    __turboModuleProxy: module,
    __nativeComponentRegistry__hasComponent: () => true,
    nativeModuleProxy: new Proxy({}, { get: (_, name: string) => module(name) }),
    nativeFabricUIManager: nativeModule(views.manager),
    expo: expoGlobal({ ask, emit, browse: systemBrowser(ask, username), holdSplash }),
    NitroModulesProxy: storage(),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
  });
  // Animations stand still: what their own threads are handed stays an empty record of the app's engine.
  const record = runInContext('() => ({})', phone) as () => object;
  Object.assign(phone, {
    global: runInContext('globalThis', phone) as object,
    __workletsModuleProxy: nativeModule({}, record),
    __reanimatedModuleProxy: nativeModule({ getSettledUpdates: () => [] }, record),
  });
  runInContext(forgetNewMethods, phone);
  runInContext(testClock, phone);
  runInContext(run.script, phone, { filename: `${system}.js` });
  let window = 1;
  const openWindow = () =>
    callable.get('AppRegistry')?.().runApplication('main', { initialProps: {}, rootTag: window, fabric: true }, 1);
  openWindow();

  /** Tries again until it works out; then tells why it didn't. */
  async function patiently(isDone: () => boolean, wish: string) {
    for (const end = Date.now() + PATIENCE; !isDone(); await new Promise((resolve) => setTimeout(resolve, 50))) {
      if (Date.now() > end) throw new Error([wish, 'What shows:', ...views.texts(), 'Errors:', ...errors].join('\n'));
    }
  }

  return {
    errors,
    gateway,
    /** Whether the splash screen stays when the app first draws something. */
    hasSplash: () => hasSplash,
    /** The source files that have run so far. */
    filesRun: run.files,
    looseTexts: views.looseTexts,
    opened: views.opened,
    see: (text: string) => patiently(() => views.texts().includes(text), `"${text}" should show`),
    press: (label: string) => patiently(() => views.press(label), `"${label}" should be pressed`),
    async open(screen: string, params?: object) {
      (phone as DevTools).tavlo.open(screen, params);
      await patiently(() => views.screen() === screen, `"${screen}" should open`);
    },
    /** Leaves screen after screen, as long as each lets go without a question. */
    goHome: () =>
      patiently(() => views.screen() === 'TABMAIN' || (views.press('Quay lại') && false), 'The tabs should show again'),
    /** Of the screens that can be opened now. */
    keys: () => (phone as DevTools).tavlo.keys() ?? [],
    /** As Android does after some changes to its settings, when the old window is slow to go. */
    async restartWindow() {
      const old = window;
      window += 10;
      openWindow();
      await new Promise((resolve) => setTimeout(resolve, 1000));
      (phone as { RN$stopSurface: (rootTag: number) => void }).RN$stopSurface(old);
    },
    openLink: (url: string) => emit('url', { url }),
    close: gateway.close,
  };
}

/** The bundle, with a note of each module that runs. Every module has a line for itself. */
function watchedBundle(file: string) {
  const lines = readFileSync(file, 'utf8').split('\n');
  const noted: number[] = [];
  return {
    script: lines.map((code, line) => code.replace(/^__d\(function\(.*?\)\{/, `$&noteRun(${line});`)).join('\n'),
    note: (line: number) => noted.push(line),
    files: () => {
      const map = new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8')) as SourceMapPayload);
      const entries = noted.map((line) => map.findEntry(line, lines[line]!.lastIndexOf('},') - 1));
      return entries.flatMap((entry) => ('originalSource' in entry ? (entry.originalSource ?? []) : []));
    },
  };
}

/** None of them keeps the test alive. */
const timers = () => ({
  setTimeout: (act: () => void, ms?: number) => setTimeout(act, ms).unref(),
  clearTimeout,
  setInterval: (act: () => void, ms?: number) => setInterval(act, ms).unref(),
  clearInterval,
  setImmediate,
  clearImmediate,
  requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(performance.now()), 16).unref(),
  cancelAnimationFrame: clearTimeout,
});

/** The encrypted store, which lasts as long as the phone. */
function storage() {
  const values = new Map<string, string>();
  const store = nativeModule({
    getString: (key: string) => values.get(key),
    set: (key: string, value: string) => values.set(key, value),
    remove: (key: string) => values.delete(key),
  });
  const factory = nativeModule({ createMMKV: () => store });
  return { version, createHybridObject: () => factory };
}
