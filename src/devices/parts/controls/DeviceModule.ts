import { Data, Effect } from 'effect';
import { attempt } from '@/core/runtime/attempt';
import type { AppServices } from '@/core/runtime/linvoRuntime';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { Group } from '@/network/groups/Group';
import { regroupingSteps } from '../../tasks/regroup';
import { isBatteryDevice } from '../DeviceBattery';
import { ModuleModel } from './ModuleModel';

/** Devices of the chosen group couldn't join it. */
export class InlineGroupCreationException extends Data.TaggedError('InlineGroupCreationException')<{
  err: unknown;
}> {}

type Step = Effect.Effect<void, unknown, AppServices>;

const AWAKE_SECONDS = 120;
const RETRIES = 2;

/** One exchange after another with the device; a run that is cancelled ends between two steps, not within one. */
const step = (work: () => Promise<unknown>): Step => Effect.uninterruptible(Effect.asVoid(attempt(work)));

/** A button, channel or sensor input of a device, and the way to tell the device what it is to do. */
export class DeviceModule extends ModuleModel {
  /** Returns at once: `deviceModuleConfigurationState` tells how it goes. */
  onPressStartConfiguration = (): void => {
    this.run.start(Effect.retry(this.configureTargetBehaviour(), { times: RETRIES }));
  };

  onPressCancel = (): void => this.run.cancel();

  /** Makes the device do what is wanted. Succeeds when it has confirmed everything. */
  configureTargetBehaviour(): Step {
    return Effect.gen({ self: this }, function* () {
      if (!this.hasChanges) return;
      yield* this.wake();
      // It sleeps whenever others are asked.
      if (this.device.isBatteryDevice) yield* step(() => this.device.upkeep.catchUpOnVersions());
      const { target, sceneChoice } = this;
      if (!target || target.type === 'self') yield* this.clear();
      else if (this.isTargetOpen) yield* this.write(target);
      else yield* this.writeButtons(target);
      yield* this.rest();
      this.confirm(target, sceneChoice);
      this.controls.resetQuickSetup();
      yield* step(() => this.device.saveToStorage());
    }).pipe(Effect.withSpan('device.module.process'));
  }

  /** Lets the devices of a new group join it. */
  inlineGroupCreationTask(group: Group): Step {
    const { device } = this;
    return Effect.gen({ self: this }, function* () {
      const steps = regroupingSteps(group.members.devices, [group]);
      if (steps.length === 0) return;
      if (this.uiIsProcessing) this.setConfigurationState({ type: 'addingDevicesToGroup' });
      const join = Effect.forEach(
        steps,
        ({ task }) => Effect.andThen(this.wake(), Effect.uninterruptible(task)),
        { discard: true },
      );
      if (!isBatteryDevice(device)) return yield* join;
      const joinThroughIt = Effect.andThen(
        step(() => device.battery.startRelaying()),
        join,
      );
      yield* Effect.onExit(joinThroughIt, () => this.rest());
    }).pipe(
      Effect.mapError((err) => new InlineGroupCreationException({ err })),
      Effect.withSpan('device.module.process.group'),
    );
  }

  private write(target: ModuleTarget): Step {
    const { device, controls } = this;
    const { groupStore, sceneStore } = device.network;
    return Effect.gen({ self: this }, function* () {
      if (target.type === 'group') {
        const group = yield* Effect.fromNullishOr(groupStore.findGroupById(target.groupId));
        yield* this.note(target);
        yield* step(() => controls.moduleAddToGroup(group, this, target));
        yield* this.inlineGroupCreationTask(group);
      } else if (target.type === 'scene' && controls.moduleTriggerScene) {
        const scene = yield* Effect.fromNullishOr(sceneStore.findSceneById(target.sceneId));
        const group = yield* Effect.fromNullishOr(scene.group);
        yield* this.note(target);
        yield* step(async () => controls.moduleTriggerScene?.(scene, group, this));
      }
    });
  }

  /** The channel of a remote stays what it is: another phone may have told it more than this one knows. */
  private writeButtons(target: ModuleTarget): Step {
    const { device, controls } = this;
    return Effect.gen({ self: this }, function* () {
      const groupId = target.type === 'group' ? target.groupId : '';
      const group = yield* Effect.fromNullishOr(device.place.groupStore.findGroupById(groupId));
      yield* this.note(target);
      yield* step(async () => controls.moduleChangeButtons?.(group, this));
    });
  }

  /** The module acts on nothing any more, or on its own device. */
  private clear(): Step {
    const { device, controls, possible } = this;
    return Effect.gen({ self: this }, function* () {
      yield* this.note(possible.at(-1));
      for (const former of possible) {
        if (former.type === 'group') {
          const group = device.place.groupStore.findGroupById(former.groupId);
          yield* step(() => controls.moduleRemoveFromGroup(this, group));
        } else if (former.type === 'scene' && controls.moduleTriggerScene) {
          yield* step(() => controls.moduleUnpublishSceneTrigger(this));
        }
      }
      // A group that has been deleted since, or gave way to a scene, left something, too.
      yield* step(() => device.models.unpublishModels(this.elementModuleOffset));
    });
  }

  /** Stored before the device is told: from then on it may hold parts of that, whatever ends the work. */
  private note(unconfirmed: ModuleTarget | undefined): Step {
    this.update({ unconfirmed });
    return step(() => this.device.saveToStorage());
  }

  private wake(): Step {
    const { device } = this;
    if (!isBatteryDevice(device)) return Effect.void;
    return attempt(async (signal) => {
      await device.battery.tryAquireAttention(AWAKE_SECONDS, signal);
      void device.battery.askLevel();
    });
  }

  private rest(): Step {
    const { device } = this;
    return isBatteryDevice(device) ? step(() => device.battery.stopRelaying()) : Effect.void;
  }
}
