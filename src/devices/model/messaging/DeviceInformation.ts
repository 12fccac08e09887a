/*
 * Asks a node for its make-up, battery fault, versions and serial number, and hands what comes
 * back to the node or the device. The reads share one shape: a request that resolves to a Result,
 * then a handler that runs on success only, so that a missing answer leaves the earlier data
 * alone. Firmware version, bootloader version and serial number all travel as generic user
 * properties and are unpacked by `textOf`. If the node has no property server, these three send
 * nothing and set a substitute at once.
 */
import { Effect, Option, Result } from 'effect';
import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import { HealthFaultValue } from '@/bluetooth-mesh/values/HealthFaultValue';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { GenericUserPropertyKey } from '@/bluetooth-mesh/values/properties';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { fallbackBootloaderVersion } from '@/catalogue/firmware';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { isValid } from '@/core/stdlib/version';
import { accepting } from '@/mesh/messages/accepting';
import { DeviceAddressing } from './DeviceAddressing';

type UserProperty = Message<'GenericUserPropertyStatus'>;

const { GENERIC_USER_PROPERTY_SERVER, HEALTH_SERVER } = ModelId.mesh;

const BATTERY_TEST = 0;
/**
 * Below the 4000 ms that `rxAttention` grants a whole attempt, since binding the model may have to
 * fit in there too.
 */
const ATTENTION_TIMEOUT = 2000;

/** What a device tells about itself: its make-up, its health and its versions. */
export abstract class DeviceInformation extends DeviceAddressing {
  /** The node then knows its elements and their models. */
  async meshGetCompositionData() {
    this.networkStore.addProvisioningLogPoint('request composition data');
    this.setDebugMessage('get composition data');
    const answer = await this.node.meshSendConfigMessageAsync(
      Messages.CompositionDataGet(0),
      Messages.isCompositionDataStatus,
    );
    if (Result.isSuccess(answer)) this.node.handleCompositionDataStatus(answer.success);
    return answer;
  }

  /** The node leaves the network, with everything that it was set up for. */
  meshNodeReset() {
    return this.node.meshSendConfigMessageAsync(Messages.NodeReset(), Messages.isNodeResetStatus);
  }

  async meshTestHealthFault() {
    const answer = await this.ask(Messages.HealthFaultGet(Vendors.ids.orvanta), Messages.isHealthFaultStatus);
    if (Result.isSuccess(answer)) this.handleMeshHealthFaultStatus(answer.success);
    return answer;
  }

  handleMeshHealthFaultStatus({ id, faults }: Message<'HealthFaultStatus'>): void {
    // Every status sets the warning anew: one with another test id, or without the low battery
    // fault, takes it back.
    this.setBatteryWarning(id === BATTERY_TEST && faults.includes(HealthFaultValue.BatteryLowWarning));
  }

  /** Keeps a sleeping device awake and lets it show which one it is. 0 seconds end that. */
  meshSetAttention(seconds = 30) {
    const model = this.node.findElementForModel(HEALTH_SERVER)?.getModel(HEALTH_SERVER);
    // Nothing is sent until the effect runs, though the model is looked up at the call. Without a
    // health server the first step fails, so neither the binding nor the message is tried. Binding
    // comes first because a model only answers to an application key that it is bound to.
    return Effect.gen({ self: this }, function* () {
      const server = yield* Effect.fromOption(Option.fromUndefinedOr(model));
      yield* server.bindIfUnbound();
      return yield* this.meshSendAppMessage(
        Messages.HealthAttentionSet(seconds),
        Messages.isHealthAttentionStatus,
        ATTENTION_TIMEOUT,
      );
    });
  }

  meshSetAttentionAsync(seconds = 30) {
    // Turns a failed exchange into a value, which `rxAttention` has to check and throw itself to
    // get its retry going.
    return runPromiseSafe(Effect.result(this.meshSetAttention(seconds)));
  }

