/*
 * Reads and changes the numeric settings of a self-controlling light, in two maps with the same
 * keys. An edit goes into the page's map at once, while the confirmed map waits for a status from
 * the light, which then overwrites both. Values are encoded on their way out and decoded on their
 * way in.
 */
import { action, makeObservable, observable } from 'mobx';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { LightLCPropertyKey } from '@/bluetooth-mesh/values/properties';
import type { MeshDbModel } from '../nodes/MeshDbModel';
import { LightLCServerUIController } from './LightLCServerUIController';
import {
  decodeLightControlProperty,
  encodeLightControlProperty,
  lightControlKeys,
} from './lightControlProperties';

/**
 * Each setting starts at 0, so a 0 may also mean that the light hasn't told its value yet.
 */
const nothingKnown = () => new Map(lightControlKeys.map((key) => [key, 0]));

/** How a light controls itself. */
export class LightLCSetupServerUIController extends LightLCServerUIController {
  /** What the light has confirmed. */
  readonly lightLCProperties = observable.map(nothingKnown());
  /** What the page shows, ahead of the light while somebody changes it. */
  readonly lightLCUIProperties = observable.map(nothingKnown());

  constructor(context: { model: MeshDbModel }) {
    super(context);
    makeObservable(this, { setLightLCUIProperty: action, updateLightLCProperty: action });
  }

  /**
   * Sends nothing, so it can be called for each movement of a control; commitLightLCProperty sends
   * the final value.
   */
  setLightLCUIProperty(key: LightLCPropertyKey, value: number): void {
    this.lightLCUIProperties.set(key, value);
  }

  async commitLightLCProperty(key: LightLCPropertyKey, value: number): Promise<void> {
    // Set before the request, so the page doesn't jump back to the old value while the light's
    // answer is on its way.
    this.setLightLCUIProperty(key, value);
    await this.request(
      Messages.LightLCPropertySet(key, encodeLightControlProperty(key, value)),
      'Failed to set property key',
      isStatusOf(key),
    );
  }

  getLightLCProperty = (key: LightLCPropertyKey) =>
    this.request(Messages.LightLCPropertyGet(key), 'Failed to lc property get', isStatusOf(key));

  /** The first one that doesn't answer ends it: the others won't either. */
  getAll = async (): Promise<void> => {
    for (const key of lightControlKeys) {
      // Awaited one by one, so this loop has no more than one request open at a time.
      await this.request(
        Messages.LightLCPropertyGet(key),
        'Failed to get all lc properties',
        isStatusOf(key),
      );
    }
  };

  updateLightLCProperty(key: LightLCPropertyKey, value: number): void {
    this.logger.debug('Update light LC property', { key: LightLCPropertyKey[key], value });
    this.lightLCProperties.set(key, value);
    // The light has the last word: if it reports 50 after the page asked for 60, both maps hold
    // 50.
    this.setLightLCUIProperty(key, value);
  }

  protected override processMeshMessage(message: AccessMessage): void {
    if (!Messages.isLightLCPropertyStatus(message)) {
      super.processMeshMessage(message);
      return;
    }
    const { propertyId, propertyValue } = message;
    const value = decodeLightControlProperty(propertyId, propertyValue);
    // A value that can't be decoded leaves both maps as they were. The log gets the property's id
    // alone.
    if (value === undefined) this.logger.error('Failed to parse property value', { propertyId });
    else this.updateLightLCProperty(propertyId, value);
  }
}

/**
 * Tells apart the answers to requests for different properties, which may be open at the same
 * time.
 */
const isStatusOf = (key: LightLCPropertyKey) => (status: { propertyId: number }) => status.propertyId === key;
