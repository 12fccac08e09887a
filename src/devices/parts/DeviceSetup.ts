import { Data, Effect } from 'effect';
import { actionBound, makeObservable } from 'mobx';
import { isEnoceanSwitchType, isFreeBoxType } from '@/catalogue/deviceTypes';
import { attempt } from '@/core/runtime/attempt';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshSendTimeoutError } from '@/core/services/meshErrors';
import { untilDone } from '@/core/services/work';
import type { ScanAdvertisement } from '@/link/scan/ScanAdvertisement';
import type { KvoNodeWithBackupJson } from '@/mesh/formats/nodeBackup';
import type { Device } from '../model/Device';
import { DevicePart } from './DevicePart';

const TIME_TO_START_ANEW = 10_000;
/** Most answer within it, and need no search: Android allows only so many, and whoever clears a home needs the link. */
const TIME_TO_ANSWER = 1500;

/** Somebody offers itself in the place of a device that is still a member. */
class StillMemberError extends Data.TaggedError('StillMemberError') {}
class CancelledError extends Data.TaggedError('CancelledError') {}

/** Sets up a node that has just joined: first what all nodes need, then each of its devices. */
export class DeviceSetup extends DevicePart {
  constructor(device: Device) {
    super(device);
    makeObservable(this, {
      factoryReset: actionBound,
      deleteFromNetwork: actionBound,
      forgetAndDeleteAll: actionBound,
      onRebindApplicationKey: actionBound,
      onRebindKeys: actionBound,
      onPressUnprovision: actionBound,
    });
  }

  /** The user should have the set-up of the device repaired. */
  get needsConfiguration(): boolean {
    const { network, isProvisioned, isModelKeyBound, ctx } = this.device;
    return (
      network.link.isConnected && isProvisioned && !isModelKeyBound && !ctx.deviceStore.isConfiguringNetwork
    );
  }

  onPressRepairConfiguration = async (): Promise<void> => {
    try {
      await untilDone(this.configureDevice());
    } catch {
      // Logged, and the device goes on offering its repair.
    }
  };

  /** Repeats the whole set-up of the node. */
  async configureDevice(): Promise<void> {
    this.device.note({ isConfiguring: true });
    try {
      this.device.networkStore.debug.addProvisioningLogPoint('start configuration');
      this.device.networkStore.debug.addProvisioningLogPoint(this.device.type);
      await runPromiseSafe(this.bindDeviceCoreNordic());
      await this.bindDeviceNordic();
    } catch (error) {
      this.device.logger.error('error while configuring', error);
      throw error;
    } finally {
      this.device.note({ isConfiguring: false });
    }
  }

  /** The maker's properties, the versions, and every model at once where the firmware can do that. */
  bindDeviceCoreNordic() {
    return Effect.gen({ self: this }, function* () {
      const { kvoProperties } = this.device;
      if (kvoProperties) {
        yield* kvoProperties.meshBindModel().pipe(Effect.withSpan('provisioning.bindCore.bindKvoProperties'));
        yield* kvoProperties
          .bindAll(this.device.network.applicationKey.index)
          .pipe(Effect.withSpan('provisioning.bindCore.bindAll'));
      }
      yield* Effect.promise(() => this.device.models.bindUserPropertyModel()).pipe(
        Effect.withSpan('provisioning.bindCore.bindUserProperty'),
      );
      yield* Effect.promise(() => this.device.upkeep.nodeReadVersion()).pipe(
        Effect.withSpan('provisioning.readVersion'),
      );
      yield* Effect.promise(() => this.device.saveToStorage()).pipe(Effect.withSpan('provisioning.save'));
    });
  }

  /** The devices of the node, one after the other; `backup`: what the node was before it was reset. */
  async bindDeviceNordic(backup?: KvoNodeWithBackupJson): Promise<void> {
    try {
      await this.device.upkeep.readMissingVersions();
      await this.device.box.nodeGetBoxConfig();
      await this.device.models.bindTimeModels();
      await this.nodeProcessCompositionData(backup);
    } catch (error) {
      this.device.logger.error('error while provisioning', error);
      this.device.saveInBackground();
      throw error;
    }
    await this.device.saveToStorage();
  }

  async nodeProcessCompositionData(backup?: KvoNodeWithBackupJson): Promise<void> {
    this.leaveOutEnoceanSwitches(backup);
    for (const device of await this.device.box.createAndUpsertDevices(this.device.boxConfiguration)) {
      this.device.networkStore.debug.addProvisioningLogPoint(`binding models for: ${device.name}`);
      await device.bindModels(true);
      device.note({ isModelKeyBound: true });
      this.device.networkStore.debug.addProvisioningLogPoint(`setting power up for: ${device.name}`);
      await device.power.configureOnPowerUpToDefault();
    }
  }

