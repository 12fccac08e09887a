/*
 * Brings the devices of a scene in line with the status each has in `deviceSettings`: a pending
 * one shows its value and stores it under the scene number, a deleting one forgets the number.
 * Callers change a setting first and start the work afterwards. `createProcess` turns open
 * settings into steps that report their attempts, while `processPending` walks through the same
 * settings and gathers the failures. Both end in `processDevice`, which reaches `confirm` only on
 * success, so a failure leaves the setting open for the next run. Each change of a setting makes a
 * new object, and work compares by identity to see whether it is still wanted.
 */
import { Effect, Result } from 'effect';
import { actionBound, makeObservable, observable, observableRef, runInAction } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { SceneStatusCode } from '@/bluetooth-mesh/values/statusCodes';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshRefusedError } from '@/core/services/meshErrors';
import type { Device } from '@/devices/model/Device';
import { Process } from '@/devices/tasks/Process';
import type { KvoSceneJson } from '@/mesh/formats/sceneRecord';
import { EffectUtils } from '@/mesh/messages/EffectUtils';
import type { SceneContext } from './SceneContext';
import { type SceneDeviceSetting, SceneModel } from './SceneModel';
import { SceneDeleteError, SceneStoreError } from './sceneErrors';

export interface SceneProcessContext {
  device: Device;
  type: 'adding' | 'removing';
}

/**
 * Carries no value on success. Inner steps use `unknown` for raw errors, which `processDevice`
 * turns into one of the two scene errors.
 */
type SceneStep<Failure = SceneStoreError | SceneDeleteError> = Effect.Effect<void, Failure>;

const { SCENE_SERVER } = ModelId.mesh;

/**
 * Hands the rejection on unchanged. Without the `catch`, Effect would wrap it, and the
 * `instanceof` test in `deleteFrom` would no longer match.
 */
const step = (work: () => Promise<unknown>): SceneStep<unknown> =>
  Effect.asVoid(Effect.tryPromise({ try: work, catch: (error) => error }));

/** Puts the scene into its devices, and takes it out of those that leave it. */
export class SceneMembership extends SceneModel {
  /** Tells the devices what is open. After a restart it holds what was left. */
  process: Process<SceneProcessContext>;
  /** The outcome of `uiProcessPending`. */
  uiProcess: 'idle' | 'loading' | 'success' | 'error' = 'idle';

  constructor(ctx: SceneContext, record: KvoSceneJson) {
    super(ctx, record);
    // Has to follow `super`, which fills the record that the steps are made from.
    this.process = this.createProcess();
    makeObservable<this, 'setUiProcess'>(this, {
      process: observableRef,
      uiProcess: observable,
      addDevice: actionBound,
      removeDevice: actionBound,
      setUiProcess: actionBound,
    });
  }

  /** The device holds the scene already. */
  addDevice(device: Device, sceneValue: readonly number[]): void {
    // Sends nothing: completed settings are skipped by `createProcess` and `processDevice` alike.
    this.setDeviceSetting(device, sceneValue, 'completed');
  }

  /**
   * Drops the entry without a message to the device. Use `deleteDevice` if the device itself has
   * to forget the scene.
   */
  removeDevice(device: { id: string }): void {
    this.willDeleteDevice(device);
  }

  /**
   * The entry stays as 'deleting' until the device has answered. Failures are not thrown: the
   * entry is then still there, and the next run tries again. Other devices with open settings are
   * told in the same run.
   */
  async deleteDevice(device: Device): Promise<void> {
    this.setDeviceSetting(device, device.value, 'deleting');
    await this.processPendingAsync();
    await this.saveToStorage();
  }

  createProcess(): Process<SceneProcessContext> {
    const process: Process<SceneProcessContext> = new Process(
      Object.entries(this.deviceSettings).flatMap(([id, setting]) => {
        // Completed settings and ids without a device give no step. The entry of an unknown device
        // stays as it is, whereas `processPending` reports it as a failure.
        const device = setting.status === 'completed' ? undefined : this.ctx.deviceStore.findById(id);
        if (!device) return [];
        const type: SceneProcessContext['type'] = setting.status === 'pending' ? 'adding' : 'removing';
        // Suspended, so that the comparison below happens when the step's turn comes and not when
        // the list is built.
        const task = Effect.suspend(() => {
          // The device may have left the network, or be wanted otherwise, by now.
          if (this.deviceSettings[id] !== setting) return Effect.void;
          const save = Effect.promise(() => this.saveToStorage());
          // The callback may refer to `process` before its declaration is complete, because it
          // runs only once the step does.
          const work = this.processDevice(id, setting, () => process.reportFailedAttempt());
          const isolated = step(() => device.output.returnAfter(() => runPromiseSafe(work)));
          // Saves after each device that succeeded, so that an interruption later in the list
          // doesn't lose its result.
          return Effect.andThen(isolated, save);
        });
        return [{ uiContext: { device, type }, task }];
      }),
    );
    return process;
  }

  /** Does for one device what its setting says, and tells of each attempt that failed. */
  processDevice(deviceId: string, setting: SceneDeviceSetting, onFailedAttempt = () => {}): SceneStep {
    const { status } = setting;
    if (status === 'completed') return Effect.void;
    // The status at the start decides the kind of error, and the original error is kept as
    // `cause`.
    const fail = (cause: unknown) => {
      const failure = { deviceId, cause, sceneNumber: this.sceneNumber };
      return status === 'pending' ? new SceneStoreError(failure) : new SceneDeleteError(failure);
    };
    // The device is looked up when the work runs, as it may have gone since the effect was built.
    return Effect.suspend((): SceneStep => {
      const device = this.ctx.deviceStore.findById(deviceId);
      if (!device) return Effect.fail(fail('The network has no such device'));
      const work: SceneStep<unknown> =
        status === 'pending'
          ? this.storeIn(device, setting, onFailedAttempt)
          : this.deleteFrom(device, onFailedAttempt);
      // `confirm` comes last: a device that failed must not be noted as done.
      return work.pipe(
        Effect.mapError(fail),
        Effect.andThen(Effect.sync(() => this.confirm(device, setting))),
      );
    }).pipe(
      Effect.tapError((error) =>
        Effect.sync(() => this.logger.error('a device failed', { deviceId, error: error._tag })),
      ),
    );
  }

