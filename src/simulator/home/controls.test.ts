import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { vendorOpcode } from '@/bluetooth-mesh/messages/pdu';
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { DeviceType } from '@/catalogue/vendorMap';
import { JUNG } from '../devices/behaviours/JungPropertyServer';
import { homeWith, settled } from './TestPhone';

const { GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, SCENE_CLIENT } = ModelId.mesh;
const [GET, SET, SET_UNACKNOWLEDGED] = [2, 3, 4].map((number) => vendorOpcode(JUNG, number));
const raw = (value: number, ...payload: number[]) => ({
  opcode: { value, raw: [], debugDescription: 'Jung' },
  payload,
});
const NOT_USED = [0x71, 0x1c, 0, 0, 0, 0, 0xff, 0xff];

beforeEach(() => void vi.useFakeTimers().setTimerTickMode('nextTimerAsync'));
afterEach(() => void vi.useRealTimers());

test('a button does what its two records say: press, hold until release, press twice for a scene', async () => {
  const {
    phone,
    first: lamp,
    second: wallSwitch,
    group,
    address,
  } = await homeWith('de.rozize.zen', 'com.orvanta.wallswitch');
  await phone.ask(address, Messages.LightLightnessSet(30_000, 1));
  await phone.ask(address, Messages.SceneStore(9));
  await phone.ask(address, Messages.LightLightnessSet(0, 2));
  const button = wallSwitch.address! + 2;
  const write = (element: number, id: KvoPropertyId, value: number[]) =>
    phone.ask(element, Messages.KvoPropertySet(id, value));
  wallSwitch.wake();
  // On and up; after a short press a scene.
  await write(button, KvoPropertyId.SwitchMode, [1, 0, 0, 1, 0, ...NOT_USED]);
  await write(button + 1, KvoPropertyId.SwitchMode, [4, 0, 0, 0, 0, ...NOT_USED]);
  await write(button + 1, KvoPropertyId.SceneIds, [1, 9, 0]);
  await phone.publish(button, GENERIC_LEVEL_CLIENT, group);
  await phone.publish(button + 1, SCENE_CLIENT, group);

  wallSwitch.press(1);
  await settled();
  expect(lamp.isOn).toBe(false);
  await phone.publish(button, GENERIC_ON_OFF_CLIENT, group);
  wallSwitch.press(1);
  await settled();
  expect(lamp.outputs[0]).toMatchObject({ isOn: true, lightness: 30_000 });

  wallSwitch.hold(1);
  await settled(1000);
  wallSwitch.release(1);
  await settled();
  const { lightness } = lamp.outputs[0]!;
  expect(lightness).toBeGreaterThan(40_000);
  await settled(1000);
  expect(lamp.outputs[0]).toMatchObject({ lightness });
  wallSwitch.pressTwice(1);
  await settled();
  expect(lamp.outputs[0]).toMatchObject({ lightness: 30_000 });
});

test('a wheel turns brightness, and the furniture lights up in the dark alone', async () => {
  const {
    phone,
    simulator,
    first: lamp,
    second: remote,
    group,
    address,
  } = await homeWith('com.orvanta.led.white', 'com.orvanta.remote.eco', 'com.orvanta.furniture.sensor.mains');
  await phone.ask(address, Messages.LightLightnessSet(10_000, 1));
  remote.wake();
  await phone.publish(remote.address!, GENERIC_LEVEL_CLIENT, group);
  remote.turn(2);
  await settled();
  expect(lamp.outputs[0]).toMatchObject({ lightness: 10_000 + 2 * 0x2aaa });

  const sensor = simulator.device('com.orvanta.furniture.sensor.mains');
  await phone.publish(sensor.address!, GENERIC_ON_OFF_CLIENT, group);
  const darkness = [100, 0, 2, 0, 20, 0, 0, 0];
  await phone.ask(
    sensor.address!,
    Messages.KvoPropertySet(KvoPropertyId.FurnitureSwitchSensorStateConfiguration, darkness),
  );
  await phone.ask(address, Messages.LightLightnessSet(0, 2));
  const states: boolean[] = [];
  for (const lux of [500, 50]) {
    sensor.light(lux);
    sensor.move();
    for (const time of [1000, 2000, 20_000]) {
      await settled(time);
      states.push(lamp.isOn);
    }
  }
  expect(states).toEqual([false, false, false, false, true, false]);
});

test('each wheel channel of a remote has steps of its own', async () => {
  const {
    phone,
    first: lamp,
    second: remote,
    group,
    address,
  } = await homeWith('com.orvanta.led.white', 'com.orvanta.remote.v2');
  const secondChannel = remote.address! + 4;
  remote.wake();
  const steps = [0, ...Array(4).fill([0xe8, 0x03]).flat()];
  await phone.ask(secondChannel, Messages.KvoPropertySet(KvoPropertyId.ControlWheelMode, steps));
  for (const element of [remote.address!, secondChannel]) {
    await phone.publish(element, GENERIC_LEVEL_CLIENT, group);
  }
  const levels: unknown[] = [];
  for (const wheel of ['Brightness 1', 'Brightness 2']) {
    await phone.ask(address, Messages.LightLightnessSet(10_000, levels.length));
    remote.turn(1, wheel);
    await settled();
    levels.push(lamp.outputs[0]!.lightness);
  }
  expect(levels).toEqual([10_000 + 0x2aaa, 11_000]);
});

