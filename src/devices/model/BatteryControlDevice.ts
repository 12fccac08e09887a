/*
 * Joins the battery behaviour of the mixin to devices with modules.
 */
import { BatteryDeviceMixin } from './BatteryDevice';
import { ControlDevice } from './ControlDevice';

export abstract class BatteryControlDevice extends BatteryDeviceMixin(ControlDevice) {}
