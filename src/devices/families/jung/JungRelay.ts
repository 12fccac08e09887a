import { Device } from '../../model/Device';
import { JungDeviceMixin } from './JungDeviceMixin';

/** A channel of the relay behind a switch or a detector. */
export class JungRelay extends JungDeviceMixin(Device) {}
