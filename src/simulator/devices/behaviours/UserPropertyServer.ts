/*
 * Offers three read-only texts from the device's settings as user properties: one message lists
 * their ids, the other returns the text of one id. Both use the same record, built anew at each
 * request, so changed settings show at once.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { GenericUserPropertyKey as Key, PropertyAccess } from '@/bluetooth-mesh/values/properties';
import type { Appliance } from '../Appliance';
import type { Answers, Behaviour } from '../Behaviour';

/** Tells the versions and the serial number of the device. */
export class UserPropertyServer implements Behaviour {
  readonly models = [ModelId.mesh.GENERIC_USER_PROPERTY_SERVER];

  constructor(private readonly device: Appliance) {}

  readonly answers: Answers = {
    // Object.keys gives strings, hence the way back to numeric ids.
    GenericUserPropertiesGet: () => Messages.GenericUserPropertiesStatus(Object.keys(this.texts).map(Number)),
    GenericUserPropertyGet: ({ propertyId }) => {
      const text = this.texts[propertyId];
      // An unknown id is answered with the id alone, without access or value.
      if (text === undefined) return Messages.GenericUserPropertyStatus(propertyId);
      const value = new TextEncoder().encode(text);
      return Messages.GenericUserPropertyStatus(propertyId, PropertyAccess.Read, value);
    },
  };

  private get texts(): Readonly<Record<number, string>> {
    const { firmware, bootloader, macAddress } = this.device.settings;
    return {
      [Key.DeviceFirmwareRevision]: firmware,
      [Key.DeviceSoftwareRevision]: bootloader,
      [Key.DeviceSerialNumber]: macAddress,
    };
  }
}
