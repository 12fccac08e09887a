import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Appliance } from '../Appliance';
import type { Control } from '../Behaviour';
import { Countdown } from '../Countdown';
import { toBytes, toNumber } from '../littleEndian';
import { ClientElement } from './ClientElement';
import type { JungSettings } from './JungSettings';

const { GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, LIGHT_LIGHTNESS_CLIENT, SCENE_CLIENT } = ModelId.mesh;
const [DARKNESS, RUN_TIME, DAY_MODE] = [0x600f, 0x6010, 0x6015];
const SENSITIVITIES = [0x6008, 0x6009, 0x600a];
const [HYSTERESIS_OFFSET, LEAST_CHANGE, LEAST_HYSTERESIS, BRIGHTNESS_TO_SWITCH_OFF] = [
  0x600b, 0x600c, 0x600d, 0x600e,
];

/** The settings of a detector as it leaves its factory, by property. */
export const DETECTOR_SETTINGS: Readonly<Record<number, readonly number[]>> = {
  ...Object.fromEntries(Array.from({ length: 0x15 }, (_, index) => [0x6001 + index, [0]])),
  ...Object.fromEntries(SENSITIVITIES.map((id) => [id, [100]])),
  [HYSTERESIS_OFFSET]: [20],
  [LEAST_CHANGE]: [25],
  [LEAST_HYSTERESIS]: [100],
  [BRIGHTNESS_TO_SWITCH_OFF]: toBytes(100),
  [DARKNESS]: toBytes(150),
  [RUN_TIME]: toBytes(0),
};

/** Switches lights on when somebody comes in the dark, and off again if it has a run time. */
export class JungDetectorElement extends ClientElement {
  private readonly surroundings: { brightness: number };
  private readonly absence: Countdown;

  constructor(
    device: Appliance,
    private readonly settings: JungSettings,
  ) {
    super(device, [GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, LIGHT_LIGHTNESS_CLIENT, SCENE_CLIENT]);
    this.surroundings = device.remember('surroundings', { brightness: 0 });
    this.absence = new Countdown(device, () => this.switch(false));
  }

  readonly controls: readonly Control[] = [
    {
      name: 'Motion',
      notice: () => this.notice(),
      light: (brightness) => {
        this.surroundings.brightness = brightness;
      },
      lux: () => this.surroundings.brightness,
    },
  ];

  private notice(): void {
    const [darkness = 0, runTime = 0, dayMode = 0] = [DARKNESS, RUN_TIME, DAY_MODE].map((id) =>
      toNumber(this.settings.read(id) ?? []),
    );
    // While a light is on, it is no matter how bright it has made the room.
    if (!this.absence.isRunning) {
      if (dayMode === 0 && this.surroundings.brightness > darkness) return;
      this.switch(true);
    }
    if (runTime > 0) this.absence.start(runTime * 1000);
  }
}
