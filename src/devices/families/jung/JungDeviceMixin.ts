import { Data } from 'effect';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { VendorMessage } from '@/bluetooth-mesh/messages/VendorMessage';
import { GenericUserPropertyKey } from '@/bluetooth-mesh/values/properties';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { DeviceBoxConfiguration } from '../../box/DeviceBoxConfiguration';
import type { Device } from '../../model/Device';
import { textOf } from '../../parts/mesh/DeviceInformation';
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

type Insert = readonly [type: DeviceType, elementOffset: number, ports: readonly number[]];

const { relay, relayTwoChannel, dimmer, dimmerTwoChannel, dimmerTW, curtain } = JUNG_ACTUATOR_FUNCTION_ID;

/** The devices that an insert consists of, by its function. */
const INSERTS: { readonly [functionId: number]: readonly Insert[] } = {
  [relay]: [['de.jung.inset.relay', 0, [0]]],
  [relayTwoChannel]: [
    ['de.jung.inset.relay', 0, [0]],
    ['de.jung.inset.relay', 1, [1]],
  ],
  [dimmer]: [['de.jung.inset.dimmer', 0, [0]]],
  [dimmerTwoChannel]: [
    ['de.jung.inset.dimmer', 0, [0]],
    ['de.jung.inset.dimmer', 1, [1]],
  ],
  [dimmerTW]: [['de.jung.inset.tw', 0, [0, 1]]],
  [curtain]: [['de.jung.inset.curtain', 0, [0, 1]]],
};

const { adminProperty, manufacturerProperty, userProperty } = JUNG_VENDOR_OP_CODES;

const LED_CHANNEL_DISTANCE = 3;

// biome-ignore lint/suspicious/noExplicitAny: the language asks for this form of a mixin's constructor
type AbstractClass<Instance> = abstract new (...args: any[]) => Instance;

/** Talks to a device by Jung's own properties, and finds out what it is inserted into. */
export function JungDeviceMixin<Base extends AbstractClass<Device>>(DeviceClass: Base) {
  abstract class JungDevice extends DeviceClass {
    /** What the device sits on shows as devices of their own. */
    protected readonly createActuator: boolean = true;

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
      return this.mesh.tell(VendorMessage(jungOpcode(adminProperty.setUnacknowledged), payload), address);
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

    override async createAndUpsertDevices(_boxConfiguration?: DeviceBoxConfiguration): Promise<Device[]> {
      this.deleteAllVirtual();
      await this.bindManufacturerProperties();
      if (!this.createActuator) return [this.itself];

      const actuatorFunctionId = await this.meshGetManufacturerProperty(
        JUNG_MANUFACTURER_PROPERTY.actuatorFunction,
      ).then(
        ({ value }) => readUint16(value),
        () => -1,
      );
      const insert = INSERTS[actuatorFunctionId];
      if (!insert) {
        this.logger.warn('unsupported actuator function', { actuatorFunctionId });
        return [this.itself];
      }
      const actuators = insert.map(([type, elementOffset, ports]) => {
        const actuator = this.cloneVirtualBoxConfig(type, elementOffset, ports);
        this.node.addDevice(actuator);
        return actuator;
      });
      await this.saveToStorage();
      return [this.itself, ...actuators];
    }

    meshGetProperty(
      getOpcode: number,
      propertyId: number,
      statusOpcode: number,
      address?: number,
    ): Promise<JungPropertyStatus> {
      return this.exchangeJungProperty(getOpcode, statusOpcode, uint16(propertyId), address);
    }

    override async readOwnVersion(): Promise<void> {
      this.logger.debug('reading version...');
      this.networkStore.addProvisioningLogPoint('read firmware version');
      const answer = await this.mesh.getGenericUserProperty(GenericUserPropertyKey.DeviceSoftwareRevision);
      const digits = textOf(answer);
      if (digits !== undefined) this.node.setFirmwareVersion(versionOf(digits));
    }

    override async readOwnBootloaderVersion(): Promise<void> {
      this.logger.debug('reading jung bootloader version...');
      await this.bindManufacturerProperties();
      const { value } = await this.meshGetManufacturerProperty(JUNG_MANUFACTURER_PROPERTY.bootloaderVersion);
      const [build, patch, minor, major] = value;
      if (value.length === 4) this.node.setBootloaderVersion(`${major}.${minor}.${patch}-${build}`);
      else this.logger.error('could not read bootloader version');
    }

    private bindManufacturerProperties(): Promise<void> {
      return this.mesh.bindElementApplicationKey(
        JUNG_VENDOR_MODEL.manufacturerPropertyServer,
        this.deviceMeshAddress.asNumber,
      );
    }

    private async exchangeJungProperty(
      opcode: number,
      statusOpcode: number,
      payload: readonly number[],
      address?: number,
    ): Promise<JungPropertyStatus> {
      const status = jungOpcode(statusOpcode);
      const isStatus = (message: AccessMessage): message is AccessMessage => message.opcode.value === status;
      const answer = await this.mesh.ask(VendorMessage(jungOpcode(opcode), payload), isStatus, address);
      const [, , userAccess, ...value] = answer.payload;
      if (userAccess === undefined) {
        throw new JungPropertyDoesNotExistError({ propertyId: readUint16(payload) });
      }
      return { userAccess, value };
    }
  }
  return JungDevice;
}

/** Jung tells each part of a version by two digits. */
const versionOf = (digits: string): string =>
  (digits.match(/..?/g) ?? ['0', '0', '0', '0']).map((part) => Number.parseInt(part, 10) || 0).join('.');
