/*
 * Turns motion into messages for lights by two countdowns that follow each other. Motion in the
 * dark starts the delay; its end switches on or recalls a scene and starts the run time, whose end
 * switches off with a fade. The settings are read anew at each of these steps, so a written record
 * counts from the next step on.
 */
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Appliance } from '../Appliance';
import type { Control, Properties } from '../Behaviour';
import { Countdown } from '../Countdown';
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
  private readonly delay: Countdown;
  private readonly absence: Countdown;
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
    this.delay = new Countdown(device, () => this.lightUp());
    // The fade is in tenths of a second and the transition in milliseconds: the factory value 5
    // gives 500.
    this.absence = new Countdown(device, () => this.switch(false, transitionOf(this.settings.fade * 100)));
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
      lux: () => this.memory.brightness,
    },
  ];

  /** Lux, and times in seconds; the fade in tenths of them. */
  private get settings() {
    // The four numbers start at these offsets and take two bytes each, the low byte first: 18, 0
    // at offset 4 is a run time of 18 s. The method is passed to map without its object, so it
    // must work unbound.
    const [brightest = 0, delay = 0, runTime = 0, fade = 0] = [0, 2, 4, 6].map(this.record.number);
    return { brightest, delay, runTime, fade };
  }

  private notice(): void {
    const { brightest, delay, runTime } = this.settings;
    // A brightness equal to the limit still counts as dark.
    if (this.memory.brightness > brightest) return;
    // Motion while the run time is counting starts it afresh. Motion during the delay changes
    // nothing, so somebody who keeps moving cannot put off the light.
    if (this.absence.isRunning) this.absence.start(runTime * 1000);
    else if (!this.delay.isRunning) this.delay.start(delay * 1000);
  }

  private lightUp(): void {
    if (this.mode.byte() === RECALL_SCENE) this.recallScene(this.scenes.of(0));
    else this.switch(true);
    // The run time starts after a recalled scene too, and ends in the same switching off.
    this.absence.start(this.settings.runTime * 1000);
  }
}
