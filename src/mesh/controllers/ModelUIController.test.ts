/*
 * Runs model controllers against simulated devices and compares what a controller shows with what
 * its device holds. openBench supplies the nodes and their hardware, and openModels picks the
 * controller of one model from each node. With fail, a device misbehaves for a set number of times
 * and then works again, so several tests repeat the same call to show that a failure leaves the
 * controller usable.
 */
import { expect, test } from 'vitest';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import type { DeviceType } from '@/catalogue/vendorMap';
import { openBench } from '@/simulator/bench/openBench';
import type { KvoPropertiesServerUIController } from './KvoPropertiesServerUIController';
import type { LightLCSetupServerUIController } from './LightLCSetupServerUIController';
import type { LightLightnessServerUIController } from './LightLightnessServerUIController';
import { ModelUIController } from './ModelUIController';
import type { SceneServerUIController } from './SceneServerUIController';
import type { SensorSetupServerUIController } from './SensorServerUIController';

const { mesh } = ModelId;

/** The controllers of a model, one for each device. */
async function openModels<Controller extends ModelUIController>(id: ModelId, ...devices: DeviceType[]) {
  // The type argument is only a cast, so the caller must name the class that belongs to the model
  // and device type. The controller and device returned singly both belong to the first node.
  const bench = await openBench({ devices });
  const controllers = bench.nodes.map(
    (node) => node.findElementForModel(id)!.getModel(id)!.uiController as Controller,
  );
  return { ...bench, controllers, controller: controllers[0]!, device: bench.hardware[0]! };
}

test('a request ends with the answer, which then shows, and a lost one ends too', async () => {
  const { controllers, device, simulator } = await openModels<LightLightnessServerUIController>(
    mesh.GENERIC_ON_OFF_SERVER,
    'com.orvanta.led.white',
    'com.orvanta.led.white',
  );
  const [first, second] = controllers;
  await first!.setOnOff(true);
  expect([first!.onOffState, device.isOn]).toEqual([true, true]);
  // The request must end with an error of its own instead of waiting forever, and the requests
  // after it must still work.
  device.fail({ does: 'lose the answer', times: 1 });
  await expect(first!.setOnOff(false)).rejects.toMatchObject({ _tag: 'MeshMissingResponseError' });
  await second!.setOnOff(true);
  await first!.setOnOff(false);
  expect([first!.onOffState, second!.onOffState]).toEqual([false, true]);
  // The second byte of the payload is the message's transaction number.
  const numbers = simulator.log.messages.flatMap(({ name, payload }) =>
    name === 'GenericOnOffSet' ? [payload[1]] : [],
  );
  // Both controllers draw on one count: the numbers rise by one whichever lamp is addressed, and
  // 255 is followed by 0.
  expect(numbers).toEqual(numbers.map((_, index) => (numbers[0]! + index) % 256));
});

test('models whose state is one share a controller, others get one of their own', async () => {
  const { nodes } = await openBench({ devices: ['com.orvanta.led.white', 'com.orvanta.socket.actuator'] });
  const [lamp, socket] = nodes.map((node) => node.findElementForModel(mesh.GENERIC_ON_OFF_SERVER)!);
  const controllerOf = (element: typeof lamp, id: ModelId) => element!.getModel(id)?.uiController;
  // A lamp's on/off state and level are both derived from its lightness, so one controller must
  // hold all three. The socket has no lightness to derive them from and gets a plain on/off
  // controller.
  const shared = controllerOf(lamp, mesh.LIGHT_LIGHTNESS_SERVER);
  expect(controllerOf(lamp, mesh.GENERIC_ON_OFF_SERVER)).toBe(shared);
  expect(controllerOf(lamp, mesh.GENERIC_LEVEL_SERVER)).toBe(shared);
  expect(controllerOf(socket, mesh.GENERIC_ON_OFF_SERVER)?.constructor.name).toBe(
    'GenericOnOffServerUIController',
  );
  expect(controllerOf(lamp, mesh.HEALTH_SERVER)?.constructor).toBe(ModelUIController);
});

test('a model counts as bound once its device has bound it', async () => {
  const { nodes, hardware } = await openBench({ devices: ['com.orvanta.led.white'] });
  const model = nodes[0]!.elements[0]!.getModel(mesh.LIGHT_LIGHTNESS_SERVER)!;
  // Makes the model count as unbound again, so that the outcome depends on the two attempts below.
  model.bind.clear();
  const { uiController } = model;
  hardware[0]!.fail({ does: 'refuse', message: 'ModelAppBind', times: 1 });
  // A refused bind doesn't reject; only the bound flag tells that it failed.
  await uiController.bind();
  expect(uiController.bound).toBe(false);
  await uiController.bind();
  expect(uiController.bound).toBe(true);
});

