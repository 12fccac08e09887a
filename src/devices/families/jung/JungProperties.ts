import { Data } from 'effect';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { VendorMessage } from '@/bluetooth-mesh/messages/VendorMessage';
import { GenericUserPropertyKey } from '@/bluetooth-mesh/values/properties';
import { jungInserts } from '@/catalogue/jungInserts';
import type { Device } from '../../model/Device';
import type { PartPlan } from '../../parts/DeviceBox';
import { textOf } from '../../parts/DeviceUpkeep';
import {
  JUNG_ACTUATOR_FUNCTION_ID,
  JUNG_ADMIN_PROPERTY,
  JUNG_MANUFACTURER_PROPERTY,
  JUNG_PROPERTY_USER_ACCESS,
  JUNG_VENDOR_MODEL,
  JUNG_VENDOR_OP_CODES,
  type JungUserAccess,
  jungOpcode,
  readUint16,
  uint16,
} from './jungProtocol';

export class JungPropertyDoesNotExistError extends Data.TaggedError('JungPropertyDoesNotExistError')<{
  propertyId: number;
}> {}

export interface JungPropertyStatus {
  userAccess: number;
  value: readonly number[];
}

function insertOf(functionId: number) {
  const names = Object.keys(jungInserts) as (keyof typeof jungInserts)[];
  const name = names.find((known) => JUNG_ACTUATOR_FUNCTION_ID[known] === functionId);
  return name && jungInserts[name];
}

const { adminProperty, manufacturerProperty, userProperty } = JUNG_VENDOR_OP_CODES;

const LED_CHANNEL_DISTANCE = 3;
const NO_FUNCTION = -1;

/** Talks to a device by Jung's own properties, and finds out what it is inserted into. */
export class JungProperties {
  constructor(private readonly device: Device) {}

  meshSetAdminProperty(
    propertyId: number,
    access: JungUserAccess,
    value: readonly number[],
    address?: number,
  ): Promise<JungPropertyStatus> {
    const payload = [...uint16(propertyId), access, ...value];
    return this.exchangeJungProperty(adminProperty.set, adminProperty.status, payload, address);
  }

  meshSetAdminPropertyUnacknowledged(
    propertyId: number,
    access: JungUserAccess,
    value: readonly number[],
    address?: number,
  ): Promise<void> {
    const payload = [...uint16(propertyId), access, ...value];
    return this.device.mesh.tell(
      VendorMessage(jungOpcode(adminProperty.setUnacknowledged), payload),
      address,
    );
  }

  meshGetAdminProperty(propertyId: number, address?: number): Promise<JungPropertyStatus> {
    return this.meshGetProperty(adminProperty.get, propertyId, adminProperty.status, address);
  }

  meshGetManufacturerProperty(propertyId: number, address?: number): Promise<JungPropertyStatus> {
    return this.meshGetProperty(manufacturerProperty.get, propertyId, manufacturerProperty.status, address);
  }

  meshGetUserProperty(propertyId: number, address?: number): Promise<JungPropertyStatus> {
    return this.meshGetProperty(userProperty.get, propertyId, userProperty.status, address);
  }

  /** Channels count from 1. */
  meshLedChSelection(channel: number, value: number): Promise<JungPropertyStatus> {
    const propertyId = JUNG_ADMIN_PROPERTY.ledChSelection + (channel - 1) * LED_CHANNEL_DISTANCE;
    return this.meshSetAdminProperty(propertyId, JUNG_PROPERTY_USER_ACCESS.readWrite, [value]);
  }

  /** What the device sits on shows as devices of their own. */
  async readInsert(): Promise<readonly PartPlan[]> {
    await this.bindManufacturerProperties();
    const { actuatorFunction } = JUNG_MANUFACTURER_PROPERTY;
    const actuatorFunctionId = await this.meshGetManufacturerProperty(actuatorFunction).then(
      ({ value }) => readUint16(value),
      (error) => {
        // A silent device may well sit on something.
        if (error instanceof JungPropertyDoesNotExistError) return NO_FUNCTION;
        throw error;
      },
    );
    const insert = insertOf(actuatorFunctionId);
    if (!insert) {
      this.device.logger.warn('unsupported actuator function', { actuatorFunctionId });
      return [];
    }
    return insert.map(([type, elementOffset, ports]) => ({ type, elementOffset, ports }));
  }

  meshGetProperty(
    getOpcode: number,
    propertyId: number,
    statusOpcode: number,
    address?: number,
  ): Promise<JungPropertyStatus> {
    return this.exchangeJungProperty(getOpcode, statusOpcode, uint16(propertyId), address);
  }

  async readVersion(): Promise<void> {
    this.device.logger.debug('reading version...');
    this.device.networkStore.debug.addProvisioningLogPoint('read firmware version');
    const answer = await this.device.mesh.getGenericUserProperty(
      GenericUserPropertyKey.DeviceSoftwareRevision,
    );
    const digits = textOf(answer);
    if (digits !== undefined) this.device.node.setFirmwareVersion(versionOf(digits));
  }

  async readBootloaderVersion(): Promise<void> {
    this.device.logger.debug('reading jung bootloader version...');
    await this.bindManufacturerProperties();
    const { value } = await this.meshGetManufacturerProperty(JUNG_MANUFACTURER_PROPERTY.bootloaderVersion);
    const [build, patch, minor, major] = value;
    if (value.length === 4) this.device.node.setBootloaderVersion(`${major}.${minor}.${patch}-${build}`);
    else this.device.logger.error('could not read bootloader version');
  }

  bindManufacturerProperties(): Promise<void> {
    return this.device.models.bindElementApplicationKey(
      JUNG_VENDOR_MODEL.manufacturerPropertyServer,
      this.device.deviceMeshAddress.asNumber,
    );
  }

  private async exchangeJungProperty(
    opcode: number,
    statusOpcode: number,
    payload: readonly number[],
    address?: number,
  ): Promise<JungPropertyStatus> {
    const propertyId = readUint16(payload);
    const question = VendorMessage(jungOpcode(opcode), payload, jungOpcode(statusOpcode));
    const accepts = (status: AccessMessage) => readUint16(status.payload) === propertyId;
    const answer = await this.device.mesh.ask(question, { accepts, address });
    const [, , userAccess, ...value] = answer.payload;
    if (userAccess === undefined) {
      throw new JungPropertyDoesNotExistError({ propertyId });
    }
    return { userAccess, value };
  }
}

/** Jung tells each part of a version by two digits. */
const versionOf = (digits: string): string =>
  (digits.match(/..?/g) ?? ['0', '0', '0', '0']).map((part) => Number.parseInt(part, 10) || 0).join('.');
