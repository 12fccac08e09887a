import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import type { Appliance } from '../Appliance';
import type { Answers, Behaviour } from '../Behaviour';

const EMPTY = [0];

/** Keeps what sits on the ports of a box. The box becomes another device at its next reset. */
export class BoxConfigurationServer implements Behaviour {
  readonly models = [Vendors.orvanta.BOX_CONFIG_SERVER];

  constructor(private readonly device: Appliance) {}

  readonly answers: Answers = {
    QuendraConfigurationGet: () => this.status(),
    QuendraConfigurationSet: ({ configuration }) => {
      this.device.settings.boxConfiguration = configuration;
      return this.status();
    },
    QuendraConfigurationClear: () => {
      this.device.settings.boxConfiguration = EMPTY;
      return this.status();
    },
  };

  private status = () => Messages.QuendraConfigurationStatus(this.device.settings.boxConfiguration);
}
