import { readFileSync } from 'node:fs';
import process from 'node:process';
import { runInNewContext, Script } from 'node:vm';
import { parentPort, workerData } from 'node:worker_threads';
import { Clock } from './Clock.mts';
import { expoModules } from './expoModules.mts';
import { NativeViews } from './NativeViews.mts';
import { type Effects, nativeModules, type Platform } from './nativeModules.mts';
import { scheduler } from './scheduler.mts';
import { type Way, walk } from './walk.mts';

// A phone in a thread of its own: runs the app's script among what stands in for everything native, and walks through it.

export interface PhoneSettings {
  platform: Platform;
  script: string;
  stored: readonly (readonly [key: string, text: string])[];
}

export interface Fault {
  /** What was done last. */
  after: string;
  message: string;
  stack: string;
}

export type Report = { step: string } | Pick<Fault, 'message' | 'stack'> | { way: Way };

const { platform, script, stored } = workerData as PhoneSettings;
const clock = new Clock();
const views = new NativeViews();
const effects: Effects = { searches: 0, buttons: 'light' };
const report = (what: Report) => parentPort!.postMessage(what);

const failed = (error: unknown) => {
  const { message = String(error), stack = '' } = (error ?? {}) as Partial<Error>;
  report({ message, stack });
};
process.on('uncaughtException', failed);
process.on('unhandledRejection', failed);

const { TextDecoder, TextEncoder } = globalThis;
removeWhatOnlyNodeHas();
clock.install();

const callable = new Map<string, () => Record<string, (...details: unknown[]) => void>>();
Object.assign(globalThis, {
  HermesInternal: { hasPromise: () => true },
  TextDecoder,
  TextEncoder,
  nativePerformanceNow: Date.now,
  nativeModuleProxy: nativeModules(platform, new Map(stored), effects),
  nativeFabricUIManager: views.manager,
  nativeRuntimeScheduler: scheduler,
  nativeLoggingHook: (text: string, level: number) => level >= 3 && failed(new Error(text)),
  expo: expoModules(effects),
  RN$Bridgeless: true,
  RN$isRuntimeReady: () => true,
  RN$hasHandledFatalException: () => false,
  RN$notifyOfFatalException: () => {},
  RN$inExceptionHandler: () => false,
  RN$registerExceptionListener: () => {},
  RN$registerCallableModule: (name: string, make: () => never) => callable.set(name, make),
  // Errors that a page has caught come here, too.
  RN$handleException: (error: unknown) => {
    failed(error);
    return true;
  },
});

new Script(readFileSync(script, 'utf8'), { filename: script }).runInThisContext();
const draw = (rootTag: number) =>
  callable.get('AppRegistry')!().runApplication!('main', { rootTag, initialProps: {} }, 1);
draw(11);
const tell = (event: string, details?: object) =>
  callable.get('RCTDeviceEventEmitter')!().emit!(event, details);
const show = (isSeen: boolean) => tell('appStateDidChange', { app_state: isSeen ? 'active' : 'background' });
const steps = walk({
  platform,
  views,
  clock,
  subject: subject(),
  goBack: () => tell('hardwareBackPress'),
  show,
  showAnew: (link) => {
    effects.buttons = 'light';
    draw(21);
    tell('url', { url: link });
    show(true);
    const { RN$stopSurface: remove } = globalThis as unknown as Record<string, (rootTag: number) => void>;
    setTimeout(() => remove!(11), 100);
  },
  effects,
  says: (step) => report({ step }),
  fails: failed,
});
steps.then((way) => report({ way }), failed).then(() => process.exit());

/** Phones have the language and timers: the app must bring the rest, or do without. */
function removeWhatOnlyNodeHas(): void {
  const kept = new Set<string>(runInNewContext('Object.getOwnPropertyNames(globalThis)'));
  for (const name of ['atob', 'btoa']) kept.add(name);
  for (const name of Object.getOwnPropertyNames(globalThis))
    if (!kept.has(name)) Reflect.deleteProperty(globalThis, name);
}

/** Of the home, what pages can be about: each takes what it needs. */
function subject(): object {
  const records = stored.map(([, text]) => JSON.parse(text));
  const idOf = (field: string, type = '') =>
    records.flatMap((record) => record[field] ?? []).find((record) => `${record.type}`.includes(type))?.id;
  // Pages about other devices are found by pressing, but for the ports of a box.
  const deviceId = idOf('kvo_devices', 'zentrio');
  const [groupId, sceneId] = [idOf('kvo_groups'), idOf('kvo_scenes')];
  const button = { moduleId: 0, button: 'A', target: 'tap', allowedActions: [] };
  return { deviceId, gatewayId: deviceId, groupId, sceneId, presetId: sceneId, ...button };
}
