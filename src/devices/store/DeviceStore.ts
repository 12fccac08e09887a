import { NetworkWideSettings } from './NetworkWideSettings';
import { SetupUIController } from './SetupUIController';

/** The nodes of a network and their devices. */
export class DeviceStore extends NetworkWideSettings {
  readonly setupUIController = new SetupUIController({ deviceStore: this });
}
