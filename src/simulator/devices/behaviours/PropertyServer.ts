/*
 * Gives access by message to the properties that its element gathers from its behaviours. It holds
 * no values itself: each request looks up the property on the element and calls its read or write.
 * Until it is placed on an element, it knows no properties.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { MessageStatusCode as Status } from '@/bluetooth-mesh/values/statusCodes';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import type { Answers, Behaviour } from '../Behaviour';
import type { Element } from '../Element';

/**
 * A numeric enum also lists its names among its values; the filter keeps the numbers.
 */
const PROPERTIES = Object.values(KvoPropertyId).filter((id) => typeof id === 'number');

/** Reads and writes the settings that the other behaviours of its element offer. */
export class PropertyServer implements Behaviour {
  readonly models = [Vendors.orvanta.KVO_PROPERTIES_SERVER];
  private element: Element | undefined;

  readonly answers: Answers = {
    KvoPropertiesGet: () =>
      Messages.KvoPropertiesStatus(PROPERTIES.filter((id) => this.element?.property(id))),
    KvoPropertyGet: ({ propertyId, value = [] }, { refusal }) => {
      const read = this.element?.property(propertyId)?.read;
      const status = read ? Status.Success : Status.FeatureNotSupported;
      return refusal === undefined && read
        ? Messages.KvoPropertyStatus(propertyId, status, read(value))
        : Messages.KvoPropertyStatus(propertyId, refusal ?? status, []);
    },
    KvoPropertySet: ({ propertyId, value }, { refusal }) => {
      const write = this.element?.property(propertyId)?.write;
      // The order matters: a refusal comes first, so that write, which has effects, isn't even
      // called. A write that returns false gives CannotSet, a property without write
      // FeatureNotSupported.
      const status =
        refusal ?? (write ? (write(value) ? Status.Success : Status.CannotSet) : Status.FeatureNotSupported);
      return Messages.KvoPropertyStatus(propertyId, status, status === Status.Success ? value : []);
    },
  };

  placed(element: Element): void {
    this.element = element;
  }
}
