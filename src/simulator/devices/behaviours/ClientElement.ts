import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Transition, TransitionResolution } from '@/bluetooth-mesh/values/Transition';
import type { Appliance } from '../Appliance';
import type { Behaviour } from '../Behaviour';
import type { Element } from '../Element';

const { GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, SCENE_CLIENT } = ModelId.mesh;
/** In which a light that is being dimmed changes by the speed of the button. */
const MOVE_TIME = Transition.fromSteps(5, TransitionResolution.HundredMilliseconds);

/** An element that tells other devices what to do. Whom it tells, the publications of its models say. */
export class ClientElement implements Behaviour {
  private element: Element | undefined;
  private isOn = false;
  private isMovingUp = false;

  constructor(
    protected readonly device: Appliance,
    readonly models: readonly ModelId[],
  ) {}

  placed(element: Element): void {
    this.element = element;
  }

  switch(isOn: boolean, transition?: Transition): void {
    const isSent = this.element?.publish(GENERIC_ON_OFF_CLIENT, () =>
      Messages.GenericOnOffSetUnacknowledged(
        isOn,
        this.device.nextTransaction(),
        transition,
        transition && 0,
      ),
    );
    if (!isSent) return;
    this.isOn = isOn;
    // Who holds the button next wants less of a light that is on, and more of one that is off.
    this.isMovingUp = isOn;
  }

  /** A button doesn't know what others have switched meanwhile. */
  toggle(): void {
    this.switch(!this.isOn);
  }

  setLevel(level: number): void {
    this.element?.publish(GENERIC_LEVEL_CLIENT, () =>
      Messages.GenericLevelSetUnacknowledged(level, this.device.nextTransaction()),
    );
  }

  changeLevel(delta: number): void {
    this.element?.publish(GENERIC_LEVEL_CLIENT, () =>
      Messages.GenericDeltaSetUnacknowledged(delta, this.device.nextTransaction()),
    );
  }

  /** Until `stopLevel`. */
  moveLevel(speed: number): void {
    this.isMovingUp = speed > 0;
    this.sendMove(speed);
  }

  /** Up and down in turns. */
  moveLevelBack(speed: number): void {
    this.moveLevel(this.isMovingUp ? -speed : speed);
  }

  stopLevel(): void {
    this.sendMove(0);
  }

  recallScene(number: number): void {
    if (number === 0) return;
    this.element?.publish(SCENE_CLIENT, () =>
      Messages.SceneRecallUnacknowledged(number, this.device.nextTransaction()),
    );
  }

  storeScene(number: number): void {
    if (number === 0) return;
    this.element?.publish(SCENE_CLIENT, () => Messages.SceneStoreUnacknowledged(number));
  }

  protected publishes(model: ModelId): boolean {
    return this.element?.model(model)?.settings.publish !== undefined;
  }

  private sendMove(speed: number): void {
    this.element?.publish(GENERIC_LEVEL_CLIENT, () =>
      Messages.GenericMoveSetUnacknowledged(speed, this.device.nextTransaction(), MOVE_TIME, 0),
    );
  }
}
