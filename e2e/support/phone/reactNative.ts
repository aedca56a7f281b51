/*
 * Plays the native side of React Native for an app bundle that runs without a phone. The lookup it
 * returns makes a module when its name is first asked for, out of fixed constants and a few
 * working members; anything else on it does nothing. Requests leave through `ask`, and their
 * outcome comes back to the app as events through `emit`, matched by request id.
 */
import { type Native, nativeModule, nativeModules } from './native';
import type { Ask } from './network';

/** Tells the app of something that happens on the phone. */
export type Emit = (event: string, value: unknown) => void;

/**
 * Serves as physical pixels and as layout units alike, which agree only while `scale` is 1.
 */
const size = { width: 390, height: 844, scale: 1, fontScale: 1, densityDpi: 160 };
const insets = { top: 47, bottom: 34, left: 0, right: 0 };

/** What the modules tell about the phone. */
const constants: Record<string, Native> = {
  AppState: { initialAppState: 'active' },
  PlatformConstants: { reactNativeVersion: { major: 0, minor: 86, patch: 0 }, Version: 36, osVersion: '18.0' },
  DeviceInfo: { Dimensions: { windowPhysicalPixels: size, screenPhysicalPixels: size, window: size, screen: size } },
  RNCSafeAreaContext: { initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...size } } },
  SourceCode: { scriptURL: 'file:///app.bundle' },
};

/** The modules of React Native and of the libraries that are made for it alone. */
export function reactNativeModules(system: string, ask: Ask, emit: Emit) {
  const members: Record<string, Native> = {
    NativeMicrotasksCxx: { queueMicrotask },
    Networking: { sendRequest: system === 'android' ? androidRequest : iosRequest },
    RNCNetInfo: { getCurrentState: () => Promise.resolve({ type: 'wifi', isConnected: true }) },
  };
  let requests = 0;

  // An answer becomes three events, in this order: status, whole text, completion. A failure sends
  // just the completion, with the error as text, so the app's request still ends.
  async function exchange(id: number, method: string, url: string, headers: Record<string, string>, data: Body) {
    try {
      const { status, text } = await ask(url, { method, headers, body: data.string });
      emit('didReceiveNetworkResponse', [id, status, {}, url]);
      emit('didReceiveNetworkData', [id, text]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }

  function androidRequest(method: string, url: string, id: number, headers: [string, string][], data: Body) {
    void exchange(id, method, url, Object.fromEntries(headers), data);
  }

  // Here the native side picks the id, from 1 upwards, and must tell it before any event carries
  // it. On Android the app brings its own.
  function iosRequest({ method, url, headers, data }: IosRequest, tellId: (id: number) => void) {
    const id = (requests += 1);
    tellId(id);
    void exchange(id, method, url, headers, data);
  }

  return nativeModules((name) => nativeModule({ getConstants: () => constants[name] ?? {}, ...members[name] }));
}

type Body = { string?: string };
type IosRequest = { method: string; url: string; headers: Record<string, string>; data: Body };
