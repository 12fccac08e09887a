/*
 * Keeps what a device tells of its sensors: the descriptors and, in the setup variant, the cadence
 * and settings of each measured property. A message is tried in the setup class first, then in its
 * parent, and ends in the error log of ModelUIController if neither knows it. Answers to questions
 * take the same path, so the state fills whoever asked.
 */
import { makeObservable, observable, observableRef } from 'mobx';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import type { MeshDbModel } from '../nodes/MeshDbModel';
import { ModelUIController } from './ModelUIController';

type SensorDescriptors = Message<'SensorDescriptorStatus'>['sensorDescriptors'];

export class SensorServerUIController extends ModelUIController {
  sensorDescriptors: SensorDescriptors | undefined;

  constructor(context: { model: MeshDbModel }) {
    super(context);
    makeObservable(this, {
      sensorDescriptors: observableRef,
    });
  }

  getSensorDescriptors = () =>
    this.request(Messages.SensorDescriptorGet(), 'Failed to send sensor descriptor get');

  protected override processMeshMessage(message: AccessMessage): void {
    // Sensor readings are recognised but not stored; the check keeps them from being logged as
    // unhandled.
    if (Messages.isSensorDescriptorStatus(message)) this.sensorDescriptors = message.sensorDescriptors;
    else if (!Messages.isSensorStatus(message)) super.processMeshMessage(message);
  }
}

/** What is known of how one quantity is measured and reported. */
export interface SensorState {
  /** The properties that it can be set by. */
  settings?: readonly number[];
  cadence?: Message<'SensorCadenceStatus'>;
}

export class SensorSetupServerUIController extends SensorServerUIController {
  /** By the property that is measured. */
  readonly sensorStateMap = observable.map<number, SensorState>([], { deep: false });

  /**
   * The answer must name the same property, or two cadence questions open at once could take each
   * other's answers.
   */
  getSensorCadence = (property: number) =>
    this.request(
      Messages.SensorCadenceGet(property),
      'Failed to send sensor cadence get',
      ({ propertyId }) => propertyId === property,
    );

  getSensorSettings = (property: number) =>
    this.request(
      Messages.SensorSettingsGet(property),
      'Failed to send sensor settings get',
      ({ sensorPropertyId }) => sensorPropertyId === property,
    );

  protected override processMeshMessage(message: AccessMessage): void {
    if (Messages.isSensorCadenceStatus(message)) {
      this.note(message.propertyId, { cadence: message });
    } else if (Messages.isSensorSettingsStatus(message)) {
      const { sensorPropertyId, sensorSettingPropertyIds } = message;
      const known = this.sensorStateMap.get(sensorPropertyId)?.settings ?? [];
      // Settings add up instead of replacing each other: with 10 and 11 known, an answer of 11 and
      // 12 leaves 10, 11 and 12. One that a later answer omits stays in the list.
      this.note(sensorPropertyId, { settings: [...new Set([...known, ...sensorSettingPropertyIds])] });
    } else if (!Messages.isSensorSettingStatus(message)) {
      super.processMeshMessage(message);
      if (!Messages.isSensorDescriptorStatus(message)) return;
      // The parent has stored the descriptors by now. Empty news gives each described property an
      // entry in the map, and leaves cadence and settings that are already known as they were.
      for (const { propertyId } of message.sensorDescriptors) this.note(propertyId, {});
    }
  }

  private note(property: number, news: SensorState): void {
    // The entry is replaced by a new object because the map is shallow, so a field changed in
    // place would go unnoticed. News overwrites just the fields it carries: a cadence leaves the
    // settings alone.
    this.sensorStateMap.set(property, { ...this.sensorStateMap.get(property), ...news });
  }
}
