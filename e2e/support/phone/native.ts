/** Something that the native side gives to the app: objects and functions of any kind. */
export type Native = Record<string, unknown>;

/** Serves as a class too: some modules bring their own. */
function doNothing() {}

/** A native module with these members; whatever else the app asks of it does nothing. */
export const nativeModule = (members: Native = {}, nothing: () => unknown = doNothing): Native =>
  new Proxy(members, {
    get: (known, name: string) =>
      typeof name === 'symbol' || name === 'then' || name in known ? known[name] : (known[name] = nothing),
  });

/** The app asks for these too, but the phone apps are built without them. */
const missing = [
  'EXDevLauncher',
  'ExpoAppMetrics',
  'ExpoGo',
  'ExpoObserve',
  'NativePerformanceCxx',
  'NativeUnimoduleProxy',
];

/** Makes each module when it is first asked for. */
export function nativeModules(make: (name: string) => Native) {
  const made = new Map<string, Native>();
  return (name: string) => {
    if (missing.includes(name)) return null;
    if (!made.has(name)) made.set(name, make(name));
    return made.get(name);
  };
}
