import { createHash, randomFillSync, randomUUID } from 'node:crypto';
import { type Native, nativeModule, nativeModules } from './native';
import type { Ask } from './network';
import type { Emit } from './reactNative';

class EventEmitter {
  addListener() {
    return { remove() {} };
  }
}
class SharedObject extends EventEmitter {}

type Phone = {
  ask: Ask;
  emit: Emit;
  /** Opens a page and gives the address that it ends at. */
  browse: (address: string) => Promise<string>;
  holdSplash: () => void;
};

/** What Expo's native side puts beside React Native's. */
export function expoGlobal({ ask, emit, browse, holdSplash }: Phone) {
  class NativeResponse extends SharedObject {
    answer = { status: 0, text: '' };
    get status() {
      return this.answer.status;
    }
    get _rawHeaders() {
      return [];
    }
    text() {
      return Promise.resolve(this.answer.text);
    }
  }
  class NativeRequest extends SharedObject {
    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(url: string, { method, headers }: { method: string; headers: [string, string][] }, body?: Uint8Array) {
      const content = body && Buffer.from(body).toString();
      this.response.answer = await ask(url, { method, headers: Object.fromEntries(headers), body: content });
    }
    cancel() {}
  }

  const members: Record<string, Native> = {
    ExponentConstants: { executionEnvironment: 'bare', manifest: '{}' },
    // Nothing was updated yet, so the build's own manifest counts.
    ExpoUpdates: { manifestString: undefined, manifest: undefined },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoCrypto: {
      randomUUID,
      getRandomValues: randomFillSync,
      digestStringAsync: (_: string, text: string, { encoding }: { encoding: 'base64' }) =>
        Promise.resolve(createHash('sha256').update(text).digest(encoding)),
    },
    ExpoSplashScreen: { preventAutoHideAsync: async () => holdSplash() },
    ExpoWebBrowser: {
      // Android's browser is another app. The address that leads away from it comes before the app is in front again.
      openBrowserAsync: async (address: string, { createTask = true }) => {
        emit('appStateDidChange', { app_state: 'background' });
        // Whoever comes back by the list of recent apps finds the app there, too, and looks at it before they go on.
        if (createTask) {
          emit('appStateDidChange', { app_state: 'active' });
          emit('appStateDidChange', { app_state: 'background' });
        }
        void browse(address).then((url) => {
          emit('url', { url });
          setTimeout(() => emit('appStateDidChange', { app_state: 'active' }), 100);
        });
        return { type: 'opened' };
      },
      openAuthSessionAsync: async (address: string) => ({ type: 'success', url: await browse(address) }),
    },
  };
  const module = nativeModules((name) => nativeModule(members[name]));
  return {
    EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    NativeModule: EventEmitter,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: new Proxy({}, { get: (_, name: string) => module(name) }),
  };
}
