import { randomFillSync, randomUUID } from 'node:crypto';
import { ABSENT, type Effects, later, type Module, nothing } from './nativeModules.mts';

/** Expo's modules come from the phone as objects of `globalThis.expo`. */
export function expoModules(effects: Effects): object {
  class EventEmitter {
    private readonly listeners = new Map<string, Set<(...details: unknown[]) => void>>();
    addListener(name: string, listener: () => void) {
      const all = this.listeners.get(name) ?? new Set();
      this.listeners.set(name, all.add(listener));
      return { remove: () => all.delete(listener) };
    }
    removeListener(name: string, listener: () => void) {
      this.listeners.get(name)?.delete(listener);
    }
    removeAllListeners(name: string) {
      this.listeners.delete(name);
    }
    emit(name: string, ...details: unknown[]) {
      for (const listener of this.listeners.get(name) ?? []) listener(...details);
    }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter {
    release() {}
  }
  class SharedRef extends SharedObject {}

  const files = new Map<string, string>();
  class FileSystemFile extends SharedObject {
    readonly uri: string;
    constructor(uri: string) {
      super();
      this.uri = uri;
    }
    get exists() {
      return files.has(this.uri);
    }
    get size() {
      return files.get(this.uri)?.length ?? null;
    }
    validatePath() {}
    create() {
      files.set(this.uri, '');
    }
    delete() {
      files.delete(this.uri);
    }
    async write(text: string, options?: { append?: boolean }) {
      files.set(this.uri, (options?.append ? (files.get(this.uri) ?? '') : '') + text);
    }
    async text() {
      return files.get(this.uri);
    }
  }
  class FileSystemDirectory extends FileSystemFile {
    createFile(name: string) {
      const file = new FileSystemFile(this.uri + name);
      file.create();
      return file;
    }
    listAsRecords() {
      return [...files.keys()]
        .filter((uri) => uri.startsWith(this.uri) && uri !== this.uri)
        .map((uri) => ({ uri, isDirectory: uri.endsWith('/') }));
    }
  }

  const allowed = async () => ({ granted: true, status: 'granted', canAskAgain: true, expires: 'never' });
  const secrets = new Map<string, string>();
  const locale = {
    languageTag: 'en-GB',
    languageCode: 'en',
    regionCode: 'GB',
    textDirection: 'ltr',
    decimalSeparator: '.',
    digitGroupingSeparator: ',',
    measurementSystem: 'metric',
    temperatureUnit: 'celsius',
  };
  /** What the app waits for or reads. Everything else answers with nothing. */
  const answers: Record<string, Module> = {
    ExpoCrypto: { getRandomValues: randomFillSync, randomUUID },
    ExpoLocalization: {
      getLocales: () => [locale],
      getCalendars: () => [
        { calendar: 'gregory', timeZone: 'Europe/Berlin', uses24hourClock: true, firstWeekday: 2 },
      ],
    },
    ExpoDevice: { brand: 'Some', modelName: 'Phone', osVersion: '14', isDevice: true },
    ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
    ExponentConstants: {},
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
    FileSystem: {
      documentDirectory: 'file:///data/documents/',
      cacheDirectory: 'file:///data/cache/',
      bundleDirectory: 'asset:///',
      info: (uri: string) => ({ exists: files.has(uri), isDirectory: uri.endsWith('/') }),
      FileSystemFile,
      FileSystemDirectory,
    },
    ExpoCamera: { getCameraPermissionsAsync: allowed, requestCameraPermissionsAsync: allowed },
    ExpoLocation: {
      getForegroundPermissionsAsync: allowed,
      requestForegroundPermissionsAsync: allowed,
      hasServicesEnabledAsync: async () => true,
    },
    ExpoDocumentPicker: { getDocumentAsync: async () => ({ canceled: true, assets: null }) },
    ExpoNavigationBar: {
      setStyle: async (style: string) => {
        effects.buttons = style;
      },
    },
    TimeUnseen: {
      begin: later,
      end: later,
      async remind(this: EventEmitter, id: number, milliseconds: number) {
        setTimeout(() => this.emit('due', { id }), milliseconds);
      },
    },
    TextMeasurer: { measureWidth: (text: string) => text.length * 8 },
  };
  /** Functions that are only told something, and classes. Values are missing. */
  const answerTo = (name: string | symbol) => {
    if (/^[A-Z][a-z]/.test(String(name))) return SharedObject;
    const isFunction = /Async$|^(set|hide|start|stop|preload|activate|deactivate)/.test(String(name));
    return isFunction ? later : undefined;
  };
  const made = new Map<string, object>();
  const moduleNamed = (name: string) => {
    const own = Object.assign(new NativeModule(), answers[name]) as NativeModule & Module;
    const module = made.get(name) ?? new Proxy(own, { get: (_, key) => own[key as string] ?? answerTo(key) });
    made.set(name, module);
    return module;
  };
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    expoModulesCoreVersion: { major: 0, minor: 0, patch: 0, version: '0.0.0' },
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    installOnUIRuntime: nothing,
    modules: new Proxy(
      {},
      {
        get: (_, name) => (typeof name !== 'string' || ABSENT.test(name) ? undefined : moduleNamed(name)),
      },
    ),
  };
}
