import isEqual from 'lodash/isEqual';
import { attempt } from '@/core/runtime/attempt';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshMissingResponseError, MeshSendTimeoutError } from '@/core/services/meshErrors';
import { stdlib } from '@/core/stdlib/stdlib';
import { EffectUtils } from '@/mesh/messages/EffectUtils';
import { InOrder } from '@/platform/InOrder';
import { DevicePart } from '../DevicePart';

/** Has the device do again what it did before a light was tried or stored in it. */
export class DeviceUndo extends DevicePart {
  private readonly works = new InOrder();

  /**
   * Does the work and undoes what that made of the device, unless somebody has asked it for something else. One work
   * waits for the other: two scenes would store each other's light. Rejects, with nothing done, if the device doesn't say
   * what it does.
   */
  after<Result>(work: () => Promise<Result>): Promise<Result> {
    const { device } = this;
    const { states } = device.network.networkTaskScheduler;
    return this.works.run('', async () => {
      // Somebody may have been at the wall switch while the phone was away.
      if (states.isUnheard(device)) {
        await states.inquire(device);
        if (states.isUnheard(device)) throw new MeshMissingResponseError();
      }
      const before = device.value;
      const isOverruled = device.commands.watch();
      try {
        return await work();
      } finally {
        if (!isOverruled() && !isEqual(device.value, before)) await this.bringBack(before);
      }
    });
  }

  /**
   * Has the device do that, after a pause in milliseconds. False: it stays silent, and the app goes on showing what it did
   * last.
   */
  async bringBack(value: readonly number[], pause = 0): Promise<boolean> {
    const { device } = this;
    const { value: present, lastValue, output, commands } = device;
    commands.noteStart();
    const { link } = device.network;
    const { releases } = link;
    const isOverruled = commands.watch();
    // Each time: one that didn't hear it may have told meanwhile what it does.
    const tell = async () => {
      if (isOverruled()) return;
      // Somebody may have been at a wall switch while the phone was away.
      if (releases !== link.releases) throw new MeshSendTimeoutError();
      output.setSceneValue(value);
      if (device.isLightness && !value[0] && lastValue[0]) {
        // The light itself would come back as it was in between.
        device.setLastValue(lastValue);
        device.noteDimmedOff(true);
      }
      await output.syncValue();
    };
    try {
      if (pause > 0) await stdlib.promise.timeout(pause);
      await runPromiseSafe(EffectUtils.retryMessage(attempt(tell)));
      commands.noteEnd();
      return true;
    } catch (error) {
      device.logger.error('could not bring back its light', error);
      // Somebody may have changed it meanwhile.
      if (isEqual(device.value, value)) device.setValue(present);
      return false;
    }
  }
}