  /** An EnOcean switch becomes a device when it is taught in, or when the node had one before. */
  private leaveOutEnoceanSwitches(backup?: KvoNodeWithBackupJson): void {
    const entries = this.device.boxConfiguration.asKvoJson;
    if (!entries) return;
    const formers = [...this.device.getVirtualDevices(), ...(backup?.kvo_devices ?? [])];
    const former = formers.find(({ type }) => isEnoceanSwitchType(type));
    this.device.setBoxConfiguration(
      entries.map((entry) =>
        isEnoceanSwitchType(entry.type)
          ? { ...entry, type: former?.type ?? entry.type, skipCreation: !former }
          : entry,
      ),
    );
  }

  /**
   * Rejects, with nothing lost in the app, while the node may still belong to the network: its key is the only one
   * that can reset it. One that starts anew may not get round to its answer, but offers itself as a new device. So can
   * others who know its UUID: it counts if the node is silent by then. Nothing happens if it is cancelled while there is no
   * link.
   */
  async nodeReset(cancel?: AbortSignal): Promise<void> {
    const { node, ctx, network, networkStore } = this.device;
    const { returning } = ctx.deviceStore;
    const answer = attempt((signal) => this.device.mesh.nodeReset(signal, cancel));
    const isOffer = (peripheral: ScanAdvertisement) => returning.isOfferOf(node, peripheral);
    const search = Effect.delay(networkStore.connectionStore.findNew(isOffer), TIME_TO_ANSWER);
    const offer = Effect.timeout(search, TIME_TO_START_ANEW);
    const end = await runPromiseSafe(Effect.race(Effect.as(answer, 'answered'), Effect.as(offer, 'offered')));
    if (end === 'offered' && (await this.isMember())) throw new StillMemberError();
    if (this.device.reach.isConnected) void network.link.changeProxy();
    this.handleNodeResetSuccess();
  }

  /** Whether the node still answers under its key. */
  private isMember(): Promise<boolean> {
    return runPromiseSafe(this.device.node.mesh.isAnsweringSoon());
  }

  /** Its parts stay: they may come back with it. */
  handleNodeResetSuccess(): void {
    this.device.ctx.deviceStore.returning.rollCall.noteDeparture(this.device.node);
    this.device.note({ isModelKeyBound: false });
    this.device.note({ isProvisioned: false });
    this.device.boxConfiguration.clear();
    this.device.networkStore.connectionStore.didResetNode(this.device.node.id);
  }

  /** Rejects, with nothing lost in the app, while the device may still belong to the network. */
  async factoryReset(cancel?: AbortSignal): Promise<void> {
    const { type, box, network } = this.device;
    const hasParts = isFreeBoxType(type) || box.filterActuatorChildren().length > 0;
    const isHeard = hasParts && (await runPromiseSafe(network.link.contact.isHeard(true)));
    // One that is silent loses nothing. It may have left before, and then its reset finds that out.
    const losesParts = isHeard && (await this.isMember());
    if (cancel?.aborted) throw new CancelledError();
    if (losesParts) await this.clear();
    await this.nodeReset(cancel);
  }

  /** Should the device stay after all, it is to be set up again with the scenes and ports that it loses here. */
  private async clear(): Promise<void> {
    const { node, type, boxConfiguration, mesh, logger } = this.device;
    const isBox = isFreeBoxType(type);
    if (isBox) {
      this.device.update({ plannedPorts: boxConfiguration.asKvoJson ?? [] });
      await node.save();
    }
    node.backups.create();
    // The reset itself makes it forget both.
    const ignore = (error: unknown) => logger.debug('could not be cleared before its reset', error);
    await mesh.deleteAllScenes().catch(ignore);
    if (isBox) await mesh.clearConfiguration().catch(ignore);
  }

  /** Nothing happens if it is cancelled before anybody could hear of it. */
  async deleteFromNetwork(cancel?: AbortSignal): Promise<void> {
    const { family, network, node, ctx } = this.device;
    if (family.leaveNode) {
      const isHeard = await runPromiseSafe(network.link.contact.isHeard(true));
      if (cancel?.aborted) throw new CancelledError();
      if (!isHeard) throw new MeshSendTimeoutError();
      await family.leaveNode(this.device);
      network.numbers.retireDevice(this.device);
      await ctx.deviceStore.removal.removePart(this.device);
      await network.store();
      return;
    }
    await this.factoryReset(cancel);
    network.numbers.retireDevice(node.primaryDevice ?? this.device);
    await node.deleteNode();
  }

  /** As `deleteFromNetwork`, and answers when the network is stored without the device. */
  async forgetAndDeleteAll(): Promise<void> {
    await this.device.ctx.deviceStore.removal.forgetAndDeleteDevice(this.device);
  }

  async onRebindApplicationKey(): Promise<void> {
    await this.device.node.mesh.addAppKey(this.device.network.applicationKey);
    this.device.note({ isProvisioned: true });
  }

  async onRebindKeys(): Promise<void> {
    for (const device of [...this.device.getVirtualDevices(), this.device]) await device.bindModels(true);
  }

  /** Forgets the set-up in the app alone. */
  onPressUnprovision(): void {
    this.device.box.deleteAllVirtual();
    this.device.note({ isAppKeyBound: false });
    this.device.note({ isModelKeyBound: false });
    this.device.note({ isProvisioned: false });
    this.device.setBoxConfiguration(null);
  }
}
