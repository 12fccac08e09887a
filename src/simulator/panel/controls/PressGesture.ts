/*
 * Turns down and up into gestures with a press count and a single timer, which measures either how
 * long the finger is down or how long it is away. Abilities of the button decide which waits are
 * needed: without pressTwice, a press is reported as soon as the finger leaves.
 */
import type { Control, Gesture } from '../../devices/Behaviour';

const HOLD_AFTER = 500;
const SECOND_PRESS_WITHIN = 300;

/** Tells a short press from a hold and from two presses, as the buttons themselves do. */
export class PressGesture {
  /**
   * Short presses not reported yet. One is kept through the next down, so that a second press or a
   * hold can join it.
   */
  private presses = 0;
  private isDown = false;
  private isHeld = false;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly able: Pick<Control, Gesture>,
    private readonly report: (gesture: Gesture) => void,
  ) {}

  down(): void {
    // Keys, pointers and a lost focus can report the same movement twice; the repeated one is
    // ignored, here and in up.
    if (this.isDown) return;
    this.isDown = true;
    // Both ways end the wait for a second press. Otherwise it could run out and report a press
    // while the finger is down again.
    if (this.able.hold) this.after(HOLD_AFTER, () => this.hold());
    else clearTimeout(this.timer);
  }

  up(): void {
    if (!this.isDown) return;
    this.isDown = false;
    // The hold was reported while the finger was down, so only its end is left to tell.
    if (this.isHeld) {
      this.isHeld = false;
      this.report('release');
      return;
    }
    this.presses++;
    // Either branch also stops the timer of the hold. Down 100 ms, away 100, down 100: the second
    // up finds two presses and reports pressTwice at once. With 400 ms away, the wait ends after
    // 300 and each counts as a single press.
    if (this.able.pressTwice && this.presses === 1) this.after(SECOND_PRESS_WITHIN, () => this.settle());
    else this.settle();
  }

  private hold(): void {
    this.isHeld = true;
    // A short press just before makes it pressAndHold, and is used up by it: no press of its own
    // is reported.
    this.report(this.presses > 0 && this.able.pressAndHold ? 'pressAndHold' : 'hold');
    this.presses = 0;
  }

  private settle(): void {
    clearTimeout(this.timer);
    this.report(this.presses > 1 ? 'pressTwice' : 'press');
    this.presses = 0;
  }

  private after(milliseconds: number, action: () => void): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(action, milliseconds);
  }
}
