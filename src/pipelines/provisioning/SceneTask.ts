import { Result } from 'effect';
import { vendorUtils } from '@/catalogue/vendorUtils';
import { Logger } from '@/core/logger/Logger';
import type { Device } from '@/devices/model/Device';
import { taskLoggers } from '@/link/taskLoggers';
import { findMatchingDeviceInBackup } from '@/mesh/backups/findMatchingDeviceInBackup';
import { presetSceneValueFor } from '@/mesh/lights/lightPresets';
import type { Scene } from '@/network/scenes/Scene';
import { PipelineTask, stateDebugDescription } from '../PipelineTask';
import type { SetupContext } from './ProvisioningContext';
import { calculateRestoreValue } from './sceneRestoreRecord';

export type SceneConfigState =
  { type: 'idle' | 'configuring' | 'complete' } | { type: 'error'; reason: 'configError' };

export const sceneTaskStateDebugDescription: (state: SceneConfigState) => string = stateDebugDescription;

export const isSceneTaskErrorState = (
  state: SceneConfigState,
): state is Extract<SceneConfigState, { type: 'error' }> => state.type === 'error';

interface SceneTaskContext extends Pick<SetupContext, 'node' | 'network'> {
  backup?: SetupContext['backup'];
}

const nextLogger = taskLoggers(new Logger('task:scene', { level: 'trace' }), 'scn');

/** Writes into each device of a node what it shows in the scenes that it takes part in. */
export class SceneTask extends PipelineTask<SceneConfigState> {
  private isCancelled = false;

  constructor(private readonly ctx: SceneTaskContext) {
    super({ type: 'idle' }, nextLogger());
  }

  get sceneConfigState(): SceneConfigState {
    return this.state;
  }

  start(): void {
    this.logger.debug('start configuration task');
    void this.configureScene();
  }

  /** The device that is being written ends; no other one starts. */
  cancel(): void {
    this.logger.debug('cancel');
    this.isCancelled = true;
  }

  /** A device that doesn't take its scenes keeps none of the others from theirs. */
  async configureScene(): Promise<void> {
    this.setState({ type: 'configuring' });
    let haveAllConfirmed = true;
    for (const device of this.ctx.node.devices) {
      if (this.isCancelled) return;
      try {
        await this.configureDevice(device);
      } catch (error) {
        this.logger.error(`could not store the scenes of ${device.id}`, error);
        haveAllConfirmed = false;
      }
    }
    this.setState(haveAllConfirmed ? { type: 'complete' } : { type: 'error', reason: 'configError' });
  }

  protected describe(state: SceneConfigState): string {
    return sceneTaskStateDebugDescription(state);
  }

  /** A scene lists the device once that has confirmed what it shows in it. */
  private async configureDevice(device: Device): Promise<void> {
    const { id, type } = device;
    this.logger.debug(`configure device ${id} (${type}) category: ${vendorUtils.getCategory(type)}`);
    const { network } = this.ctx;
    const parts = network.sceneStore.scenes.flatMap((scene) => {
      const value = this.valueIn(scene, device);
      return value ? [{ scene, value, sceneNumber: scene.asKvoJson.sceneNumber }] : [];
    });
    if (parts.length === 0) return;
    const entries = parts.map(({ sceneNumber, value }) => ({
      sceneNumber,
      sceneValue: device.getSceneValue(value),
    }));
    const answer = await device.meshDeviceSceneSet(calculateRestoreValue(entries, type));
    if (Result.isFailure(answer)) throw answer.failure;
    for (const { scene, value, sceneNumber } of parts) {
      scene.addDevice(device, value);
      device.uiAddScene(sceneNumber);
    }
    await network.save();
  }

  /** Lights take part in every preset; in other scenes the device shows what it showed before it was reset. */
  private valueIn(scene: Scene, device: Device): readonly number[] | undefined {
    const record = scene.asKvoJson;
    if (record.kind === 'preset') {
      return (
        presetSceneValueFor(device.type, record.lightPreset) ?? record.deviceSettings[device.id]?.sceneValue
      );
    }
    const { backup } = this.ctx;
    const former = backup && findMatchingDeviceInBackup(device, backup.node);
    return former?.backup.scenes.find(({ id }) => id === scene.id)?.value;
  }
}
