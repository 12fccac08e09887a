/*
 * Handles two requests to the device as a whole: starting the bootloader through the host, and
 * binding an application key to its models through a property that can only be written.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import type { Appliance } from '../Appliance';
import type { Answers, Behaviour, Properties } from '../Behaviour';
import { toNumber } from '../littleEndian';

const { PRE_SHARED_KEY_SERVER, BOOTLOADER_SERVER } = Vendors.orvanta;

/** What all devices of the maker can do: bind every model in one go, and wait for firmware. */
export class MakersNode implements Behaviour {
  readonly models = [PRE_SHARED_KEY_SERVER, BOOTLOADER_SERVER];

  constructor(private readonly device: Appliance) {}

  readonly answers: Answers = {
    BootloaderEnter: () => {
      this.device.host.startBootloader?.();
      return Messages.BootloaderStatus();
    },
  };

  readonly properties: Properties = {
    [KvoPropertyId.ModelUnBindAll]: {
      // Despite the name of the property, a write binds. The bytes hold the index of a key, which
      // the host must already have, or the write fails before any model is touched.
      write: (bytes) => {
        const index = toNumber(bytes);
        if (!this.device.host.applicationKeys.some((key) => key.index === index)) return false;
        for (const { id, settings } of this.device.elements.flatMap(({ models }) => models)) {
          // The configuration server is left out, and a key already bound isn't added twice, so
          // repeating the write changes nothing.
          const isFree = id !== ModelId.mesh.CONFIGURATION_SERVER && !settings.bind.includes(index);
          if (isFree) settings.bind.push(index);
        }
        return true;
      },
    },
  };
}