  /** Tells all devices, even if some fail. */
  processPending(): SceneStep<(SceneStoreError | SceneDeleteError)[]> {
    // `Effect.result` turns a failure into a value, so the loop goes on. If the second of three
    // devices fails, the third is still told, and the whole then fails with a list of one error.
    // Without any open setting it succeeds.
    return Effect.suspend(() =>
      Effect.forEach(Object.entries(this.deviceSettings), ([id, setting]) =>
        Effect.result(this.processDevice(id, setting)),
      ),
    ).pipe(
      Effect.flatMap((results) => {
        const failures = results.filter(Result.isFailure).map(({ failure }) => failure);
        return failures.length > 0 ? Effect.fail(failures) : Effect.void;
      }),
    );
  }

  processPendingAsync() {
    // Failures arrive as a `Result`, so callers have to look at it instead of catching them.
    return runPromiseSafe(Effect.result(this.processPending()));
  }

  async uiProcessPending() {
    this.setUiProcess('loading');
    const result = await this.processPendingAsync();
    this.setUiProcess(Result.isFailure(result) ? 'error' : 'success');
    await this.saveToStorage();
    return result;
  }

  /** What the device shows now becomes its part of the scene. */
  protected takeValueOf(device: Device): void {
    // Even a completed device becomes pending again. The new object also makes a waiting step for
    // the former value skip itself.
    this.setDeviceSetting(device, device.value, 'pending');
  }

  /** What is open is stored before any device is told. */
  protected async runProcess(): Promise<void> {
    runInAction(() => {
      this.process = this.createProcess().replace(this.process);
    });
    await this.saveToStorage();
    await this.process.process();
    await this.saveToStorage();
  }

  /**
   * An action of its own, since `uiProcessPending` also calls it after an await, where no
   * surrounding action would still apply.
   */
  private setUiProcess(state: SceneMembership['uiProcess']): void {
    this.uiProcess = state;
  }

  /** Devices store what they do, and that may have changed since the user chose it. */
  private storeIn(
    device: Device,
    setting: SceneDeviceSetting,
    onFailedAttempt: () => void,
  ): SceneStep<unknown> {
    // The request to store carries only the scene number, so the light has to show the value
    // before it is sent.
    const show = async () => {
      device.output.setSceneValue(setting.sceneValue);
      await device.output.syncValue();
    };
    const store = Effect.andThen(
      step(show),
      this.exchange(device, () => device.mesh.storeScene(this.sceneNumber), onFailedAttempt),
    ).pipe(Effect.tapError(() => Effect.sync(onFailedAttempt)));
    // Binding happens once, ahead of the retries. Each retry shows the value anew before it
    // stores.
    return Effect.andThen(
      step(() => device.models.bindScene()),
      EffectUtils.retryMessage(store),
    );
  }

  private deleteFrom(device: Device, onFailedAttempt: () => void): SceneStep<unknown> {
    // A device that doesn't know the scene is already as wanted, so this refusal counts as
    // success.
    const isGone = (error: unknown) =>
      error instanceof MeshRefusedError && error.status === SceneStatusCode.NotFound;
    const remove = () => device.mesh.deleteScene(this.sceneNumber);
    return step(() => device.reach.call()).pipe(
      Effect.tapError(() => Effect.sync(onFailedAttempt)),
      Effect.andThen(this.exchange(device, remove, onFailedAttempt)),
      Effect.catch((error) => (isGone(error) ? Effect.void : Effect.fail(error))),
    );
  }

  /** Some devices answer only while their scene server talks to somebody. */
  private exchange(
    device: Device,
    request: () => Promise<unknown>,
    onFailedAttempt: () => void,
  ): SceneStep<unknown> {
    const address = device.deviceMeshAddress.asNumber;
    return step(async () => {
      try {
        await request();
      } catch (error) {
        // A refusal is an answer, so the device is listening and the detour below wouldn't help.
        if (error instanceof MeshRefusedError) throw error;
        // Counts the first request as failed even if the second one succeeds.
        onFailedAttempt();
        await device.models.publishModelAsync(SCENE_SERVER, address, address);
        await request();
        await device.models.unpublishModelAsync(SCENE_SERVER, address);
      }
    });
  }

  /**
   * Notes what the device now holds, then settles the setting if it is still the same object. Say
   * a lamp is pending and gets dismissed while it stores: the draft gains the scene, but the entry
   * stays 'deleting', and the next run takes the scene out again.
   */
  private confirm(device: Device, setting: SceneDeviceSetting): void {
    runInAction(() => {
      const isStored = setting.status === 'pending';
      if (isStored) device.draft.uiAddScene(this.sceneNumber);
      else device.draft.uiRemoveScene(this.sceneNumber);
      // What is wanted of the device may have changed meanwhile.
      if (this.deviceSettings[device.id] !== setting) return;
      if (!isStored) this.willDeleteDevice(device);
      else {
        const completed: SceneDeviceSetting = { ...setting, status: 'completed' };
        this.update({ deviceSettings: { ...this.deviceSettings, [device.id]: completed } });
      }
    });
    this.ctx.network.scheduleStore.followMembership(device);
  }
}
