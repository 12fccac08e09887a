export type Platform = 'android' | 'ios';
export type Module = Record<string, unknown>;

const SCREEN = { width: 390, height: 844, scale: 3, fontScale: 1 };
const PIXELS = { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 };
const VERSION = { major: 0, minor: 0, patch: 0, prerelease: null };

export const nothing = () => {};
export const later = async () => null;

/** Answers everything with nothing. Most modules only get told something. */
const mute = (own: Module = {}): Module =>
  new Proxy(own, {
    get: (module, name) => {
      if (typeof name !== 'string' || name === 'then') return undefined;
      if (!(name in module)) module[name] = name === 'getConstants' ? () => ({}) : nothing;
      return module[name];
    },
  });

/** Of development builds, of the other phone, or gone: the app asks for them and does without. */
export const ABSENT =
  /^(Native(ModulesProxy|UnimoduleProxy)|Expo(Updates|Go)|EXDevLauncher|Dev(Settings|LoadingView|Menu)|RedBox|LogBox|PlatformLocalStorage|RNC_AsyncSQLiteDBStorage|FrameRateLogger)$/;
const ABSENT_ON = {
  android: /^(AccessibilityManager|ActionSheetManager|AlertManager|LinkingManager|SettingsManager)$/,
  ios: /Android|^(SoundManager|RNEdgeToEdge|DeviceEventManager)$/,
};

/** What the app has made of the phone. */
export interface Effects {
  /** How often it has looked for devices. */
  searches: number;
  /** The style of Android's own buttons. */
  buttons: string;
}

/** The modules of React Native and of its packages, by the names under which the app looks for them. */
export function nativeModules(platform: Platform, stored: Map<string, unknown>, effects: Effects): Module {
  const isIOS = platform === 'ios';
  const modules: Module = {
    PlatformConstants: mute({
      getConstants: () => ({
        isTesting: false,
        reactNativeVersion: VERSION,
        ...(isIOS
          ? { osVersion: '18.2', systemName: 'iOS', interfaceIdiom: 'phone', isMacCatalyst: false }
          : { Version: 34, Release: '14', Model: 'Phone', uiMode: 'normal' }),
      }),
    }),
    DeviceInfo: mute({
      getConstants: () => ({
        Dimensions: isIOS
          ? { window: SCREEN, screen: SCREEN }
          : { windowPhysicalPixels: PIXELS, screenPhysicalPixels: PIXELS },
        isEdgeToEdge: !isIOS,
      }),
    }),
    SourceCode: mute({ getConstants: () => ({ scriptURL: 'file:///app/main.jsbundle' }) }),
    I18nManager: mute({ getConstants: () => ({ isRTL: false, localeIdentifier: 'en_GB' }) }),
    Appearance: mute({ getColorScheme: () => 'light' }),
    AppState: mute({
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (done: (state: object) => void) => done({ app_state: 'active' }),
    }),
    NativeMicrotasksCxx: { queueMicrotask: (work: () => void) => void Promise.resolve().then(work) },
    NativeDOMCxx: mute({ getBoundingClientRect: () => [0, 0, SCREEN.width, SCREEN.height] }),
    NativePerformanceCxx: mute({ now: () => Date.now() }),
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work: (deadline: object) => void) =>
        setTimeout(() => work({ didTimeout: false, timeRemaining: () => 30 }), 50),
      cancelIdleCallback: clearTimeout,
    },
    // Animations are at their end at once, and say so.
    [isIOS ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: mute({
      queueAndExecuteBatchedOperations: undefined,
      startAnimatingNode: (_id: number, _node: number, _config: object, ended: (result: object) => void) =>
        setTimeout(() => ended({ finished: true })),
    }),
    // The second thread, which draws animations and follows fingers, gets everything and does nothing.
    WorkletsModule: mute({
      installTurboModule: () => Object.assign(globalThis, { __workletsModuleProxy: worklets() }),
    }),
    ReanimatedModule: mute({
      installTurboModule: () => Object.assign(globalThis, { __reanimatedModuleProxy: animations() }),
    }),
    RNGestureHandlerModule: mute({ installUIRuntimeBindings: () => true }),
    NitroModules: mute({
      install: () => void Object.assign(globalThis, { NitroModulesProxy: storage(stored) }),
    }),
    PermissionsAndroid: mute({
      checkPermission: async () => true,
      requestPermission: async () => 'granted',
      requestMultiplePermissions: async (names: string[]) =>
        Object.fromEntries(names.map((name) => [name, 'granted'])),
    }),
    [isIOS ? 'LinkingManager' : 'IntentAndroid']: mute({
      getInitialURL: later,
      canOpenURL: async () => true,
      openURL: later,
      openSettings: later,
    }),
    RNCAsyncStorage: mute({
      multiGet: (keys: string[], done: (error: null, pairs: unknown[]) => void) =>
        done(
          null,
          keys.map((key) => [key, null]),
        ),
      getAllKeys: (done: (error: null, keys: string[]) => void) => done(null, []),
    }),
    RNCNetInfo: mute({
      getCurrentState: async () => ({ type: 'none', isConnected: false, isInternetReachable: false }),
    }),
    // Bluetooth is on, and nobody is near.
    BlePlx: mute({
      getConstants: () => ({}),
      state: async () => 'PoweredOn',
      ...Object.fromEntries(
        ['ScanEvent', 'ReadEvent', 'StateChangeEvent', 'RestoreStateEvent', 'DisconnectionEvent'].map(
          (name) => [name, name],
        ),
      ),
      ...Object.fromEntries(
        ['stopDeviceScan', 'connectedDevices', 'cancelTransaction', 'setLogLevel'].map((name) => [
          name,
          name === 'connectedDevices' ? async () => [] : later,
        ]),
      ),
      startDeviceScan: async () => {
        effects.searches += 1;
        return null;
      },
    }),
  };
  return new Proxy(modules, {
    get: (_, name) => {
      if (typeof name !== 'string' || ABSENT.test(name) || ABSENT_ON[platform].test(name)) return null;
      modules[name] ??= mute();
      return modules[name];
    },
  });
}

const worklets = () =>
  new Proxy({} as Module, {
    get: (proxy, name) => {
      if (typeof name !== 'string') return undefined;
      proxy[name] ??= name.startsWith('create') ? (value: unknown) => ({ value }) : nothing;
      return proxy[name];
    },
  });

const animations = () =>
  mute({ getStaticFeatureFlag: () => false, getSettledUpdates: () => [], registerEventHandler: () => 1 });

/** The app's own store on the phone. */
function storage(stored: Map<string, unknown>): object {
  const get = (key: string) => stored.get(key);
  const store = mute({
    getString: get,
    getNumber: get,
    getBoolean: get,
    getBuffer: get,
    set: (key: string, value: unknown) => void stored.set(key, value),
    remove: (key: string) => stored.delete(key),
    contains: (key: string) => stored.has(key),
    clearAll: () => stored.clear(),
    getAllKeys: () => [...stored.keys()],
    addOnValueChangedListener: () => ({ remove: nothing }),
  });
  return {
    createHybridObject: () => mute({ createMMKV: () => store, getBaseDirectory: () => '/data' }),
    hasHybridObject: () => true,
    hasNativeState: () => false,
    isHybridObject: () => false,
    box: (value: unknown) => ({ unbox: () => value }),
  };
}
