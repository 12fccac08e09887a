import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Appliance } from '../Appliance';
import type { Control, Properties } from '../Behaviour';
import { ClientElement } from './ClientElement';
import { SceneNumbers } from './SceneNumbers';
import { Setting } from './Setting';
import { transitionOf } from './timing';

const { GENERIC_ON_OFF_CLIENT, SCENE_CLIENT } = ModelId.mesh;
const RECALL_SCENE = 1;
/** No limit of brightness, no delay, 18 s, 0.5 s. */
const FACTORY_RECORD = [0xff, 0xff, 0, 0, 18, 0, 5, 0];

/** Lights up furniture when somebody comes near in the dark, and switches off some time later. */
export class FurnitureSensorElement extends ClientElement {
  private readonly memory: { brightness: number };
  private readonly mode: Setting;
  private readonly record: Setting;
  private readonly scenes: SceneNumbers;
  private cancel = () => {};
  readonly properties: Properties;

  constructor(device: Appliance) {
    super(device, [GENERIC_ON_OFF_CLIENT, SCENE_CLIENT]);
    this.memory = device.remember('motion', { brightness: 0 });
    this.mode = new Setting(
      device,
      KvoPropertyId.FurnitureSwitchSensorMode,
      [0],
      ([mode = 0]) => mode <= RECALL_SCENE,
    );
    this.record = new Setting(device, KvoPropertyId.FurnitureSwitchSensorStateConfiguration, FACTORY_RECORD);
    this.scenes = new SceneNumbers(device);
    this.properties = {
      ...this.scenes.properties,
      ...this.mode.properties,
      ...this.record.properties,
    };
  }

  readonly controls: readonly Control[] = [
    {
      name: 'Motion',
      notice: () => this.notice(),
      light: (brightness) => {
        this.memory.brightness = brightness;
      },
    },
  ];

  private notice(): void {
    const [brightest = 0, onDelay = 0, runTime = 0, fade = 0] = [0, 2, 4, 6].map(this.record.number);
    if (this.memory.brightness > brightest) return;
    const after = (seconds: number, act: () => void) => {
      this.cancel();
      this.cancel = this.device.clock.after(seconds * 1000, act);
    };
    after(onDelay, () => {
      if (this.mode.byte() === RECALL_SCENE) this.recallScene(this.scenes.of(0));
      else this.switch(true);
      after(runTime, () => this.switch(false, transitionOf(fade * 100)));
    });
  }
}
