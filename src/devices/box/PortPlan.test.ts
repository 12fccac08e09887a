/*
 * Runs PortPlan against a hand-made BoxDevice whose save callback writes straight into a
 * DeviceBoxConfiguration, so that a test can read back what a save left there. editorFor builds
 * the pair from recorded entries, while plan and saved boil the result down to a type followed by
 * its ports. The tests go from placing, choosing and moving through storage and saving to reset,
 * kept inputs and firmware limits.
 */
import { expect, test } from 'vitest';
import { DeviceBoxConfiguration } from '../box/DeviceBoxConfiguration';
import type { ConfigEntry } from './ConfigEntry';
import { type BoxDevice, PortPlan } from './PortPlan';

const RGB = 'com.orvanta.led.rgb.spot';
const CTL = 'com.orvanta.led.multiwhite.spot';
const WHITE = 'com.orvanta.led.white';
const ENOCEAN = { type: 'com.orvanta.enocean.switch.double', ports: [] };

interface Box extends Partial<Pick<BoxDevice, 'type'>> {
  hardwareVersion?: string;
  firmwareVersion?: string | null;
}

function editorFor(
  entries: { type: string; ports: number[]; configurable?: boolean }[],
  { type = 'com.orvanta.24v.quendra.v2', hardwareVersion = '10', firmwareVersion = '5.1.13' }: Box = {},
) {
  const device: BoxDevice = {
    type,
    node: { hardwareVersion, firmwareVersion },
    boxConfiguration: DeviceBoxConfiguration.fromJSON(entries),
    // The save lands in the same object that PortPlan loaded its entries from, so the saved
    // entries can be checked on the device.
    setBoxConfiguration: (json) => device.boxConfiguration.setConfigurations(json),
    box: { createAndUpsertDevices: async () => [] },
  };
  return { device, editor: new PortPlan(device) };
}

const plan = ({ actuatorConfig }: PortPlan) =>
  actuatorConfig.map(({ type, usedSlots }) => [type, ...usedSlots]);
const saved = (editor: PortPlan) =>
  editor.asBoxConfiguration().config.map(({ type, ports }) => [type, ...ports]);
const selection = (editor: PortPlan, type: string) =>
  editor.selectableConfigs.find((entry) => entry.type === type)!;

test('a type lands on the first gap that is long enough, from the highlighted slot on', () => {
  const { editor } = editorFor([
    { type: CTL, ports: [0, 1] },
    { type: WHITE, ports: [3] },
  ]);
  expect(editor.freeActuatorSlotGroups).toEqual([[2], [4, 5]]);
  // Availability looks at the run [2] alone, too short for the two-slot type, while onPressDevice
  // goes on to [4, 5] and places it at 4.
  expect([selection(editor, CTL).available, selection(editor, WHITE).available]).toEqual([false, true]);
  editor.onPressDevice(selection(editor, CTL));
  expect(plan(editor)).toEqual([
    [CTL, 0, 1],
    [WHITE, 3],
    [CTL, 4, 5],
  ]);
  editor.onPressDevice(selection(editor, WHITE));
  expect([editor.highlightedSlotIndex, editor.freeActuatorSlotGroups]).toEqual([undefined, []]);
  // All six slots are taken by now, so this press finds no run and the plan stays at four entries.
  editor.onPressDevice(selection(editor, WHITE));
  expect(editor.actuatorConfig).toHaveLength(4);
});

test.each<[string, (editor: PortPlan, lamp: ConfigEntry) => void, number]>([
  [
    'a tap on another lamp and on a free port',
    (editor, lamp) => {
      lamp.onPressToggle();
      editor.onPressSlot(4);
    },
    4,
  ],
  [
    'another lamp was moved to the chosen port',
    (editor, lamp) => {
      editor.onPressSlot(5);
      // Port 5 is chosen and then taken by the lamp, which leaves 0 to 4 free; the choice no
      // longer counts and the lowest free slot, 0, is highlighted.
      lamp.onMove(5);
    },
    0,
  ],
])('after %s, the next lamp goes to the port that is highlighted', (_, act, port) => {
  const { editor } = editorFor([{ type: WHITE, ports: [0] }]);
  act(editor, editor.actuatorConfig[0]!);
  const next = selection(editor, WHITE);
  expect([editor.isActuatorSelected, editor.highlightedSlotIndex, next.available]).toEqual([
    false,
    port,
    true,
  ]);
  editor.onPressDevice(next);
  expect(plan(editor)).toContainEqual([WHITE, port]);
});