test('a sensor in a lighting pad switches the lamp beside it until it is told to switch others', async () => {
  const {
    phone,
    first: lamp,
    second: pad,
    address,
  } = await homeWith('com.orvanta.led.white', 'de.rozize.lighting.pad');
  const sensor = pad.address! + 4;
  const lit = async () => {
    pad.move();
    await settled();
    return [pad.isOn, lamp.isOn];
  };
  expect(await lit()).toEqual([true, false]);
  await phone.ask(pad.address!, Messages.GenericOnOffSet(false, 1));
  await phone.publish(sensor, GENERIC_ON_OFF_CLIENT, address);
  expect(await lit()).toEqual([false, true]);
});

test('a light with its own control stays on for a while after a motion in its group', async () => {
  const {
    phone,
    first: light,
    second: sensor,
    group,
    address,
  } = await homeWith('com.orvanta.receiver.esp', 'de.steinel.sensor.truepresence');
  await phone.publish(sensor.address!, ModelId.mesh.SENSOR_SERVER, group);
  const after = async (...times: number[]) => {
    const states: boolean[] = [];
    sensor.move();
    for (const time of times) {
      await settled(time);
      states.push(light.isOn);
    }
    return states;
  };
  expect(await after(1000, 65_000, 10_000)).toEqual([true, true, false]);
  await after(1000);
  await phone.ask(address, Messages.LightLightnessSet(9000, 1));
  await settled(100_000);
  expect(light.outputs[0]).toMatchObject({ lightness: 9000 });
  await phone.ask(address, Messages.GenericOnOffSet(false, 2));
  await phone.ask(address + 1, Messages.LightLCModeSet(false));
  expect(await after(1000)).toEqual([false]);
});

test.each<[DeviceType, string, string]>([
  ['com.orvanta.enocean.switch.double', 'Top left', 'Bottom left'],
  ['com.orvanta.enocean.switch.single', 'Top', 'Bottom'],
])('%s acts through a box once that has learnt it and how it hangs', async (type, top, bottom) => {
  const {
    simulator,
    phone,
    first: lamp,
    second: box,
    group,
  } = await homeWith('com.orvanta.led.white', {
    type: 'com.orvanta.24v.quendra.v2',
    boxConfiguration: [1, 251],
  });
  const address = box.address!;
  const rocker = simulator.add(type);
  await phone.publish(address, GENERIC_ON_OFF_CLIENT, group);
  const read = async () => {
    const answer = await phone.ask(
      address,
      Messages.KvoPropertyGet(KvoPropertyId.EnOceanCommissioned, [0, 0]),
    );
    return Messages.isKvoPropertyStatus(answer) ? answer.value : [];
  };
  const press = async (button: string) => {
    rocker.press(button);
    await settled();
  };
  const teachIn = async () => {
    rocker.hold(top);
    simulator.advance(10_000);
    rocker.release(top);
    await press(top);
  };
  await teachIn();
  expect(await read()).toEqual([0, 0]);
  await phone.ask(address, Messages.KvoPropertySet(KvoPropertyId.EnOceanCommissioningAction, [1]));
  await press(top);
  expect(await read()).toEqual([0, 0]);
  await teachIn();
  expect([(await read()).length, (await read())[28]]).toEqual([29, 4]);
  await press(bottom);
  expect((await read())[28]).not.toBe(4);
  await press(bottom);
  expect(lamp.isOn).toBe(false);
  await press(top);
  expect(lamp.isOn).toBe(true);
});

test("Jung's switch has a mode for each key, and becomes another device with other keys", async () => {
  const {
    phone,
    first: lamp,
    second: wallSwitch,
    group,
    address,
  } = await homeWith('com.orvanta.led.white', 'de.jung.wallswitch.2button.mains');
  const key = wallSwitch.address! + 2;
  await phone.ask(address, Messages.LightLightnessSet(5000, 1));
  await phone.ask(address, Messages.SceneStore(258));
  await phone.ask(address, Messages.LightLightnessSet(0, 2));
  const { payload } = await phone.ask(key, raw(SET!, 0x03, 0x50, 3, 2));
  expect(payload).toEqual([0x03, 0x50, 3, 2]);
  await phone.ask(key, raw(SET!, 0x02, 0x50, 3, 2, 1, 0, 0, 0, 0));
  await phone.publish(key, SCENE_CLIENT, group);
  wallSwitch.press('Right rocker');
  await settled();
  expect(lamp.outputs[0]).toMatchObject({ lightness: 5000 });
  expect((await phone.ask(key, raw(GET!, 0x0f, 0x60))).payload).toEqual([0x0f, 0x60]);

  expect(wallSwitch.elementCount).toBe(3);
  await phone.send(wallSwitch.address!, raw(SET_UNACKNOWLEDGED!, 0x01, 0x50, 1, 2, 0));
  await settled();
  expect([wallSwitch.address, wallSwitch.elementCount]).toEqual([undefined, 5]);
});

test("Jung's detector switches lights on in the dark alone, and off after its run time", async () => {
  const {
    phone,
    first: lamp,
    second: detector,
    address,
  } = await homeWith('com.orvanta.led.white', 'de.jung.sensor.motion.1m');
  const set = (id: number, ...value: number[]) =>
    phone.ask(detector.address!, raw(SET!, id, 0x60, 1, ...value));
  await phone.publish(detector.address! + detector.elementCount - 1, GENERIC_ON_OFF_CLIENT, address);
  const states: boolean[] = [];
  const moveAfter = async (setting: Promise<unknown>) => {
    await setting;
    detector.move();
    for (const time of [1000, 70_000]) {
      await settled(time);
      states.push(lamp.isOn);
    }
  };
  detector.light(200);
  await moveAfter(set(0x10, 60, 0));
  await moveAfter(set(0x0f, 0x2c, 1));
  await moveAfter(set(0x10, 0, 0));
  expect(states).toEqual([false, false, true, false, true, true]);
});
