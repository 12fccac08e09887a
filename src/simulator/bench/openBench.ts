import { onTestFinished, vi } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { EnvOverrides } from '@/core/environment/computeEnv';
import { mmkvService } from '@/core/services/MMKVService';
import { type MeshManners, usualMesh } from '../home/Simulator';
import type { Piece } from '../home/seedNode';
import { storeNetwork } from '../home/storeNetwork';
import { simulator } from '../simulator';
import { handOver } from './networkFile';
import { changePhone, endApp, endAppAndMessages, startApp, unpackPhone } from './runApp';

type Phone = typeof import('./runApp');

export interface BenchOptions {
  /** Members of the app's one network, as it has set them up. Without a list, the app starts for the first time. */
  devices?: readonly (DeviceType | Piece)[];
  env?: EnvOverrides;
  /** From the first connection on. */
  mesh?: MeshManners;
}

/** What may be as slow as in life. */
export interface Conditions extends Pick<BenchOptions, 'mesh'> {
  /** Phones take as long as real ones. */
  isSlow?: boolean;
}

/** Those of others at home, by name. */
const phones = new Map<string, Phone>();

/** Messages of a real mesh take their time, and may overtake one another. */
const slowly = () => 40 + Math.random() * 40;
/** Phones take less. */
const soon = () => 10 + Math.random() * 30;

/** Messages take their time, on their way from the phone as in the air, until the answer is called. */
export function slowDown(): () => void {
  const { air, radio } = simulator;
  const [ofAir, ofRadio] = [air.delay, radio.delay];
  air.delay = slowly;
  radio.delay = soon;
  return () => {
    air.delay = ofAir;
    radio.delay = ofRadio;
  };
}

/** The phone takes its time to connect, and learns late that a lamp has gone, until the answer is called. */
export function connectSlowly(): () => void {
  const { radio } = simulator;
  const { connectTime, lossTime } = radio;
  radio.connectTime = () => 1000 + Math.random() * 2000;
  radio.lossTime = 5000;
  return () => void Object.assign(radio, { connectTime, lossTime });
}

async function endAllApps() {
  for (const phone of phones.values()) phone.endApp();
  for (const phone of phones.values()) await phone.endAppAndMessages();
  await endAppAndMessages();
}

/** Loads the modules of somebody else's phone. They leave something to chance as they load. */
export const loadPhone = (name: string): Promise<Phone> => {
  const modules = `./runApp?phone=${name}`;
  return import(modules);
};

/** Ends what is left of the home before. It would use up some of the chance that was fixed for the next one. */
export async function clearAway(): Promise<void> {
  await endAllApps();
  // Dates of the home before know its clock, and would keep whatever its timers were to act on.
  vi.clearAllTimers();
}

/**
 * A simulated home and, above it, the whole app but its pages, for one test: every store as the composition root
 * makes it, and the active network, connected. Timers are fake and run as soon as nothing else is left to do.
 *
 *     const { deviceStore, hardware, outputs } = await openBench({ devices: ['com.orvanta.led.white'] });
 *     hardware[0]!.fail({ does: 'lose the answer', times: 1 });
 *     await deviceStore.realDevices[0]!.output.light.release({ lightness: 0.5 });
 *     expect(await outputs()).toEqual([{ isOn: true, lightness: 32768 }]);
 *
 * `hardware` are the simulated devices in the order of `nodes`. `simulator/README.md` tells what can be done to them.
 */
export async function openBench({ devices, env = {}, mesh = usualMesh }: BenchOptions = {}) {
  await clearAway();
  vi.useFakeTimers({ now: Date.parse('2026-03-02T12:00:00Z') }).setTimerTickMode('nextTimerAsync');
  unpackPhone();
  simulator.clear();
  // The test before may have moved the home ahead, and took along the alarm for what it still waits for.
  simulator.clock.advance(-simulator.clock.lead);
  simulator.log.clear();
  simulator.accident = () => undefined;
  simulator.air.delay = undefined;
  simulator.useMesh(mesh);
  Object.assign(simulator.radio, { delay: () => 0, connectTime: () => 0, lossTime: 0 });
  const document = devices && simulator.seed(devices);
  if (document) storeNetwork(document, mmkvService.mmkv, simulator.phone.information.appVersion);
  onTestFinished(async () => {
    await endAllApps();
    vi.useRealTimers();
  });

  let app = await startApp(env);
  const run = async (isSeen = false) => {
    app = await startApp(env, simulator, isSeen);
    return app;
  };
  return {
    ...app,
    simulator,
    document,
    hardware: simulator.devices,
    /** What each simulated device shows, once all messages have arrived. */
    async outputs() {
      await vi.advanceTimersByTimeAsync(simulator.air.delay ? 500 : 50);
      return simulator.devices.map((device) => device.outputs[0]);
    },
    /** The phone ends the app. */
    end: endApp,
    /**
     * The phone ends the app, and its user opens it again, after a pause in milliseconds. Without it, the first
     * message may by chance look like a repetition of the last one before. With `isSeen`, they look at it while it connects.
     */
    async restart(pause = 6000, isSeen = false) {
      endApp();
      simulator.clock.advance(pause);
      return run(isSeen);
    },
    /**
     * Somebody opens the app on another phone in the home, which knows nothing at first. Files can be read on all
     * phones. The one before is put down.
     */
    async takePhone(name: string) {
      await endAppAndMessages();
      changePhone(name);
      return run();
    },
    /**
     * Somebody else at home gets the network as a file, and uses the app on a phone of their own while this one goes
     * on: with its own store, radio and address. From now on messages take their time.
     */
    async invite(name: string) {
      simulator.air.delay = slowly;
      // Loading it takes real time, in which hours would pass at home.
      vi.setTimerTickMode('manual');
      const phone = await loadPhone(name);
      vi.setTimerTickMode('nextTimerAsync');
      phones.set(name, phone);
      phone.unpackPhone();
      const start = () => phone.startApp(env, simulator);
      await handOver(app, await start(), false);
      const restart = () => {
        phone.endApp();
        return start();
      };
      return { ...(await restart()), end: phone.endApp, restart };
    },
  };
}
