import type { OperatingSystem } from '@/platform/os';
import type { SystemAlert, SystemAlertButton, SystemAlertRequest } from '@/platform/systemAlert';
import { drawAlert } from './drawAlert';

/** The phone's own alerts: one is shown at a time, the others wait. */
export class SystemAlerts implements SystemAlert {
  readonly waiting: SystemAlertRequest[] = [];
  private removeDrawing = () => {};

  constructor(private readonly os: OperatingSystem) {}

  /** The alert that is on the screen. */
  get shown(): SystemAlertRequest | undefined {
    return this.waiting[0];
  }

  show = (request: SystemAlertRequest): void => {
    this.waiting.push(request);
    if (this.waiting.length === 1) this.draw();
  };

  /** Presses the button with this text on the shown alert. */
  press(text: string): void {
    const button = buttonsOf(this.shown).find((candidate) => candidate.text === text);
    if (!button) throw new Error(`The phone shows no alert with the button "${text}".`);
    this.choose(button);
  }

  private choose(button: SystemAlertButton): void {
    this.removeDrawing();
    this.waiting.shift();
    this.draw();
    button.onPress?.();
  }

  private draw(): void {
    if (!this.shown || !globalThis.document) return;
    const request = { ...this.shown, buttons: buttonsOf(this.shown) };
    this.removeDrawing = drawAlert(request, this.os, (button) => this.choose(button));
  }
}

function buttonsOf(request?: SystemAlertRequest): readonly SystemAlertButton[] {
  if (!request) return [];
  return request.buttons?.length ? request.buttons : [{ text: 'OK' }];
}
