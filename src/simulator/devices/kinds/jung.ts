/*
 * Composes switches, detectors and sockets from light or relay elements, followed by keys or a
 * detector where there are any, and gives each element three property servers. One settings object
 * per device is shared by the admin servers of all its elements, so they fall back on the same
 * values. What a key itself can read goes before the shared settings.
 */
import type { Appliance } from '../Appliance';
import type { Behaviour } from '../Behaviour';
import { DETECTOR_SETTINGS, JungDetectorElement } from '../behaviours/JungDetectorElement';
import { JungKey } from '../behaviours/JungKey';
import { type JungProperties, JungPropertyServer } from '../behaviours/JungPropertyServer';
import { JungSettings } from '../behaviours/JungSettings';
import { toBytes } from '../littleEndian';
import { dimmableLight, tunableWhiteLight } from './lights';
import { relay } from './outputs';
import type { Part } from './Part';

const leftButtons = ['Upper left button', 'Lower left button'];
const rightButtons = ['Upper right button', 'Lower right button'];

/** What is in each column, by the code of the button layout. */
const KEYS: readonly (readonly (readonly string[])[])[] = [
  [['Upper button', 'Lower button']],
  [['Rocker']],
  [leftButtons, rightButtons],
  [['Left rocker'], rightButtons],
  [leftButtons, ['Right rocker']],
  [['Left rocker'], ['Right rocker']],
];

/** What sits behind the keys or the detector, by the code with which the device tells it. */
const INSERTS: readonly (readonly Part[])[] = [
  [relay],
  [relay, relay],
  [dimmableLight],
  [dimmableLight, dimmableLight],
  [tunableWhiteLight],
  [tunableWhiteLight],
];

/**
 * An unknown insert code gives no elements, which leaves just the keys or the detector.
 */
const insertOf: Part = (device, facts) =>
  (INSERTS[device.settings.insert] ?? []).flatMap((part) => part(device, facts));

const manufacturerProperties = ({ settings }: Appliance): JungProperties => ({
  // The record is made at each read, so the insert is the current one; other ids give undefined.
  read: (id) => ({ 2: toBytes(settings.insert), 4: [5, 2, 1, 3], 5: [1, 2, 3, 4] })[id],
});

/** The numbers of a record's properties, with as many zeros as each has bytes. */
const zeros = (widths: Readonly<Record<number, number>>): Record<number, number[]> =>
  Object.fromEntries(Object.entries(widths).map(([id, width]) => [id, Array(width).fill(0)]));

const SWITCH_SETTINGS = zeros({ 20481: 2, 3840: 2, 40960: 1, 40961: 4, 40962: 4 });
const SOCKET_SETTINGS = zeros({ 40960: 1, 40961: 4, 40962: 4 });

/** Adds the three servers of properties, which every element has. */
const withProperties = (device: Appliance, settings: JungSettings, elements: Behaviour[][]): Behaviour[][] =>
  elements.map((behaviours) => {
    const own = behaviours.find((behaviour) => behaviour instanceof JungKey);
    const admin: JungProperties = {
      read: (id) => own?.read(id) ?? settings.read(id),
      // A write goes where a read finds the id: to the key if it knows it, otherwise to the shared
      // settings. Where the target has no write method, nothing happens.
      write: (id, value) => (own?.read(id) ? own : settings).write?.(id, value),
    };
    return [
      ...behaviours,
      new JungPropertyServer('admin', admin),
      new JungPropertyServer('manufacturer', manufacturerProperties(device)),
      new JungPropertyServer('user', { read: () => undefined }),
    ];
  });

/**
 * An unknown layout falls back to entry 2, two columns of two buttons. Layout 3 gives three
 * elements: a rocker in column 0 and two buttons in column 1.
 */
const keysOf = (device: Appliance): Behaviour[][] =>
  (KEYS[device.build.buttonLayout] ?? KEYS[2]!).flatMap((names, column) =>
    names.map((name) => [new JungKey(device, name, column)]),
  );

/** The insert behind the keys comes first. */
export const jungSwitch: Part = (device, facts) => {
  const settings = new JungSettings(device, SWITCH_SETTINGS);
  return withProperties(device, settings, [...insertOf(device, facts), ...keysOf(device)]);
};

export const jungDetector: Part = (device, facts) => {
  const settings = new JungSettings(device, DETECTOR_SETTINGS);
  // Gets the same settings object as the property servers, so both work on one set of values.
  const detector = new JungDetectorElement(device, settings);
  return withProperties(device, settings, [...insertOf(device, facts), [detector]]);
};

/**
 * Here the relay is fixed, so no insert code is looked up and no keys are added.
 */
export const jungSocket: Part = (device, facts) =>
  withProperties(device, new JungSettings(device, SOCKET_SETTINGS), relay(device, facts));
