/*
 * Asks a device for its properties and reads or sets single ones, while keeping nothing but their
 * numbers. Requests go out through the base class, and incoming messages pass through
 * processMeshMessage, which adds listed numbers to the observable set.
 */
import { observable } from 'mobx';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelUIController } from './ModelUIController';

/** The maker's own settings of a device. Their values may be passwords and keys, so they are neither kept nor shown. */
export class KvoPropertiesServerUIController extends ModelUIController {
  readonly properties = observable.set<number>();

  kvoUserPropertiesGet = () => this.request(Messages.KvoPropertiesGet(), 'Failed to get kvo properties');

  kvoPropertyGet = (property: number) =>
    this.request(
      Messages.KvoPropertyGet(KvoProperty.fromValue(property)),
      'Failed to get kvo property',
      isStatusOf(property),
    );

  kvoPropertySet = (property: number, value: readonly number[]) =>
    this.request(
      Messages.KvoPropertySet(KvoProperty.fromValue(property), [...value]),
      'Failed to set kvo property',
      isStatusOf(property),
    );

  protected override processMeshMessage(message: AccessMessage): void {
    if (Messages.isKvoPropertiesStatus(message)) {
      for (const property of message.properties) this.properties.add(property);
    } else if (!Messages.isKvoPropertyStatus(message)) {
      // A status with a property's value never gets here: it is dropped, so the base class doesn't
      // see it either.
      super.processMeshMessage(message);
    }
  }
}

/**
 * Answers for different properties have the same form, so the number tells them apart: a status
 * for 5 doesn't answer a request for 6.
 */
const isStatusOf = (property: number) => (status: { propertyId: number }) => status.propertyId === property;