test('a light tells its lightness, on and off, and level as one', async () => {
  const { controller: light, device } = await openModels<LightLightnessServerUIController>(
    mesh.LIGHT_LIGHTNESS_SERVER,
    'com.orvanta.led.white',
  );
  // The level is the lightness minus 32768, so a dark light has the lowest level, -32768, and
  // level 0 is half of the full lightness.
  expect([light.lightnessActual, light.lightnessLinear, light.onOffState, light.level]).toEqual([
    0,
    0,
    false,
    -32768,
  ]);
  await light.setLevel(0);
  expect([light.lightnessActual, light.lightnessLast]).toEqual([32768, 32768]);
  // The actual lightness is 65535 times the root of linear / 65535. For 1 that is about 255.998,
  // which is rounded up to 256.
  await light.setLightnessLinearUnacknowledged(1);
  expect(light.lightnessActual).toBe(256);
  await light.setOnOff(false);
  // Darkness doesn't replace the last lightness, so 256 is still there to return to.
  expect([light.lightnessActual, light.lightnessLast]).toEqual([0, 256]);
  await light.setLightnessDefaultUnacknowledged(20_000);
  // With a default set, switching on takes 20,000 and not the last lightness of 256.
  await light.setOnOffUnacknowledged(true);
  expect(light.lightnessActual).toBe(20_000);
  // The unacknowledged setters write the value themselves, so the light is asked once more before
  // both sides are compared.
  await light.getLightnessActual();
  expect(device.outputs).toEqual([{ isOn: true, lightness: light.lightnessActual }]);
});

test('requests that are open together each get their own answer', async () => {
  const { controller: light } = await openModels<LightLCSetupServerUIController>(
    mesh.LIGHT_LC_SERVER,
    'de.steinel.light',
  );
  // Three single reads and the first of getAll are open at once. Each must be ended by its own
  // kind of status, and a property status also by its property number.
  await Promise.all([light.getLCMode(), light.getOccupancyMode(), light.getLightOnOff(), light.getAll()]);
  expect([light.lcMode, light.occupancyMode, light.lightOnOff]).toEqual([true, true, false]);
  expect(light.lightLCProperties.get(60)).toBe(60_000);
});

test('a device that refuses to forget a scene keeps it, and those behind it', async () => {
  const {
    controller: scenes,
    deviceStore,
    device,
  } = await openModels<SceneServerUIController>(mesh.SCENE_SERVER, 'com.orvanta.led.white');
  for (const scene of [3, 7, 9]) await deviceStore.devices[0]!.mesh.storeScene(scene);
  const known = scenes.scenes!;
  // The refusal hits the first deletion. clearAll stops there, so the scenes behind it aren't
  // deleted either, and the list must stay as it was.
  device.fail({ does: 'refuse', message: 'SceneDelete', times: 1 });
  await expect(scenes.clearAll()).rejects.toMatchObject({ _tag: 'MeshRefusedError' });
  expect(scenes.scenes).toEqual(known);
  // The refusal is used up, so the same call now gets through.
  await scenes.clearAll();
  expect(scenes.scenes).toEqual([]);
});

test('a sensor tells what it measures and how it reports', async () => {
  const { controller: sensor } = await openModels<SensorSetupServerUIController>(
    mesh.SENSOR_SERVER,
    'de.steinel.sensor.truepresence',
  );
  // The descriptors fill the map, which gives the test a property that this sensor really has.
  await sensor.getSensorDescriptors();
  const [property] = [...sensor.sensorStateMap.keys()];
  await sensor.getSensorCadence(property!);
  // Descriptors that arrive again must not wipe out the cadence learned in between.
  await sensor.getSensorDescriptors();
  expect(sensor.sensorStateMap.get(property!)?.cadence).toMatchObject({ minInterval: 0 });
});

test('a refused property is a failure', async () => {
  const { controller: properties, device } = await openModels<KvoPropertiesServerUIController>(
    Vendors.orvanta.KVO_PROPERTIES_SERVER,
    'com.orvanta.gateway',
  );
  // The device lists its properties first, so the read below asks for one that it has and fails
  // only because of the refusal.
  await properties.kvoUserPropertiesGet();
  const [property] = [...properties.properties];
  device.fail({ does: 'refuse', message: 'KvoPropertyGet', times: 1 });
  await expect(properties.kvoPropertyGet(property!)).rejects.toMatchObject({ _tag: 'MeshRefusedError' });
});
