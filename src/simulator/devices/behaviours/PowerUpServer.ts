/*
 * Remembers which state an output should take after a loss of power, lets messages read and change
 * that choice, and hands it to the output once the device is powered up.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Appliance } from '../Appliance';
import type { Answers, Behaviour } from '../Behaviour';
import { type Output, PowerUp } from '../outputs/Output';

/** Knows what to do when the power comes back. */
export class PowerUpServer implements Behaviour {
  readonly models = [
    ModelId.mesh.GENERIC_POWER_ON_OFF_SERVER,
    ModelId.mesh.GENERIC_POWER_ON_OFF_SETUP_SERVER,
  ];
  private readonly memory;

  constructor(
    device: Appliance,
    private readonly target: Output,
  ) {
    this.memory = device.remember('power-up', { setting: PowerUp.Restore });
  }

  readonly answers: Answers = {
    GenericOnPowerUpGet: () => Messages.GenericOnPowerUpStatus(this.memory.setting),
    GenericOnPowerUpSet: ({ state }) => {
      // An unknown state is ignored, and the answer then repeats the setting still in force, which
      // shows the sender that nothing changed.
      if (state in PowerUp) this.memory.setting = state;
      return Messages.GenericOnPowerUpStatus(this.memory.setting);
    },
  };

  poweredUp(): void {
    this.target.powerUp(this.memory.setting);
  }
}