  /** Neither version is needed for a device to work, so a missing answer is no failure. */
  async nodeReadVersion(): Promise<void> {
    // Functions rather than promises, so that the second read starts only after the first has
    // settled, and runs even if that one threw.
    for (const read of [() => this.meshReadVersion(), () => this.meshReadBootloaderVersion()]) {
      await read().catch((error) => this.logger.error('could not read version', error));
    }
  }

  meshGetGenericUserProperty(key: GenericUserPropertyKey) {
    // Statuses of all user properties have the same type. The id check keeps a late firmware
    // answer from being taken for the serial number.
    return this.ask(
      Messages.GenericUserPropertyGet(key),
      accepting(Messages.isGenericUserPropertyStatus, ({ propertyId }) => propertyId === key),
    );
  }

  async meshReadVersion() {
    // Callers get undefined here instead of a Result, as nobody was asked.
    if (!this.hasModel(GENERIC_USER_PROPERTY_SERVER)) {
      this.node.setDefaultFirmwareVersion();
      return;
    }
    this.networkStore.addProvisioningLogPoint('read firmware version');
    const answer = await this.meshGetGenericUserProperty(GenericUserPropertyKey.DeviceFirmwareRevision);
    if (Result.isSuccess(answer)) this.handleMeshVersionStatus(answer.success);
    return answer;
  }

  handleMeshVersionStatus(status: UserProperty): void {
    const version = textOf(status);
    if (version === undefined) {
      this.node.setDefaultFirmwareVersion();
      return;
    }
    this.node.setFirmwareVersion(version);
    this.networkStore.addProvisioningLogPoint(`firmware version: ${version}`);
  }

  async meshReadBootloaderVersion(): Promise<void> {
    this.networkStore.addProvisioningLogPoint('reading bootloader version');
    if (!this.hasModel(GENERIC_USER_PROPERTY_SERVER)) {
      this.networkStore.addProvisioningLogPoint('bootloader version not readable');
      this.node.setBootloaderVersion(fallbackBootloaderVersion);
      return;
    }
    const answer = await this.meshGetGenericUserProperty(GenericUserPropertyKey.DeviceSoftwareRevision);
    if (Result.isSuccess(answer)) this.handleMeshBootloaderVersionStatus(answer.success);
  }

  handleMeshBootloaderVersionStatus(status: UserProperty): void {
    const version = textOf(status);
    // Text that came but isn't a version ends up with the default, just like a property without
    // text.
    if (isValid(version)) this.node.setBootloaderVersion(version);
    else this.node.setDefaultBootloaderVersion();
    // Logged after the setters, so that it shows the version the node now holds, with the raw text
    // in brackets.
    this.networkStore.addProvisioningLogPoint(
      `bootloader version: ${this.bootloaderVersion} (${version ?? ''})`,
    );
  }

  async meshReadMacBytes() {
    if (!this.hasModel(GENERIC_USER_PROPERTY_SERVER)) {
      this.node.setMacBytes('');
      return;
    }
    const answer = await this.meshGetGenericUserProperty(GenericUserPropertyKey.DeviceSerialNumber);
    if (Result.isSuccess(answer)) this.handleMeshMacBytesStatus(answer.success);
    else this.logger.error('could not get macbytes', answer.failure);
    return answer;
  }

  handleMeshMacBytesStatus(status: UserProperty): void {
    const serialNumber = textOf(status);
    // Keeps the last six characters: "A1B2C3D4E5F6" becomes "D4E5F6", and a shorter text stays
    // whole. Without text the node keeps what it had.
    if (serialNumber !== undefined) this.node.setMacBytes(serialNumber.slice(-6));
  }
}

/**
 * A status without access field is how a server says that it doesn't know the property, so any
 * value is ignored then.
 */
export const textOf = ({ propertyAccess, propertyValue }: UserProperty): string | undefined =>
  propertyAccess === undefined ? undefined : propertyValue?.nonScalar();
