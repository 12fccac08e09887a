import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { getCategory } from '@/catalogue/deviceTypes';
import { Logger } from '@/core/logger/Logger';
import type { Device } from '@/devices/model/Device';
import { taskLoggers } from '@/link/taskLoggers';
import { presetSceneValueFor } from '@/mesh/lights/lightPresets';
import type { Scene } from '@/network/scenes/Scene';
import { PipelineTask, stateDebugDescription } from '../PipelineTask';
import type { SetupContext } from './ProvisioningContext';
import { calculateRestoreValue } from './sceneRestoreRecord';

export type SceneConfigState =
  { type: 'idle' | 'configuring' | 'complete' } | { type: 'error'; reason: 'configError'; cause?: unknown };

export const sceneTaskStateDebugDescription: (state: SceneConfigState) => string = stateDebugDescription;

export const isSceneTaskErrorState = (
  state: SceneConfigState,
): state is Extract<SceneConfigState, { type: 'error' }> => state.type === 'error';

interface DeviceScene {
  scene: Scene;
  /** What the device shows in it. */
  value: readonly number[];
}

const nextLogger = taskLoggers(new Logger('task:scene', { level: 'trace' }), 'scn');

/** Writes into each device of a node what it shows in the scenes that it takes part in. */
export class SceneTask extends PipelineTask<SceneConfigState> {
  private isCancelled = false;

  constructor(private readonly ctx: Pick<SetupContext, 'node' | 'network'>) {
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
    let failure: { cause: unknown } | undefined;
    for (const device of this.ctx.node.devices) {
      if (this.isCancelled) return;
      try {
        await this.configureDevice(device);
      } catch (cause) {
        this.logger.error(`could not store the scenes of ${device.id}`, cause);
        failure = { cause };
      }
    }
    this.setState(failure ? { type: 'error', reason: 'configError', ...failure } : { type: 'complete' });
  }

  protected describe(state: SceneConfigState): string {
    return sceneTaskStateDebugDescription(state);
  }

  /** A scene lists the device once that has confirmed what it shows in it. */
  private async configureDevice(device: Device): Promise<void> {
    const { id, type } = device;
    this.logger.debug(`configure device ${id} (${type}) category: ${getCategory(type)}`);
    const scenes = [...this.presetsFor(device), ...this.ownScenesOf(device)];
    if (scenes.length === 0) return;
    if (device.kvoProperties) await this.writeRecord(device, scenes);
    else if (device.hasModel(ModelId.mesh.SCENE_SERVER)) await this.storeOneByOne(device, scenes);
    await this.ctx.network.store();
  }

  private async writeRecord(device: Device, scenes: readonly DeviceScene[]): Promise<void> {
    const entries = scenes.map(({ scene: { sceneNumber }, value }) => ({
      sceneNumber,
      sceneValue: device.output.getSceneValue(value),
    }));
    await device.mesh.deviceSceneSet(calculateRestoreValue(entries, device.type));
    for (const { scene, value } of scenes) scene.members.hold(device, value);
  }

  /** Devices of other makers store what they show, as the standard has it. */
  private async storeOneByOne(device: Device, scenes: readonly DeviceScene[]): Promise<void> {
    const { output, undo, logger } = device;
    await output.queryStatus().catch((error) => logger.warn('does not tell what it does', error));
    await undo.after(async () => {
      for (const { scene, value } of scenes) {
        scene.members.enlist(device, value);
        await scene.members.tellDevice(device);
      }
    });
  }

  /** Every light takes part in them. */
  private presetsFor(device: Device): DeviceScene[] {
    return this.ctx.network.sceneStore.presetScenes.flatMap((scene) => {
      const { light, deviceSettings } = scene;
      const value =
        presetSceneValueFor(device.type, light.lightPreset) ?? deviceSettings[device.id]?.sceneValue;
      return value ? [{ scene, value }] : [];
    });
  }

  /** Those that people have made with the device. */
  private ownScenesOf(device: Device): DeviceScene[] {
    return this.ctx.network.sceneStore.basicScenes
      .filter(({ members }) => members.isWanted(device))
      .map((scene) => ({ scene, value: scene.deviceSettings[device.id]!.sceneValue }));
  }
}
