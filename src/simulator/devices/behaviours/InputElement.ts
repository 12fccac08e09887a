import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Appliance } from '../Appliance';
import type { Control } from '../Behaviour';
import { Countdown } from '../Countdown';
import { ClientElement } from './ClientElement';
import { SceneNumbers } from './SceneNumbers';

const { SCENE_CLIENT } = ModelId.mesh;
const DIM_SPEED = 7281;
/** After the last motion. */
const MOTION_TIME = 30_000;

/** A plain input: a button, a dimmer or a motion detector that is wired to a device. */
export class InputElement extends ClientElement {
  private readonly scenes: SceneNumbers;
  private readonly absence: Countdown;
  readonly controls: readonly Control[];

  constructor(device: Appliance, name: string, models: readonly ModelId[], isMotionDetector = false) {
    super(device, models);
    this.scenes = new SceneNumbers(device);
    this.absence = new Countdown(device, () => this.switch(false));
    this.controls = [isMotionDetector ? { name, notice: () => this.notice() } : this.button(name)];
  }

  get properties() {
    return this.scenes.properties;
  }

  private button(name: string): Control {
    return {
      name,
      press: () => {
        if (!this.recall()) this.toggle();
      },
      hold: () => this.moveLevelBack(DIM_SPEED),
      release: () => this.stopLevel(),
    };
  }

  private notice(): void {
    const enabled = this.device.elements[0]?.property(KvoPropertyId.SensorEnabled)?.read?.([]);
    if (enabled?.[0] === 0) return;
    if (!this.recall()) this.switch(true);
    this.absence.start(MOTION_TIME);
  }

  /** False when the input has no scene to recall, and so has to switch. */
  private recall(): boolean {
    const scene = this.publishes(SCENE_CLIENT) ? this.scenes.of(0) : 0;
    this.recallScene(scene);
    return scene > 0;
  }
}
