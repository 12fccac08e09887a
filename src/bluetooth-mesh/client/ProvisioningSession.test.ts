/*
 * Runs a whole provisioning between the library and a simulated device, over a radio in memory
 * that spoils one chosen part of the exchange. The event handlers in start() carry it forward: a
 * ready connection leads to identifying, the capabilities start the provisioning, and completion
 * disconnects. Each attempt() opens one connection and lets fake time pass until both sides must
 * have finished. The tests then compare what the device has become with what the library
 * remembers, also after a restart.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { BleMeshLibrary } from '../BleMeshLibrary';
import type { ConnectOptions, GattConnection } from '../bearer/GattRadio';
import { MemoryRadio } from '../bearer/MemoryRadio';
import { NETWORK_KEY, networkJson, TestHome } from '../device/testHome';
import { MeshBridge } from '../MeshBridge';
import type { ProvisioningEvent } from './events';

type Trouble = 'is lost' | 'is overtaken by the next one';

/** Each part of a PDU takes its time, and one of them meets trouble. */
class UnsteadyRadio extends MemoryRadio {
  trouble: { part: number; what: Trouble } | undefined;
  /**
   * Counts the parts of both directions together and starts anew with each connection, so a number
   * means the same point in every attempt.
   */
  private parts = 0;

  override async connect(id: string, options: ConnectOptions): Promise<GattConnection> {
    this.parts = 0;
    const link = await super.connect(id, options);
    // Each direction keeps its own order; the two don't wait for each other.
    const [toDevice, toPhone] = [this.road(), this.road()];
    return {
      ...link,
      // The write counts as done once it is scheduled. It reaches the link later, perhaps after
      // the end of the connection, so its failure is swallowed here.
      write: async (...values) => toDevice(() => link.write(...values).catch(() => {})),
      listen: (service, characteristic, listener) =>
        link.listen(service, characteristic, (value) => toPhone(() => listener(value))),
    };
  }

  private road(): (deliver: () => void) => void {
    let lastArrival = 0;
    let overtaken = () => {};
    return (deliver) => {
      const part = this.parts++;
      const what = part === this.trouble?.part ? this.trouble.what : undefined;
      // The part is only held back. The next one in its direction takes it along and delivers it
      // after itself; if none follows, it is never delivered.
      if (what === 'is overtaken by the next one') overtaken = deliver;
      if (what) return;
      const delay = (part * 700) % 3000;
      // Delays alone would reorder parts: part 4 takes 2800 ms, part 5 only 500. Sent together in
      // one direction, both arrive at 2800, in the order of sending.
      lastArrival = Math.max(lastArrival, Date.now() + delay);
      const late = overtaken;
      overtaken = () => {};
      setTimeout(() => {
        deliver();
        late();
      }, lastArrival - Date.now());
    };
  }
}

const UUID = '41414141-4141-4141-4141-414141414141';
/**
 * Must match the length of the exchange: a number beyond its end would spoil nothing, and the
 * attempt expected to fail would succeed. Parts 0 to 17 with two troubles each make 36 cases.
 */
const PARTS = 18;
const troubles = (['is lost', 'is overtaken by the next one'] as const).flatMap((what) =>
  Array.from({ length: PARTS }, (_, part) => ({ part, what })),
);

// The radio reckons with both Date.now and setTimeout, so the clock and the timers have to be
// faked together.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

