/*
 * Drives the simulated home through the mesh library itself, without the app's pages, from
 * provisioning to a switch that lights lamps. The scenario imports a network without nodes,
 * provisions each device, configures it with the device key that provisioning returned, and then
 * presses the switch. simulator and library live on window across the evaluate calls, so library
 * must be set before provision or configure is used.
 */
import { expect, type Page, test } from '@playwright/test';
import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ApplicationKey } from '@/bluetooth-mesh/values/ApplicationKey';
import { fromHex } from '@/bluetooth-mesh/values/bytes';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';

declare global {
  interface Window {
    library: BleMeshLibrary;
  }
}

const { GENERIC_ON_OFF_SERVER, GENERIC_ON_OFF_CLIENT, LIGHT_LIGHTNESS_SERVER } = ModelId.mesh;
/**
 * The switch publishes to this group address and the lamps subscribe to it, so neither side needs
 * the other's address.
 */
const GROUP = 0xc001;
const NETWORK_KEY = '7DD7364CD842AD18C17C2B820C84C3D6';
const APPLICATION_KEY = '63964771734FBD76E3B40519D1D94A48';
/**
 * The keys are the ones handed to the devices later, so that library and devices can read each
 * other's messages.
 */
const network = JSON.stringify({
  netKeys: [{ index: 0, key: NETWORK_KEY }],
  appKeys: [{ index: 0, boundNetKey: 0, key: APPLICATION_KEY }],
  provisioners: [{ allocatedUnicastRange: [{ lowAddress: '0001', highAddress: '1000' }] }],
  nodes: [],
  unicastAddress: '7FFF',
});
const applicationKey = ApplicationKey.fromJSON({ index: 0, boundNetKey: 0, key: APPLICATION_KEY });

/** Makes a device a member of the network and answers its address and key. */
const provision = (page: Page, type: string) =>
  page.evaluate(
    async ({ type, networkKey }) => {
      const { library, simulator } = window;
      const device = simulator!.device(type);
      // Call it before the step that causes the event: it hears only what comes after subscribing.
      // It takes one event and unsubscribes.
      const next = (type: string) =>
        new Promise<{ source: number; deviceKey: string }>((resolve) => {
          const subscription = library.rxProvisioningEventsShared.subscribe((event) => {
            if (event.type !== type) return;
            subscription.unsubscribe();
            resolve('data' in event ? (event.data as never) : (undefined as never));
          });
        });
      device.wake();
      await library.connectDevice(device.id);
      const capabilities = next('PROVISIONING_CAPABILITIES');
      library.identifyNode(networkKey, 5, device.record.uuid);
      await capabilities;
      const complete = next('PROVISIONING_COMPLETE');
      library.startProvisioningWithNoOOB();
      const member = await complete;
      await library.connectDevice(device.id);
      return member;
    },
    { type, networkKey: NETWORK_KEY },
  );

/** Settles with the device's answer. */
const configure = (page: Page, address: number, deviceKey: string, { opcode, payload }: AccessMessage) =>
  page.evaluate(([...message]) => window.library.asyncSendAccessMessage(...message), [
    address,
    opcode.value,
    payload,
    true,
    fromHex(deviceKey),
  ] as const);

test('a person sets up two lamps and a switch in the simulated home, and the switch lights them', async ({
  page,
}) => {
  await page.goto('/?development');
  await page.evaluate(
    async ({ network }) => {
      const simulator = window.simulator!;
      window.library = await simulator.openLibrary();
      await window.library.asyncImportJson(network);
      simulator.phone.permissions.set('BLUETOOTH_SCAN', true);
      // Emptied before adding, so that the lamps come first in devices and lit can take the first
      // two.
      simulator.clear();
      for (const type of [
        'com.orvanta.led.white',
        'com.orvanta.tirsa.mw',
        'com.orvanta.wallswitch',
      ] as const) {
        simulator.add(type);
      }
    },
    { network },
  );
  const lit = () => page.evaluate(() => window.simulator!.devices.slice(0, 2).map((device) => device.isOn));

  for (const type of ['com.orvanta.led.white', 'com.orvanta.tirsa.mw']) {
    const { source, deviceKey } = await provision(page, type);
    // The key has to be on the lamp before a model is bound to it. The subscription is set on the
    // lightness server but serves on/off as well, because in Bluetooth mesh a model shares its
    // subscriptions with the models it extends.
    for (const message of [
      Messages.AppKeyAdd(applicationKey, 0),
      Messages.ModelAppBind(source, GENERIC_ON_OFF_SERVER, applicationKey),
      Messages.ModelSubscriptionAdd(source, GROUP, LIGHT_LIGHTNESS_SERVER),
    ]) {
      await configure(page, source, deviceKey, message);
    }
  }
  const { source, deviceKey } = await provision(page, 'com.orvanta.wallswitch');
  // Zeros mean no periodic sending and no repeats, so the switch doesn't publish again by itself.
  const [period, retransmit] = [
    { steps: 0, resolution: 0 },
    { count: 0, intervalSteps: 0 },
  ];
  await configure(page, source, deviceKey, Messages.AppKeyAdd(applicationKey, 0));
  await configure(
    page,
    source,
    deviceKey,
    Messages.ModelPublicationSet(source, GROUP, 0, false, 255, period, retransmit, GENERIC_ON_OFF_CLIENT),
  );

  const press = () => page.evaluate(() => window.simulator!.device('com.orvanta.wallswitch').press());
  await press();
  // The switch has the key and a target, but its client model isn't bound to the key yet. Dark
  // lamps here show that the binding below makes the difference.
  expect(await lit()).toEqual([false, false]);
  await configure(
    page,
    source,
    deviceKey,
    Messages.ModelAppBind(source, GENERIC_ON_OFF_CLIENT, applicationKey),
  );
  await press();
  await expect.poll(lit).toEqual([true, true]);

  await page.reload();
  // Reloading drops window.library, but lit needs only the simulator, which has to bring back the
  // lamps' state.
  expect(await lit()).toEqual([true, true]);
});
