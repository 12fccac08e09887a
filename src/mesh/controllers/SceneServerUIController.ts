/*
 * Reads and deletes the scenes stored on a device and keeps the list it last sent. Questions go
 * through the node's own queue of exchanges instead of the base class's request, so the status is
 * checked here, against the scene codes. The list is written in processMeshMessage, not from the
 * result of an exchange.
 */
import { Effect } from 'effect';
import { makeObservable, observableRef } from 'mobx';
import type { AccessMessage, Question } from '@/bluetooth-mesh/messages/AccessMessage';
import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import { SceneStatusCode } from '@/bluetooth-mesh/values/statusCodes';
import { MeshRefusedError } from '@/core/services/meshErrors';
import type { MeshDbModel } from '../nodes/MeshDbModel';
import { ModelUIController } from './ModelUIController';

/** The scenes that a device knows by number. */
export class SceneServerUIController extends ModelUIController {
  /** Nothing until the device has told them. */
  scenes: readonly number[] | undefined;

  constructor(context: { model: MeshDbModel }) {
    super(context);
    makeObservable(this, {
      scenes: observableRef,
    });
  }

  getState = () => this.exchange(Messages.SceneRegisterGet(), 'Failed to get scene register');

  clearAll = async (): Promise<void> => {
    // The loop holds the array it began with, even when an answer replaces this.scenes meanwhile.
    // With 1, 4 and 7 known, three deletes go out one after another; the first that fails rejects
    // and leaves the rest unsent. While the list is unknown, nothing is sent.
    for (const scene of this.scenes ?? []) {
      await this.exchange(Messages.SceneDelete(scene), 'Failed to delete scene register');
    }
  };

  protected override processMeshMessage(message: AccessMessage): void {
    if (Messages.isSceneRegisterStatus(message)) this.scenes = message.sceneList;
    else super.processMeshMessage(message);
  }

  /**
   * A refusal arrives as an ordinary answer, so any status but Success is turned into an error
   * that carries the code.
   */
  private exchange(question: Question<Message<'SceneRegisterStatus'>>, failure: string) {
    return this.run(
      failure,
      Effect.filterOrFail(
        this.meshSendAppMessage(question),
        ({ status }) => status === SceneStatusCode.Success,
        ({ status }) => new MeshRefusedError({ status }),
      ),
    );
  }
}
