import { DeviceRemoval } from './DeviceRemoval';
import { SetupUIController } from './SetupUIController';

/** The nodes of a network and their devices. */
export class DeviceStore extends DeviceRemoval {
  readonly setupUIController = new SetupUIController({ deviceStore: this });
}