test('an entry moves onto free slots and its own, never onto those of others or beyond the box', () => {
  const { editor } = editorFor([
    { type: CTL, ports: [0, 1] },
    { type: WHITE, ports: [4] },
  ]);
  const [light] = editor.actuatorConfig;
  // The moves build on each other: from 0 the two-slot light goes to 1, over its own slot; 3 would
  // hit the lamp on 4, 5 would need slot 6 and -1 lies before the box, so it stays; 2 takes 2 and
  // 3.
  for (const [target, slot] of [
    [1, 1],
    [3, 1],
    [5, 1],
    [-1, 1],
    [2, 2],
  ] as const) {
    light!.onMove(target);
    expect(light!.firstSlot).toBe(slot);
  }
});

test('what is saved fits the box: EnOcean is left out where its storage runs short', async () => {
  const { device, editor } = editorFor([
    { type: CTL, ports: [0, 1] },
    { type: WHITE, ports: [2] },
    { type: WHITE, ports: [3], configurable: false },
  ]);
  editor.onToggleSensor();
  editor.onToggleEnocean();
  // The plan takes 20 + 15 + 15 + 5 + 30 = 85; the fixed lamp counts here though it isn't saved.
  expect([editor.storage, editor.isEnoceanConfigurable]).toEqual([85, true]);
  expect(saved(editor)).toEqual([[CTL, 0, 1], [WHITE, 2], ['com.orvanta.dimmer', 0], [ENOCEAN.type]]);
  editor.onPressDevice(selection(editor, CTL));
  // Another 20 makes 105, and without the 30 for EnOcean 75 remains to be saved.
  expect([editor.storage, editor.storageAfterSave, editor.isEnoceanConfigurable]).toEqual([105, 75, false]);
  expect(editor.knowsEnocean).toBe(true);
  await editor.onPressSaveConfiguration();
  expect(device.boxConfiguration.config.map(({ type }) => type)).toEqual([
    CTL,
    WHITE,
    CTL,
    'com.orvanta.dimmer',
  ]);
  // Saving left the flag of the plan on, so the first call has something to switch off and the
  // second has not.
  expect(editor.disableEnoceanIfNotConfigurable()).toEqual({ changed: true });
  expect(editor.disableEnoceanIfNotConfigurable()).toEqual({ changed: false });
});

test.each([
  ['only a sensor', [{ type: 'com.orvanta.dimmer', ports: [0] }], false],
  ['a lamp that the box prescribes', [{ type: WHITE, ports: [0], configurable: false }], false],
  [
    'one more lamp',
    [
      { type: WHITE, ports: [0], configurable: false },
      { type: CTL, ports: [1, 2] },
    ],
    true,
  ],
])('a box with %s can be reset: %s', (_, entries, expected) => {
  const { editor } = editorFor(entries);
  expect(editor.canReset).toBe(expected);
  editor.onPressReset();
  expect(editor.canReset).toBe(false);
  expect(plan(editor)).toEqual(entries.filter(({ type }) => type === WHITE).map(({ type }) => [type, 0]));
});

test('a switch on the input port stays a switch when something else changes', () => {
  const { editor } = editorFor([{ type: 'com.orvanta.pushbutton', ports: [0] }, ENOCEAN]);
  expect([editor.sensorEnabled, editor.enoceanEnabled]).toEqual([true, true]);
  editor.onPressDevice(selection(editor, RGB));
  // Port 0 appears twice because outputs and inputs are numbered apart.
  expect(saved(editor)).toEqual([[RGB, 0, 1, 2], ['com.orvanta.pushbutton', 0], [ENOCEAN.type]]);
});

test.each([
  ['com.orvanta.24v.quendra.2wire', '10', '4.9.0', false],
  ['com.orvanta.24v.quendra.2wire', '10', '5.0.0', true],
  ['com.orvanta.24v.quendra.2wire', '11', '4.9.0', true],
  ['com.orvanta.24v.quendra.2wire', '10', null, false],
  ['com.orvanta.furniture.sensor.mains', '10', '5.0.11', false],
  ['com.orvanta.furniture.sensor.mains', '10', '2994', true],
])(
  'whether %s (hardware %s, firmware %s) takes EnOcean switches: %s',
  (type, hardwareVersion, firmwareVersion, expected) => {
    const { editor } = editorFor([], { type, hardwareVersion, firmwareVersion });
    // With an empty plan, 0 + 30 is within the budget, so both getters give the same answer.
    expect([editor.isEnoceanConfigurable, editor.knowsEnocean]).toEqual([expected, expected]);
  },
);
