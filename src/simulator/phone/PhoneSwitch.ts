import { Signal } from './Signal';

/** Something that the phone's owner turns on and off, also while the app runs. */
export class PhoneSwitch {
  private on = true;
  private readonly changed = new Signal<boolean>();

  /** Some switches may be asked for only by apps that are allowed to use what they turn on. */
  constructor(private readonly mayRequest = () => true) {}

  get isTurnedOn(): boolean {
    return this.on;
  }

  isOn = async (): Promise<boolean> => this.on;

  onChange = this.changed.add;

  /** The app asks for it, and the owner agrees. */
  requestOn = async (): Promise<void> => {
    if (!this.mayRequest()) throw new Error('Permission Denial');
    this.turn(true);
  };

  turn(on: boolean): void {
    if (on === this.on) return;
    this.on = on;
    this.changed.emit(on);
  }
}
