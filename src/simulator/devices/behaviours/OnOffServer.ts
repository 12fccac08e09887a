/*
 * Translates on/off messages into switching an output, and reports the output's state in reply and
 * after each of its changes.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Answers, Behaviour } from '../Behaviour';
import type { Element } from '../Element';
import type { Output } from '../outputs/Output';
import { changeOf, transitionOf } from './timing';

const { GENERIC_ON_OFF_SERVER } = ModelId.mesh;

/** Switches whatever the device has. */
export class OnOffServer implements Behaviour {
  readonly models = [GENERIC_ON_OFF_SERVER];

  constructor(readonly output: Output) {}

  readonly answers: Answers = {
    GenericOnOffGet: () => this.status(),
    GenericOnOffSet: ({ on, ...timing }) => {
      this.output.switch(on, changeOf(timing));
      return this.status();
    },
  };

  placed(element: Element): void {
    // The status is passed as a function, so it describes the output as it is when the function is
    // called.
    this.output.changes.subscribe(() => element.publish(GENERIC_ON_OFF_SERVER, () => this.status()));
  }

  private status() {
    // With a target, the status also tells where the output is heading and how long that takes.
    const { isOn, target, remaining } = this.output;
    return target === undefined
      ? Messages.GenericOnOffStatus(isOn)
      : Messages.GenericOnOffStatus(isOn, target, transitionOf(remaining));
  }
}
