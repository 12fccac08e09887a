/*
 * Translates a control's position among all controls of a device into the number the device itself
 * uses, then calls the matching method. That number is how many controls before it have the same
 * action.
 */
import type { Control, Gesture } from '../../devices/Behaviour';
import type { SimulatedDevice } from '../../home/SimulatedDevice';

/** Devices count their buttons, their wheels and their sensors apart. */
const countOf = ({ controls }: SimulatedDevice, position: number, action: keyof Control): number =>
  controls.slice(0, position).filter((control) => control[action]).length;

/**
 * With a wheel that can't be pressed before two buttons, the second button is at position 2 but is
 * number 1 for the device. The count goes by the gesture: for a hold, only controls that can be
 * held count.
 */
export const press = (device: SimulatedDevice, position: number, kind: Gesture): void =>
  device[kind](countOf(device, position, kind));

export const turn = (device: SimulatedDevice, position: number, steps: number): void =>
  device.turn(steps, countOf(device, position, 'turn'));

/**
 * A sensor that notices movement and one that measures light are counted apart, so one position
 * can give different numbers here and in light.
 */
export const move = (device: SimulatedDevice, position: number): void =>
  device.move(countOf(device, position, 'notice'));

export const light = (device: SimulatedDevice, position: number, lux: number): void =>
  device.light(lux, countOf(device, position, 'light'));
