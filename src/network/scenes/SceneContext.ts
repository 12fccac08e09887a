/*
 * Types for what a scene reaches beyond its own record, handed to it as one object.
 */
import type { TranslationService } from '@/core/translation/TranslationService';
import type { DeviceStore } from '@/devices/store/DeviceStore';
import type { Network } from '../networks/Network';
import type { SceneStore } from './SceneStore';

export interface SceneStoreContext {
  deviceStore: DeviceStore;
  network: Network;
  translationService: TranslationService;
}

export interface SceneContext extends SceneStoreContext {
  /**
   * Through this a scene checks its number and name against the others.
   */
  sceneStore: SceneStore;
}
