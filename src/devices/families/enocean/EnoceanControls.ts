import { ELEMENTS_OF_BUTTON, SwitchControls } from '../switches/SwitchControls';

const BUTTONS = [0, 1, 2, 3];

/** The elements of a box that stand in for the buttons of a switch: four, however many the switch has. */
export class EnoceanControls extends SwitchControls {
  override async bind(force: boolean): Promise<void> {
    if (!force && this.device.isModelKeyBound) return;
    for (const button of BUTTONS) await this.bindSwitch(button);
  }

  /** The buttons tell nobody anything more. */
  async silenceAll(): Promise<void> {
    for (const button of BUTTONS) await this.unpublishAll(ELEMENTS_OF_BUTTON * button);
  }
}