describe('Provisioner and device side provision each other over a link that loses, delays and reorders segments', () => {
  async function start() {
    const radio = new UnsteadyRadio();
    const device = new TestHome(radio).add('A');
    const store = openKeyValueStore(crypto.randomUUID());
    // Opening again over the same store and radio stands for a restart of the phone.
    const open = async () => {
      const opened = new BleMeshLibrary(new MeshBridge(radio, store));
      await opened.asyncImportJson(networkJson());
      return opened;
    };
    const library = await open();
    const events: ProvisioningEvent[] = [];
    library.rxProvisioningEventsShared.subscribe((event) => {
      events.push(event);
      if (event.type === 'PROVISIONING_CAPABILITIES') library.startProvisioningWithNoOOB();
      if (event.type === 'PROVISIONING_COMPLETE') library.disconnect();
    });
    library.rxConnectionEventsShared.subscribe(({ type }) => {
      if (type === 'onDeviceReady') library.identifyNode(NETWORK_KEY, 5, UUID);
    });
    const attempt = async () => {
      library.connectDevice('A');
      await vi.advanceTimersByTimeAsync(100_000);
      expect(await radio.connectedPeripherals()).toEqual([]);
      // Emptying the list keeps a completion from being found again by the next attempt.
      return events.splice(0).find((event) => event.type === 'PROVISIONING_COMPLETE')?.data;
    };
    return { radio, device, attempt, library, restart: open };
  }

  test.each(troubles)(
    'part $part $what: that attempt ends on both sides, the next one succeeds',
    async (trouble) => {
      const { radio, device, attempt } = await start();
      radio.trouble = trouble;
      expect(await attempt()).toBeUndefined();
      // Neither side may leave a timer running once the attempt is over.
      expect(vi.getTimerCount()).toBe(0);
      const lostAddress = device.node?.state.address;
      device.reset();

      radio.trouble = undefined;
      const node = await attempt();
      expect(node).toEqual({
        source: device.node!.state.address,
        deviceKey: device.node!.state.deviceKey,
      });
      // Had the device joined unnoticed, its address must not be given out again. If it hadn't,
      // lostAddress is undefined and this holds anyway.
      expect(node!.source).not.toBe(lostAddress);
    },
  );

  test.each(troubles)(
    'part $part $what: a device that has joined all the same is known, after a restart, too',
    async (trouble) => {
      const { radio, device, attempt, library, restart } = await start();
      radio.trouble = trouble;
      await attempt();
      const node = device.node?.state;
      const { perhapsJoinedDevices } = await restart();
      // The library notes the device before it sends the data, so the list may also name one that
      // never joined. Only the other direction is certain: who has joined must be listed.
      if (node) {
        const { address, elementCount, deviceKey } = node;
        expect(perhapsJoinedDevices).toEqual([
          { uuid: UUID, address, elementCount, deviceKey, joinedAt: expect.any(Number) },
        ]);
      }

      device.reset();
      radio.trouble = undefined;
      await attempt();
      // Until the caller has stored it, nobody else has its key.
      const { address } = device.node!.state;
      // The lengths are compared too, so the entry of the failed attempt must have gone by now.
      expect(library.perhapsJoinedDevices).toMatchObject([{ address }]);
      library.settlePerhapsJoined(address, true);
      expect(library.perhapsJoinedDevices).toEqual([]);
    },
  );

  test('a device that is found to have joined is a node like the others', async () => {
    const { radio, device, attempt, library, restart } = await start();
    // With the last part lost, the device is already a node but the phone never hears of it.
    radio.trouble = { part: PARTS - 1, what: 'is lost' };
    await attempt();
    const { address, deviceKey } = device.node!.state;
    library.settlePerhapsJoined(address, true);
    expect(library.perhapsJoinedDevices).toEqual([]);
    // Asked for by its second address, the node is still found under its first.
    expect(JSON.parse((await library.getNodeDescription(address + 1))!)).toMatchObject({
      uuid: UUID,
      address,
    });
    expect((await restart()).perhapsJoinedDevices).toEqual([]);
    expect(await library.getNodeDescription(address)).not.toContain(deviceKey);
  });

  test('a phone that stays silent does not keep the device from others', async () => {
    const { radio } = await start();
    // Connects past the library, so nothing is ever sent and the device side has to end the
    // connection by itself.
    await radio.connect('A', { refreshServices: false, closed: () => {} });
    await vi.advanceTimersByTimeAsync(61_000);
    expect(await radio.connectedPeripherals()).toEqual([]);
  });
});
