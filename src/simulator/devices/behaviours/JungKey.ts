/*
 * Links one control to the mesh: a press toggles or recalls a scene, a hold dims and a release
 * stops the dimming. Mode and scene are kept in the device's memory by property id and can be
 * reached through read and write, so a written mode counts from the next press.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Appliance } from '../Appliance';
import type { Control } from '../Behaviour';
import { toNumber } from '../littleEndian';
import { ClientElement } from './ClientElement';
import type { JungProperties } from './JungPropertyServer';

const { GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, LIGHT_LIGHTNESS_CLIENT, SCENE_CLIENT } = ModelId.mesh;
const DIM_SPEED = 7281;

export const KEY_MODE = 0x5003;
const SCENE_CONFIGURATION = 0x5002;
const SCENE_MODE = 2;

/** A rocker or button of a Jung switch. Its mode says whether it switches or recalls a scene. */
export class JungKey extends ClientElement implements JungProperties {
  private readonly memory: Record<number, readonly number[]>;
  readonly controls: readonly Control[];

  constructor(device: Appliance, name: string, column: number) {
    super(device, [GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, LIGHT_LIGHTNESS_CLIENT, SCENE_CLIENT]);
    // JungPropertyServer writes only to ids that can be read, so these two entries also settle
    // what it can change.
    this.memory = device.remember('key', { [KEY_MODE]: [0], [SCENE_CONFIGURATION]: [0, 0, 0, 0, 0, 0] });
    this.controls = [
      {
        name,
        column,
        press: () => this.press(),
        hold: () => this.moveLevelBack(DIM_SPEED),
        release: () => this.stopLevel(),
      },
    ];
  }

  read = (id: number): readonly number[] | undefined => this.memory[id];

  write(id: number, value: readonly number[]): void {
    this.memory[id] = value;
  }

  private press(): void {
    // Any mode other than 2 toggles.
    if (this.memory[KEY_MODE]![0] === SCENE_MODE) {
      // The low byte comes first: 5, 0, 0, 0, 0, 0 recalls scene 5.
      this.recallScene(toNumber(this.memory[SCENE_CONFIGURATION]!));
      return;
    }
    this.toggle();
  }
}
