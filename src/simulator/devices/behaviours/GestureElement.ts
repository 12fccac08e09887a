/*
 * Turns press, hold and release into mesh messages as a stored record says. Bytes 0 to 2 of the
 * record hold the action and the value of a press, and the bytes from 3 on the action, speed and
 * value of a hold. The record is read at each gesture, so a change counts from the next one. A
 * release reads the action of the hold again to see whether there is dimming to stop.
 */
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Appliance } from '../Appliance';
import type { Properties } from '../Behaviour';
import { ClientElement } from './ClientElement';
import { SceneNumbers } from './SceneNumbers';
import { Setting } from './Setting';

const { GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, SCENE_CLIENT } = ModelId.mesh;

enum Press {
  None = 0,
  On = 1,
  Off = 2,
  Toggle = 3,
  RecallScene = 4,
  Value = 5,
  StoreScene = 6,
}

/**
 * These numbers stand in the record and are not those of a press: 4 recalls a scene there, but
 * dims in turns here.
 */
enum Hold {
  None = 0,
  Up = 1,
  Down = 2,
  ToggleResetUp = 3,
  Toggle = 4,
  On = 5,
  Off = 6,
  Value = 7,
  RecallScene = 8,
  StoreScene = 9,
}

/** As a switch leaves the factory: press toggles, hold dims up and down in turns, at 7281 a step. */
const FACTORY_RECORD = [Press.Toggle, 0, 0, Hold.Toggle, 0, 0x71, 0x1c, 0, 0, 0, 0, 0xff, 0xff];
/** Where the record says what a hold does. */
const HOLD = 3;
/**
 * The record holds levels shifted up by 0x8000, so that they are never negative: 0 means -32768,
 * 0x8000 means 0 and 0xffff means 32767.
 */
const LOWEST_LEVEL = -0x8000;

/** Half of a button: it sends what its record says for a press and for a hold. */
export class GestureElement extends ClientElement {
  private readonly mode: Setting;
  private readonly scenes: SceneNumbers;
  readonly properties: Properties;

  constructor(device: Appliance) {
    super(device, [GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, SCENE_CLIENT]);
    this.mode = new Setting(device, KvoPropertyId.SwitchMode, FACTORY_RECORD);
    this.scenes = new SceneNumbers(device);
    this.properties = { ...this.scenes.properties, ...this.mode.properties };
  }

  press(): void {
    // Worked out for each press, but used by Press.Value alone.
    const value = this.mode.number(1) + LOWEST_LEVEL;
    const actions: Record<Press, () => void> = {
      [Press.None]: () => {},
      [Press.On]: () => this.switch(true),
      [Press.Off]: () => this.switch(false),
      [Press.Toggle]: () => this.toggle(),
      [Press.RecallScene]: () => this.recallScene(this.scenes.of(0)),
      [Press.Value]: () => this.setLevel(value),
      [Press.StoreScene]: () => this.storeScene(this.scenes.of(0)),
    };
    // A number without an entry in the table does nothing.
    actions[this.mode.byte() as Press]?.();
  }

  hold(): void {
    // The low byte comes first: the factory bytes 0x71, 0x1c make 0x1c71, which is 7281.
    const speed = this.mode.number(5);
    const value = this.mode.number(7) + LOWEST_LEVEL;
    const actions: Record<Hold, () => void> = {
      [Hold.None]: () => {},
      [Hold.Up]: () => this.moveLevel(speed),
      [Hold.Down]: () => this.moveLevel(-speed),
      [Hold.ToggleResetUp]: () => this.moveLevelBack(speed),
      [Hold.Toggle]: () => this.moveLevelBack(speed),
      [Hold.On]: () => this.switch(true),
      [Hold.Off]: () => this.switch(false),
      [Hold.Value]: () => this.setLevel(value),
      [Hold.RecallScene]: () => this.recallScene(this.scenes.of(0)),
      [Hold.StoreScene]: () => this.storeScene(this.scenes.of(0)),
    };
    actions[this.mode.byte(HOLD) as Hold]?.();
  }

  release(): void {
    // Only these holds set the level moving. After one that switches, sets a level or handles a
    // scene, a release sends nothing.
    const isDimming = [Hold.Up, Hold.Down, Hold.ToggleResetUp, Hold.Toggle].includes(this.mode.byte(HOLD));
    if (isDimming) this.stopLevel();
  }
}
