import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { toScanRecord } from '@/bluetooth-mesh/client/ScanRecord';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import { parseJungManufacturerData } from '@/mesh/partners/jungAdvertisement';
import { parseSteinelManufacturerData } from '@/mesh/partners/steinelAdvertisement';
import { hasBluetooth } from './identity';
import { Simulator } from './Simulator';
import { TestPhone } from './TestPhone';

// A busy machine takes its time for the keys of so many devices.
vi.setConfig({ testTimeout: 30_000 });
beforeEach(() => void vi.useFakeTimers().setTimerTickMode('nextTimerAsync'));
afterEach(() => void vi.useRealTimers());

const types = [...vendorMap.keys()] as DeviceType[];
/** The catalogue lists more for these than the app ever binds. */
const boundOtherwise: readonly DeviceType[] = [
  'io.mirelo.ombrix.updown',
  'com.orvanta.remote',
  'com.orvanta.socket',
  'de.rozize.lighting.pad.sensor',
];

/** Battery-less switches have their models on the box that receives them. */
const newDevice = (simulator: Simulator, type: DeviceType) =>
  hasBluetooth(type)
    ? simulator.add(type)
    : simulator.add('com.orvanta.24v.quendra.v2', {
        boxConfiguration: buildConfigArrayFromConfig([{ type, ports: [] }]),
      });

test('every type of the catalogue joins a network and has the models that the app binds', async () => {
  const simulator = new Simulator();
  const phone = new TestPhone(simulator);
  await phone.start();
  const missing: string[] = [];
  for (const type of types) {
    const device = newDevice(simulator, type);
    const address = await phone.provision(device);
    const answer = await phone.configure(address, Messages.CompositionDataGet());
    if (!Messages.isCompositionDataStatus(answer)) throw new Error(`${type} doesn't tell its composition`);
    const elements = answer.pageData.elements.map(({ sigModels }) => sigModels.map((id) => id.asNumber));
    const { sigModels, sigModels2 = [], sigModels3 = [], sigModels4 = [] } = vendorMap.get(type);
    for (const [offset, models] of [sigModels, sigModels2, sigModels3, sigModels4].entries()) {
      // The app looks for a model on an element and on those after it.
      const reachable = elements.slice(offset).flat();
      for (const model of models) if (!reachable.includes(model)) missing.push(type);
    }
  }
  const newType = 'the part of its kind in simulator/devices/kinds gives a new type the models that it lacks';
  expect([...new Set(missing)], newType).toEqual(boundOtherwise);
});

test.each<[type: DeviceType, parse: (data: string | null) => { deviceType: string | null } | null]>([
  ['de.jung.wallswitch.2button.mains', parseJungManufacturerData],
  ['de.jung.sensor.motion.1m', parseJungManufacturerData],
  ['de.steinel.sc.800series', parseSteinelManufacturerData],
  ['de.steinel.sensor.truepresence', parseSteinelManufacturerData],
])('phones recognise %s by what the partner advertises', (type, parse) => {
  const device = new Simulator().add(type);
  const { data } = toScanRecord({ ...device.antenna.advertisement()!, id: device.id });
  expect(parse(data!.manufacturerData)?.deviceType).toBe(type);
});
